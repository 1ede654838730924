/*
 * Checks and requests the iPhone's permissions, and tells the user of a refusal with a way to the
 * settings. Two small factories, `check` and `request`, are each given a permission type and
 * return the function that is exported for it.
 */
import { longName } from '@/config/nativeTenantValues';
import { localize } from '@/localization/localize';
import { showBlockingAlert } from '@/ui/alerts/showBlockingAlert';
import { checkIOSPermission, openDeviceAppSetting, requestIOSPermission } from './iosLayer';
import { getPermissionName, type PermissionState, type PermissionType } from './permissionTypes';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

const isRequired = (type: PermissionType) =>
  label('{{permissionType}} permission is required for backup. Please enable it in Settings.', {
    permissionType: getPermissionName(type),
  });

/**
 * Texts for the alert, built when the module is loaded. A type that can be refused needs an entry
 * here, as the alert has no wording of its own.
 */
const texts: Partial<Record<PermissionType, [title: string, message: string]>> = {
  IOS_Background_Refresh: [
    title('Background Refresh Permission Denied'),
    isRequired('IOS_Background_Refresh'),
  ],
  IOS_Contact: [title('Contact Permission Denied'), isRequired('IOS_Contact')],
  IOS_Photos_Library: [
    title('Permission to allow "{{appName}}" to access your Photos was denied.', { appName: longName }),
    label('Please enable access to Photos in your native Settings.'),
  ],
};

/** Says that a permission was refused, and offers the settings. */
export function showAlert({
  type,
  onNotNowClicked,
}: {
  type: PermissionType;
  /**
   * Called for 'Not Now' alone; going to the settings doesn't trigger it.
   */
  onNotNowClicked?: () => void;
}): void {
  const [heading, message] = texts[type] ?? ['', ''];
  showBlockingAlert(
    heading,
    message,
    { text: button('Not Now'), onPress: () => onNotNowClicked?.() },
    { text: button('Show Me'), onPress: openDeviceAppSetting },
  );
}

/** With `didShowAlert` a refusal is also told to the user; the answer doesn't wait for that. */
const check =
  (type: PermissionType) =>
  async ({ didShowAlert }: { didShowAlert: boolean }): Promise<PermissionState> => {
    const state = await checkIOSPermission(type);
    // A permission that was not asked for yet is 'NotDetermined' and raises no alert. The alert
    // isn't awaited, so the caller has its answer while the alert is still open.
    if (state === 'Denied' && didShowAlert) showAlert({ type });
    return state;
  };

export const checkMediaPermission = check('IOS_Photos_Library');
export const checkContactPermission = check('IOS_Contact');
/**
 * Here the alert is fixed, while the two checks above leave it to the caller.
 */
export const checkBackgroundRefreshPermission = () => check('IOS_Background_Refresh')({ didShowAlert: true });

/**
 * Reduces the state to a yes or no: whatever isn't 'Granted', an undecided question included,
 * comes out as false.
 */
const request = (type: PermissionType) => async (): Promise<boolean> =>
  (await requestIOSPermission(type)) === 'Granted';

export const requestMediaPermission = request('IOS_Photos_Library');
export const requestContactPermission = request('IOS_Contact');
