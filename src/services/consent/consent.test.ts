/*
 * Runs the consent services against the simulated phone, from the tenant's switches down to the
 * calls of the native store. Before each test the phone is emptied and told anew that consent is
 * required, because the store works out what is missing from that. Replaced properties are put
 * back afterwards.
 */
import { type LegalItemConsentStatus, LegalType } from '@/config/consentTypes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { phone } from '@/platform/phone/phone';
import { persistence } from './consentPersistence';
import {
  consentsMissing,
  missingRequiredConsents,
  propogateNeededConsentInformationToNative,
} from './consents';
import { allLegalItems, legalTypeURL } from './legalDocuments';

const timestamp = '2026-12-01T08:00:00.000Z';
/**
 * One decision for each document of the consent screen, in that screen's order: analytics,
 * privacy, terms.
 */
const decided = (isOn = true): LegalItemConsentStatus[] =>
  allLegalItems().map((item) => ({ item, isOn, timestamp }));

beforeEach(async () => {
  phone.reset();
  jest.replaceProperty(whiteLabelConfiguration, 'gdprConfiguration', { enabled: true });
  await propogateNeededConsentInformationToNative();
});
afterEach(() => jest.restoreAllMocks());

test('decisions are kept one by one, and what is missing is named until all are there', async () => {
  expect(await persistence.getConsent()).toBeNull();
  const [analytics, privacy, terms] = decided();
  if (!analytics || !privacy || !terms) throw new Error('A document is missing');

  await persistence.setConsent([analytics, privacy]);
  // The answer has the fixed order of `getConsent`, not the order in which the decisions were
  // handed over.
  expect(await persistence.getConsent()).toEqual([privacy, analytics]);
  expect(await missingRequiredConsents()).toEqual([terms.item]);

  await persistence.setConsent([terms]);
  expect(await persistence.getConsent()).toEqual([terms, privacy, analytics]);
  expect(await consentsMissing()).toBe(false);

  // A refusal is a decision too: it replaces the earlier one and is not dropped as if nothing had
  // been decided.
  await persistence.setConsent([{ ...analytics, isOn: false }]);
  expect(await persistence.getConsent()).toEqual([terms, privacy, { ...analytics, isOn: false }]);
});

test('saving settles after a write that fails, and the consent counts as missing', async () => {
  // Only the write of the terms fails; the other two must still arrive, so exactly one document is
  // left over.
  phone.fail('RNConsent.setTermsConsent', new Error('Disk error'));
  await persistence.setConsent(decided());
  expect((await missingRequiredConsents()).map(({ type }) => type)).toEqual([LegalType.Terms]);
});

test('without an obligation to consent the user sees the privacy notice and the terms', () => {
  jest.replaceProperty(whiteLabelConfiguration, 'gdprConfiguration', { enabled: false });
  expect(allLegalItems().map(({ type }) => type)).toEqual([LegalType.Privacy, LegalType.Terms]);
});

// The cookie notice wins when both switches are on; with neither, a section of the privacy notice
// serves.
test.each([
  [{ isCookieNoticeAvaiable: true, isUserAnalyticsUrlAvaiable: true }, /\/cookie_notice\/1$/],
  [{ isUserAnalyticsUrlAvaiable: true }, /\/analytics\/\d*$/],
  [{}, /\/privacy\/\d+#user_analytics_notice$/],
])('the notice on user analytics with %j', (switches, address) => {
  // These switches are assigned directly, which `restoreAllMocks` does not undo, so each row sets
  // both.
  const none = { isCookieNoticeAvaiable: false, isUserAnalyticsUrlAvaiable: false };
  for (const [name, value] of Object.entries({ ...none, ...switches })) {
    Object.assign(whiteLabelConfiguration, { [name]: value });
  }
  expect(legalTypeURL(LegalType.UserAnalytics)).toMatch(address);
});
