import type { ConsentScreenParams } from '../consent/consentScreenParams';

/** Registered users choose again in the settings; for new ones the user agreement follows. */
export type ElectronicConsentScreenParams =
  (ConsentScreenParams & { isFromSettings?: undefined }) | { isFromSettings: true };

export interface ElectronicConsentOptInParams {
  /** For the user agreement that follows; absent in the settings. */
  consentParams?: ConsentScreenParams;
}
