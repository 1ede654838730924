/*
 * Words the request for a device's number and the alert for a number that was not recognised, both
 * chosen by device type. The prompts are translated once, when the module loads, and then looked
 * up; the alert texts are put together on each call, with the name of the number filled into a
 * placeholder.
 */
import { DeviceType } from '@/config/deviceKinds';
import { localize } from '@/localization/localize';

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * The note is translated separately and joined after a blank line, so the text passed in has to be
 * translated already.
 */
const withCellularNote = (text: string) =>
  `${text}\n\n${label('For cellular-enabled devices, IMEI number is required.')}`;

const texts = {
  [DeviceType.Phone]: {
    titleText: title("Enter your device's IMEI"),
    bodyText: label(
      'Your IMEI is a 15-digit number unique to your device.\u200b\n\nThe IMEI number will help us identify your device and provide the correct trade-in estimate.',
    ),
  },
  [DeviceType.Tablet]: {
    titleText: title("Enter your tablet's IMEI or serial number"),
    bodyText: withCellularNote(
      label(
        'Your IMEI number or serial number will help us identify your tablet and provide the correct trade-in estimate.',
      ),
    ),
  },
  [DeviceType.Watch]: {
    titleText: title("Enter your smartwatch's IMEI or serial number"),
    bodyText: withCellularNote(
      label(
        'Your IMEI number or serial number will help us identify your smartwatch and provide the correct trade-in estimate.',
      ),
    ),
  },
};

export const getTitleAndBodyText = (deviceType: DeviceType) => texts[deviceType];

export function getInvalidImeiAlertHeaderAndBodyText(deviceType: DeviceType) {
  // Only a phone is asked for an IMEI alone. A tablet or watch may be known by its serial number,
  // so its header is filled with "IMEI or Serial Number".
  const isPhone = deviceType === DeviceType.Phone;
  return {
    invalidImeiHeaderText: title('{{imeiOrSerialNumber}} Not Recognized', {
      imeiOrSerialNumber: isPhone ? 'IMEI' : 'IMEI or Serial Number',
    }),
    invalidImeiBodyText: title('Please enter a valid {{imeiOrSerial}} number', {
      imeiOrSerial: isPhone ? 'IMEI' : 'IMEI or serial',
    }),
  };
}
