/*
 * Gives hardware tests their localized names, in a title form and a form for running text. The
 * table is keyed by the test's name while callers pass the enum value, so the lookup first goes
 * from value to name. Tests without an entry yield undefined, which callers have to expect.
 */
import { localize } from '@/localization/localize';
import type { HardwareTestName } from '@/platform/hardwareTests/names';
import { HardwareTest } from '../hardwareTests';

const label = localize('LABEL');

const names: Partial<Record<HardwareTestName, [asTitle: string, inText: string]>> = {
  HEADPHONE: [label('Headphones Test'), label('Headphones test')],
  SPEAKER: [label('Speakers Test'), label('Speakers test')],
  MICROPHONE: [label('Microphone Test'), label('Microphone test')],
  EARPIECE_AUDIO: [label('Earpiece Audio Test'), label('Earpiece audio test')],
  BATTERY_CHARGE: [label('Battery Charge Test'), label('Battery charge test')],
  BATTERY_INFO: [label('Battery Information Test'), label('Battery information test')],
  WIRELESS_CHARGING: [label('Wireless Charge Test'), label('Wireless charge test')],
  FRONT_CAMERA: [label('Front Camera Test'), label('Front camera test')],
  REAR_CAMERA: [label('Back Camera Test'), label('Back camera test')],
  FACE_ID: [label('Face ID Test'), label('Face ID test')],
  WIFI: [label('Wi-Fi Test'), label('Wi-Fi test')],
  BLUETOOTH: [label('Bluetooth Test'), label('Bluetooth test')],
  SCREEN_PIXELS: [label('Screen Pixels Test'), label('Screen pixels test')],
  TOUCH_SCREEN: [label('Touch Screen Test'), label('Touch screen test')],
};

/** Only the tests of the diagnostic groups have one. */
export function getLocalizedHardwareTestName(test: HardwareTest, isTitle = false): string | undefined {
  // The numeric enum's reverse mapping turns the value into its key, for example HardwareTest.WIFI
  // into 'WIFI'. With isTitle that gives 'Wi-Fi Test', without it 'Wi-Fi test'.
  const name = HardwareTest[test];
  return name && names[name]?.[isTitle ? 0 : 1];
}
