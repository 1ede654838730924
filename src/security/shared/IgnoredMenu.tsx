/*
 * Adds a button with three dots to a screen's header, which opens a menu with a single entry
 * leading to a list of ignored things. The hook installs the button through the navigation
 * options, and the button keeps for itself whether its menu is open. A table keyed by route name
 * supplies the entry's text and its analytics event.
 */
import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import { type AppNavigation, useAppNavigation } from '@/services/navigation/useAppNavigation';
import { Touchable } from '@/ui/accessibility/Touchable';
import { lineIcon } from '@/ui/icons/icon';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { ViewIgnoredIssueTappedEvent } from '../antivirus/antivirusEvents';
import { ViewTrustedNetworksTappedEvent } from '../wifi/wifiSecurityEvents';
import { ContextMenu } from './ContextMenu';

const label = localize('LABEL');
const Dots = lineIcon(EllipsisVertical);

/**
 * Each key is the name of the route to open and also the id of the menu's entry. A new target
 * needs only an entry here, with an event maker that can be called without arguments.
 */
const targets = {
  IgnoredIssuesScreen: { text: label('View Ignored Issues'), event: ViewIgnoredIssueTappedEvent },
  TrustedNetworksScreen: {
    text: label('View Trusted Networks'),
    // Wrapped because this maker wants to be told where the tap came from, and choose passes
    // nothing.
    event: () => ViewTrustedNetworksTappedEvent('Menu'),
  },
};

interface IgnoredMenuProps {
  navigation: AppNavigation;
  parentRouteName: string;
  toScreen: keyof typeof targets;
}

function IgnoredMenu({ navigation, parentRouteName, toScreen }: IgnoredMenuProps) {
  const { headerTintColor } = useTheme().colors;
  const [isOpen, setOpen] = useState(false);
  const { text, event } = targets[toScreen];
  const choose = () => {
    // Closed first, since the header's button may outlive the tap and its menu would still be open
    // on the way back.
    setOpen(false);
    analytics.trackEvent(event());
    navigation.navigate(toScreen, { parentRouteName });
  };
  return (
    <>
      <Touchable
        accessibilityLabel={label('Menu')}
        accessibilityHint={label('Activate to view options')}
        onPress={() => setOpen(true)}
        style={styles.button}
      >
        <Dots width={20} height={20} fill={headerTintColor} />
      </Touchable>
      {isOpen && (
        <ContextMenu
          name={label('Menu')}
          items={[{ id: toScreen, label: text }]}
          onChoose={choose}
          onCancel={() => setOpen(false)}
        />
      )}
    </>
  );
}

/** Puts the menu at the right of the screen's header; on an iPhone nothing stands there. */
export function useIgnoredMenu(parentRouteName: string, toScreen: IgnoredMenuProps['toScreen']): void {
  const navigation = useAppNavigation();
  // A layout effect runs before the screen is painted, so the header doesn't first appear without
  // its button. A change of route name or target installs a new element.
  useLayoutEffect(() => {
    const menu = (
      <IgnoredMenu navigation={navigation} parentRouteName={parentRouteName} toScreen={toScreen} />
    );
    // Off Android this gives false, which React draws as nothing.
    navigation.setOptions({ headerRight: () => isAndroid && menu });
  }, [navigation, parentRouteName, toScreen]);
}

const styles = StyleSheet.create({
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
