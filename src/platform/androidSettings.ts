import { deviceInfo } from './deviceInfo';
import { IntentLauncher, type IntentOptions } from './intentLauncher';
import { isAndroid } from './operatingSystem';

/** A page that the phone doesn't have leaves the user where they are. An iPhone has none of them. */
function startActivity(action: string, options?: IntentOptions): void {
  if (isAndroid) IntentLauncher.startActivity({ action, ...options }).catch(() => undefined);
}

/** A task of its own that leaves no trace: no history, new, multiple, clear top, not among the recent apps. */
const separateTask = { flags: 0x5c800000 };

const open = (page: string, options?: IntentOptions) => startActivity(`android.settings.${page}`, options);

export const startSettingsOfApp = (packageName: string) =>
  open('APPLICATION_DETAILS_SETTINGS', { data: `package:${packageName}` });
export const startApplicationSettingsDetailedInfoActivity = () =>
  startSettingsOfApp(deviceInfo.getBundleId());
export const startApplicationSettingsNotificationActivity = () =>
  open('APP_NOTIFICATION_SETTINGS', {
    extra: { 'android.provider.extra.APP_PACKAGE': deviceInfo.getBundleId() },
  });
export const startManageStorageActivity = () => open('INTERNAL_STORAGE_SETTINGS', separateTask);
export const startUsageAccessActivity = () => open('USAGE_ACCESS_SETTINGS');
/** @offered One of the set of settings pages. */
export const startUsageGeneralSettings = () => open('SETTINGS');
export const startDefaultSMSAppSettings = () => open('MANAGE_DEFAULT_APPS_SETTINGS', separateTask);
export const startDeviceInfoSettings = () => open('DEVICE_INFO_SETTINGS');
export const startWifiSettings = () => open('WIFI_SETTINGS');
