/*
 * Reads the stored consents and reduces them to the timestamps and the analytics choice that go
 * with a registration, or throws while one of the three is absent.
 */
import { LegalType } from '@/config/consentTypes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { persistence } from '../consent/consentPersistence';

/** What the user consented to, for the gateway; null for tenants that don't ask. */
export async function getConsents() {
  if (!whiteLabelConfiguration.gdprConfiguration.enabled) return null;
  const stored = await persistence.getConsent();
  if (!stored) throw new Error('Tried to call register without getting consent');
  const consent = (type: LegalType) => stored.find(({ item }) => item.type === type);
  const terms = consent(LegalType.Terms);
  const privacy = consent(LegalType.Privacy);
  const analytics = consent(LegalType.UserAnalytics);
  // Asks only whether an answer exists, not what it was: a user who declined analytics passes and
  // is reported with isOn false.
  if (!terms || !privacy || !analytics) {
    throw new Error('Tried to call register without getting all consents');
  }
  return {
    terms: { timestamp: terms.timestamp },
    privacy: { timestamp: privacy.timestamp },
    analytics: { isOn: analytics.isOn, timestamp: analytics.timestamp },
  };
}
