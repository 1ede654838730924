import { localize } from '@/localization/localize';
import { QuenbyDiagnostics } from '@/platform/deviceAdmin';
import { deviceInfo } from '@/platform/deviceInfo';

export const isDeviceAdminEnabled = (): Promise<boolean> => QuenbyDiagnostics.isDeviceAdminEnabled();

/** The system asks the user; answers whether the app has the rights afterwards. */
export const requestDeviceAdminPermission = (): Promise<boolean> =>
  QuenbyDiagnostics.requestDeviceAdminPermission(
    localize('LABEL')(
      '{{appName}} must be activated with device admin access to provide device lock functionality.',
      { appName: deviceInfo.getApplicationName() },
    ),
  );

export const removeDeviceAdminPermission = (): Promise<boolean> =>
  QuenbyDiagnostics.removeDeviceAdminPermission();
