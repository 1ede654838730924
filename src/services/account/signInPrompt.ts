import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';

/** Stands above every sign-in form. */
export const signInPrompt = localize('LABEL')(
  'Please provide your information to sign into your {{accountName}} account.',
  whiteLabelConfiguration,
);
