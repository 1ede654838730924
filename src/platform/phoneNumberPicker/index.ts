import { nativeModule } from '../native/nativeModule';
import { rejects } from '../native/unavailable';

export interface PhoneNumberPicker {
  /**
   * Offers the phone's own numbers, and sends the chosen one as the host event "PHONE_NUMBER_SELECTED". Rejects where
   * the system has no such picker, as on iPhones.
   */
  showPhoneNumberPrompt(): Promise<void>;
}

export const RNPhoneNumberPicker: PhoneNumberPicker = nativeModule<PhoneNumberPicker>(
  'RNPhoneNumberPicker',
) ?? { showPhoneNumberPrompt: rejects('The phone-number picker') };
