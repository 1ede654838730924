/*
 * Draws the row that leads to the account screen, for tenants that let users register; for the
 * others it draws nothing. A press hands the navigation to onPress, which by default counts the
 * tap and then opens the screen without the tab bar.
 */
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { SettingsDetailItem } from '../list/SettingsDetailItem';
import { AccountTappedEvent } from '../list/settingsEvents';

interface AccountSettingsListItemProps {
  navigation: AppNavigation;
  /**
   * Replaces the default action as a whole, so a caller that passes its own must also count the
   * tap itself if that is wanted.
   */
  onPress?: (navigation: AppNavigation) => void;
}

function accountAction(navigation: AppNavigation): void {
  analytics.trackEvent(AccountTappedEvent());
  navigation.navigate('AccountSettings', { isTabBarShown: false });
}

export const AccountSettingsListItem = ({
  navigation,
  onPress = accountAction,
}: AccountSettingsListItemProps) =>
  whiteLabelConfiguration.isUserRegistrationAllowed ? (
    <SettingsDetailItem
      testID="account-item"
      title={localize('LABEL')('Account')}
      onPress={() => onPress(navigation)}
    />
  ) : null;
