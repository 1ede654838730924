/*
 * Picks the localized title of the diagnostic test; any type but tablet and watch gets the phone's
 * title.
 */
import { DeviceType } from '@/config/deviceKinds';
import { localize } from '@/localization/localize';

const title = localize('TITLE');

export function testTitle(deviceType: DeviceType): string {
  if (deviceType === DeviceType.Tablet) return title('Tablet diagnostic test');
  return deviceType === DeviceType.Watch
    ? title('Smartwatch diagnostic test')
    : title('Phone diagnostic test');
}
