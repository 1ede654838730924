import { Linking } from 'react-native';
import { deviceInfo } from './deviceInfo';
import { isAndroid } from './operatingSystem';
import { isSimulated } from './phone/isSimulated';
import { nativeModule } from './phone/nativeModule';
import { openSettingsPage } from './phone/otherApps';
import { standIn } from './phone/standIn';

interface IntentOptions {
  data?: string;
  extra?: Record<string, string>;
  flags?: number;
}

/** Starts an activity of the phone by its intent. */
export interface IntentLauncherModule {
  startActivity(request: { action: string } & IntentOptions): Promise<void>;
}

/** The simulated phone has one settings page, for all of them. */
const simulated: IntentLauncherModule = standIn('IntentLauncher', { startActivity: openSettingsPage });

const onPhone: IntentLauncherModule = {
  startActivity: ({ action, data, extra = {} }) =>
    // Only the page about this app takes data.
    data
      ? Linking.openSettings()
      : Linking.sendIntent(
          action,
          Object.entries(extra).map(([key, value]) => ({ key, value })),
        ),
};

export const IntentLauncher: IntentLauncherModule =
  nativeModule<IntentLauncherModule>('IntentLauncher') ?? (isSimulated ? simulated : onPhone);

/** A page that the phone doesn't have leaves the user where they are. An iPhone has none of them. */
export function startActivity(action: string, options?: IntentOptions): void {
  if (isAndroid) IntentLauncher.startActivity({ action, ...options }).catch(() => undefined);
}

/** A task of its own that leaves no trace: no history, new, multiple, clear top, not among the recent apps. */
const separateTask = { flags: 0x5c800000 };

const open = (page: string, options?: IntentOptions) => startActivity(`android.settings.${page}`, options);

export const startApplicationSettingsDetailedInfoActivity = () =>
  open('APPLICATION_DETAILS_SETTINGS', { data: `package:${deviceInfo.getBundleId()}` });
export const startApplicationSettingsNotificationActivity = () =>
  open('APP_NOTIFICATION_SETTINGS', {
    extra: { 'android.provider.extra.APP_PACKAGE': deviceInfo.getBundleId() },
  });
export const startManageStorageActivity = () => open('INTERNAL_STORAGE_SETTINGS', separateTask);
export const startUsageAccessActivity = () => open('USAGE_ACCESS_SETTINGS');
export const startUsageGeneralSettings = () => open('SETTINGS');
export const startDefaultSMSAppSettings = () => open('MANAGE_DEFAULT_APPS_SETTINGS', separateTask);
export const startDeviceInfoSettings = () => open('DEVICE_INFO_SETTINGS');
export const startWifiSettings = () => open('WIFI_SETTINGS');
