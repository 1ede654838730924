/*
 * Draws a one-row button with an optional named icon before its title. The fill and the text
 * colour come from the theme and from `disabled`, while `type` reaches only the border. The
 * caller's `style` is laid between the base shape and the values that the button sets itself.
 */
import ExternalLink from 'lucide-react-native/icons/external-link';
import { StyleSheet, Text } from 'react-native';
import { Touchable } from '../accessibility/Touchable';
import { lineIcon } from '../icons/icon';
import { isDarkThemeEnable } from '../theme/isDarkThemeEnable';
import { useTheme } from '../theme/ThemeProvider';
import type { QBButtonProps } from './QBButton';

const namedIcons = { launch: lineIcon(ExternalLink) };

export function QBButtonAndroid({
  title,
  onPress,
  type = 'dark',
  icon,
  style,
  testID,
  disabled = false,
}: QBButtonProps) {
  const { colors } = useTheme();
  const isOutlined = type === 'light-secondary' || type === 'dark-secondary';
  const label = isDarkThemeEnable() ? colors.black : colors.white;
  const color = disabled ? colors.disableButtonTextColor : label;
  // A name is looked up in the table: 'launch' gives the external-link icon. An `icon` that isn't
  // a string gives false, and then no icon is drawn.
  const Icon = typeof icon === 'string' && namedIcons[icon];
  // Later styles win: `style` can change the height or the border colour, but a `marginHorizontal`
  // or `backgroundColor` in it is overridden by the two entries after it.
  return (
    <Touchable
      onPress={onPress}
      testID={testID}
      disabled={disabled}
      style={[
        styles.button,
        { borderColor: isOutlined ? colors.primary : 'transparent' },
        style,
        styles.margin,
        { backgroundColor: disabled ? colors.disabledGrey : colors.primary },
      ]}
    >
      {Icon && <Icon width={18} height={18} fill={color} style={styles.icon} />}
      <Text style={[styles.label, { color }]}>{title}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 42,
    paddingHorizontal: 24,
    marginVertical: 8,
    borderRadius: 20,
    borderWidth: 1,
  },
  margin: { marginHorizontal: 32 },
  icon: { marginRight: 8 },
  label: { fontSize: 14, lineHeight: 20, fontWeight: '500', letterSpacing: 0.1, textAlign: 'center' },
});
