/*
 * Builds the two messages the app posts to the speed check page, and stores the token the page
 * hands over. Saving and gathering use the same key and location, so a saved token goes back to
 * the page in a later start message. Both messages are JSON text whose flags are the strings
 * 'true' and 'false', not booleans.
 */
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { mixpanelAnalyticsTracker } from '@/services/analytics/mixpanelAnalyticsTracker';
import { storePromise } from '@/services/appStore';
import {
  SPEED_CHECK_SECURE_STOTAGE_LOCATION as location,
  SPEED_CHECK_TOKEN_KEYS as tokenKey,
} from '@/services/client/links/speedCheckAccessTokenLink';
import { getUserAnalyticsConsent } from '@/services/consent/consents';
import { getFeatures } from '@/services/features/features';
import { SecureKeyValueStorage } from '@/services/storage/secureKeyValueStorage';

export const backMessage = JSON.stringify({ backClicked: 'true' });

export const setSpeedCheckAccessToken = (token: string) =>
  SecureKeyValueStorage.setString(tokenKey, token, location);

/** What the page learns of the install; nothing of one that isn't registered. */
export async function gatherStartMessage(): Promise<string | undefined> {
  // These reads don't depend on each other and run side by side; if one rejects, no message is
  // built.
  const [consent, distinctId, token, { liveHelpFeature }] = await Promise.all([
    getUserAnalyticsConsent(),
    mixpanelAnalyticsTracker.getDistinctId(),
    SecureKeyValueStorage.getString(tokenKey, location),
    getFeatures(),
  ]);
  const { registration } = (await storePromise).getState();
  if (!registration.registered) return undefined;
  const { appBrandingKey, appBrandingName, id } = registration.appInstall;
  // Only a consent with isOn false gives 'false'; a missing one gives 'true'. Without a token the
  // value is undefined, and JSON.stringify then leaves the key out.
  return JSON.stringify({
    isNativeApp: 'true',
    mixpanelDistinctId: distinctId ?? '',
    whiteLabelKey: whiteLabelConfiguration.whiteLabelKey,
    whiteLabelName: whiteLabelConfiguration.whiteLabelName,
    appBrandingKey,
    appBrandingName,
    appInstallId: id,
    buildMode: 'release',
    isLiveHelpFeatureEnabled: String(liveHelpFeature !== null),
    analyticConsent: String(consent?.isOn !== false),
    speedCheckAccessToken: token || undefined,
  });
}
