/*
 * Runs the shared consent rules on a remembered record, which `controls.state` reads as well.
 */
import { remember } from '../phone/remember';
import { standIn } from '../phone/standIn';
import type { ConsentStore } from '.';
import { consentsIn, noConsents } from './consentRules';

const consents = remember('consents', noConsents);

export const RNConsent: ConsentStore = standIn('RNConsent', consentsIn(consents));

export const controls = {
  state: consents.get,
};
