import { DeviceEventEmitter } from 'react-native';
import { isAndroid } from './operatingSystem';
import { facts } from './phone/facts';
import { isSimulated } from './phone/isSimulated';
import { nativeModule } from './phone/nativeModule';
import { show } from './phone/screen';
import { standIn } from './phone/standIn';

export interface PhoneNumberPicker {
  /**
   * Offers the phone's own numbers, and sends the chosen one as the host event "PHONE_NUMBER_SELECTED". Rejects where
   * the system has no such picker, as on iPhones.
   */
  showPhoneNumberPrompt(): Promise<void>;
}

export const RNPhoneNumberPicker: PhoneNumberPicker =
  nativeModule<PhoneNumberPicker>('RNPhoneNumberPicker') ??
  standIn('RNPhoneNumberPicker', {
    async showPhoneNumberPrompt() {
      const { sim } = facts.get();
      if (!isSimulated || !isAndroid || !sim?.phoneNumber)
        throw new Error('There is no phone number to pick');
      const { button } = await show('dialog', {
        title: 'Choose a phone number',
        buttons: [{ text: sim.phoneNumber }, { text: 'None of the above' }],
        isQuestion: true,
        isCancelable: true,
      });
      if (button === 0) DeviceEventEmitter.emit('PHONE_NUMBER_SELECTED', sim.phoneNumber);
    },
  });
