/*
 * Offers the SIM's phone number in a dialog and sends the chosen one as a host event; the promise
 * itself carries no number.
 */
import { DeviceEventEmitter } from 'react-native';
import { isAndroid } from '../operatingSystem';
import { facts } from '../phone/facts';
import { show } from '../phone/screen';
import { standIn } from '../phone/standIn';
import type { PhoneNumberPicker } from '.';

export const RNPhoneNumberPicker: PhoneNumberPicker = standIn('RNPhoneNumberPicker', {
  async showPhoneNumberPrompt() {
    const { sim } = facts.get();
    // Rejects before any dialog opens.
    if (!isAndroid || !sim?.phoneNumber) throw new Error('There is no phone number to pick');
    const { button } = await show('dialog', {
      title: 'Choose a phone number',
      buttons: [{ text: sim.phoneNumber }, { text: 'None of the above' }],
      isQuestion: true,
      isCancelable: true,
    });
    // Button 0 is the number; "None of the above" is 1 and resolves without an event.
    if (button === 0) DeviceEventEmitter.emit('PHONE_NUMBER_SELECTED', sim.phoneNumber);
  },
});
