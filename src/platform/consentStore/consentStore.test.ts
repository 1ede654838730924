/*
 * Walks one tenant through the consent store, from nothing required to nothing missing. The
 * expected versions come from `legalInfo`, so the test also fails when that configuration and the
 * store's own table disagree for this key.
 */
import { legalInfo } from '@/config/legalVersions';
import { phone } from '../phone/phone';
import { RNConsent } from '.';

beforeEach(() => phone.reset());

const now = '2026-12-24T18:00:00.000Z';

test('a tenant that requires consent misses each document until it is accepted in its current version', async () => {
  const { terms, privacy } = legalInfo('brelvin_trade_in');
  // Nothing has been decided, yet nothing is missing, because consent isn't required yet.
  expect(await RNConsent.consentsMissing('brelvin_trade_in')).toBe(false);
  await RNConsent.setConsentRequired(true);
  expect(await RNConsent.missingRequiredConsents('brelvin_trade_in')).toEqual([
    { type: 'terms', version: terms.version },
    { type: 'privacy', version: privacy.version },
    { type: 'user_analytics_notice', version: 1 },
  ]);

  await RNConsent.setTermsConsent(terms.version, true, now);
  await RNConsent.setPrivacyConsent(privacy.version - 1, true, now);
  // Privacy is accepted one version too low and stays missing. Analytics is refused, which settles
  // it.
  await RNConsent.setUserAnalyticsConsent(1, false, now);
  expect(await RNConsent.missingRequiredConsents('brelvin_trade_in')).toEqual([
    { type: 'privacy', version: privacy.version },
  ]);

  await RNConsent.setPrivacyConsent(privacy.version, true, now);
  expect(await RNConsent.consentsMissing('brelvin_trade_in')).toBe(false);
  expect(await RNConsent.getUserAnalyticsConsent()).toEqual({ version: 1, isOn: false, timestamp: now });
});
