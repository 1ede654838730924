/*
 * Lays out the rows of the general settings in a fixed order under one heading. It holds no state
 * and checks no condition: the navigation object goes to the account and consent rows, and the
 * remaining rows get no props. The rows are passed as one fragment instead of an array, so they
 * need no keys.
 */
import type { RouteParams } from '@/config/routes';
import { localize } from '@/localization/localize';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { AccountSettingsListItem } from '../general/AccountSettingsListItem';
import { AppRating } from '../general/AppRating';
import { DeviceLockSettingsListItem } from '../general/DeviceLockSettingsListItem';
import { ElectronicConsentListItem } from '../general/ElectronicConsentListItem';
import { FeedbackSettingsListItem } from '../general/FeedbackSettingsListItem';
import { NotificationSettingsListItem } from '../general/NotificationSettingsListItem';
import { PhoneNumberSettingsListItem } from '../general/PhoneNumberSettingsListItem';
import { UserAnalyticsSettingsListItem } from '../general/UserAnalyticsSettingsListItem';
import { SettingsSection } from '../list/SettingsSection';

interface GeneralSectionProps {
  navigation: AppNavigation;
  /**
   * Handed on unchanged to the consent row, the one row here that learns how the screen was
   * opened.
   */
  params: RouteParams['Settings'];
}

/** Each row decides by itself whether it is there. */
export const GeneralSection = ({ navigation, params }: GeneralSectionProps) => (
  <SettingsSection
    title={localize('LABEL')('General')}
    rows={
      <>
        <AccountSettingsListItem navigation={navigation} />
        <PhoneNumberSettingsListItem />
        <UserAnalyticsSettingsListItem />
        <NotificationSettingsListItem />
        <ElectronicConsentListItem navigation={navigation} params={params} />
        <DeviceLockSettingsListItem />
        <FeedbackSettingsListItem />
        <AppRating />
      </>
    }
  />
);
