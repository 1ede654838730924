import { DeviceEventEmitter } from 'react-native';
import { deviceInfo } from '@/platform/deviceInfo';
import { RNPhoneNumberPicker } from '@/platform/phoneNumberPicker';
import { simCarrier } from '@/platform/simCarrier';

const PhoneNumberEventEmitter = DeviceEventEmitter;

const nothing = () => '';

/** Offers the phone's own numbers, where it has any and the system can. */
export async function showPhoneNumberPrompt(): Promise<void> {
  const carrierNames = await Promise.all([
    simCarrier.getCarrierName().catch(nothing),
    deviceInfo.getCarrier().catch(nothing),
  ]);
  if (carrierNames.some(Boolean)) await RNPhoneNumberPicker.showPhoneNumberPrompt().catch(nothing);
}

export const addPhoneNumberListener = (listener: (phoneNumber: string) => void): { remove(): void } =>
  PhoneNumberEventEmitter.addListener('PHONE_NUMBER_SELECTED', listener);
