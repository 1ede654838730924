/*
 * Draws the legal rows: two documents that open in a web view and are reported to analytics, and
 * the open source attributions, which have a screen of their own and no event here. One local
 * helper makes both document rows, so they differ only in title, address and event.
 */
import { LegalType } from '@/config/consentTypes';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import type { AnalyticsEvent } from '@/services/analytics/events';
import { legalTypeURL } from '@/services/consent/legalDocuments';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { SettingsDetailItem } from '../list/SettingsDetailItem';
import { SettingsSection } from '../list/SettingsSection';
import { PrivacyNoticeTappedEvent, TermsOfServiceTappedEvent } from '../list/settingsEvents';
import { getLocalizedSettingTitle, SettingsType } from './settingTitles';

export function LegalSection({ navigation }: { navigation: AppNavigation }) {
  // Event is a function and is called at the press, so drawing the row reports nothing. The
  // setting serves both as React key and as key of the title.
  const document = (setting: string, type: LegalType, Event: () => AnalyticsEvent) => (
    <SettingsDetailItem
      key={setting}
      title={getLocalizedSettingTitle(setting)}
      onPress={() => {
        // The address is worked out at the press, not when the row is drawn.
        navigation.navigate('WebViewScreen', { uri: legalTypeURL(type), hideLabel: true });
        analytics.trackEvent(Event());
      }}
    />
  );
  return (
    <SettingsSection
      title={localize('LABEL')('Legal')}
      rows={[
        document(SettingsType.TOS, LegalType.Terms, TermsOfServiceTappedEvent),
        document(SettingsType.PRIVACY_NOTICE, LegalType.Privacy, PrivacyNoticeTappedEvent),
        <SettingsDetailItem
          key={SettingsType.OPEN_SOURCE_ATTR}
          title={getLocalizedSettingTitle(SettingsType.OPEN_SOURCE_ATTR)}
          onPress={() => navigation.navigate('OpenSourceAttributionScreen', { isTabBarShown: false })}
        />,
      ]}
    />
  );
}
