import type { RouteName } from '@/config/routes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { messageForError } from '@/services/account/authErrors';
import { storePromise } from '@/services/appStore';
import { getCarrierId } from '@/services/carrier';
import { ignore } from '@/services/helpers/ignore';
import { navigationActions } from '@/services/navigation/navigationState';
import { showNextScreen } from '@/services/navigation/showNextScreen';
import { isDeviceAdminEnabled } from '@/services/permissions/deviceAdmin';
import { initializeDeviceLock } from '@/services/permissions/initializeDeviceLock';
import { registerNewAppInstall } from '@/services/registration/registerAppInstall';

interface Navigation {
  navigate(name: RouteName): void;
}

/** Registers this phone and goes on with what comes next; answers a text when the gateway doesn't take it. */
export async function registerPhone(
  navigation: Navigation,
  phoneNumber: string,
): Promise<string | undefined> {
  const carrierKey = await getCarrierId();
  if (!(await registerNewAppInstall(phoneNumber, carrierKey).catch(refuse))) {
    return localize('LABEL')('Something went wrong, please try again.');
  }
  if (isIOS) tellBackup().catch(ignore);
  if (await canOfferDeviceLock()) navigation.navigate('DeviceLockScreen');
  else if (whiteLabelConfiguration.isTradeInAndUpgradeApp) {
    (await storePromise).dispatch(navigationActions.deviceCertification({}));
  } else await showNextScreen();
  return undefined;
}

const tellBackup = async () => (await import('@/platform/backupSdk')).BackupSdk.completedAppRegistration();

/** The form tells a refused number from a lost connection by the gateway's bare words. */
function refuse(error: unknown): never {
  throw new Error(messageForError(error));
}

/** The phone is registered by now, so nothing that fails here may look like a failed registration. */
async function canOfferDeviceLock(): Promise<boolean> {
  const canLock = await initializeDeviceLock();
  return canLock && !(await isDeviceAdminEnabled().catch(() => false));
}
