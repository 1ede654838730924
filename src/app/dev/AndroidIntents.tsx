/*
 * Gives developers a page of buttons, one for each Android settings screen in the list. An entry
 * pairs a label with the platform function that runs on the press, so a further screen takes one
 * more pair here.
 */
import {
  startApplicationSettingsDetailedInfoActivity,
  startApplicationSettingsNotificationActivity,
  startDefaultSMSAppSettings,
  startDeviceInfoSettings,
  startManageStorageActivity,
  startUsageAccessActivity,
  startWifiSettings,
} from '@/platform/androidSettings';
import { ButtonPage, type DevAction } from '@/ui/dev/rows';

const pages: DevAction[] = [
  ['App Details Settings', startApplicationSettingsDetailedInfoActivity],
  [' App Notification Settings', startApplicationSettingsNotificationActivity],
  ['Inernal Storage Settings', startManageStorageActivity],
  ['Usage Access Settings', startUsageAccessActivity],
  ['Manage Default Apps Settings', startDefaultSMSAppSettings],
  ['Device Info Settings', startDeviceInfoSettings],
  ['Wifi Settings', startWifiSettings],
];

export const AndroidIntents = () => <ButtonPage actions={pages} />;
