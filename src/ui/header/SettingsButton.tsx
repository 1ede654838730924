/*
 * Shows an icon button for the header that opens the settings from whichever stack it stands in.
 */
import Settings from 'lucide-react-native/icons/settings';
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Touchable } from '../accessibility/Touchable';
import { lineIcon } from '../icons/icon';
import { useTheme } from '../theme/ThemeProvider';

const SettingsIcon = lineIcon(Settings);
const label = localize('TITLE')('Settings');
const hint = localize('LABEL')('Activate to access settings');

/**
 * The outer name picks the navigator, `screen` the screen within it, and the inner `params` are
 * for that screen, which is told to go without the tab bar.
 */
export function SettingsButton() {
  const { colors } = useTheme();
  const navigation = useAppNavigation();
  return (
    <Touchable
      accessibilityLabel={label}
      accessibilityHint={hint}
      style={styles.area}
      onPress={() =>
        navigation.navigate('SettingsStackNavigator', {
          screen: 'Settings',
          params: { isTabBarShown: false, action: undefined },
        })
      }
    >
      <SettingsIcon fill={colors.onPrimary} />
    </Touchable>
  );
}

/**
 * The fixed square is the area that takes the touch, with the icon in its middle.
 */
const styles = StyleSheet.create({
  area: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
