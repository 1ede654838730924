/*
 * Writes the choices to the consent store one by one and then reports the state of analytics to
 * the registration.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { type LegalItemConsentStatus, LegalType } from '@/config/consentTypes';
import {
  getUserAnalyticsConsent,
  setPrivacyConsent,
  setTermsConsent,
  setUserAnalyticsConsent,
} from '@/services/consent/consents';
import type { RegistrationAction } from '@/services/registration/registrationActions';
import type { ConsentChoice } from './consentSelection';

/** Stores what the user chose, and lets the registration know whether analytics may run. */
export async function saveConsent(
  selection: readonly ConsentChoice[],
  isReconsent: boolean,
  dispatch: Dispatch<RegistrationAction>,
  timestamp = new Date().toISOString(),
): Promise<void> {
  // All choices get the same time. The writes have to finish before the next line reads, or an old
  // analytics choice could be reported.
  await persistConsents(selection.map(({ item, isOn }) => ({ item, isOn, timestamp })));
  const analyticsConsent = await getUserAnalyticsConsent();
  // A stored refusal gives false; only when no choice is stored does true apply.
  dispatch({ type: 'REGISTRATION/CONSENT', isReconsent, consented: analyticsConsent?.isOn ?? true });
}

const writers = [
  [LegalType.Terms, setTermsConsent],
  [LegalType.Privacy, setPrivacyConsent],
  [LegalType.UserAnalytics, setUserAnalyticsConsent],
] as const;

/**
 * If a write fails, the later ones and the dispatch don't happen, while earlier ones stay stored.
 */
async function persistConsents(statuses: readonly LegalItemConsentStatus[]): Promise<void> {
  for (const [type, write] of writers) {
    const status = statuses.find(({ item }) => item.type === type);
    // A document missing from the selection keeps what was stored for it before.
    if (status) await write(status);
  }
}
