/*
 * Shows the alerts that send the user to the phone's settings for a permission. The iPhone's alert
 * looks up its heading and message by permission type; Android's lists fixed steps, of which the
 * last depends on the enabled backup categories. Neither waits for the user's return, so whether
 * the permission was then given has to be checked anew.
 */
import { longName } from '@/config/nativeTenantValues';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { startApplicationSettingsDetailedInfoActivity } from '@/platform/androidSettings';
import { showBlockingAlert } from '@/ui/alerts/showBlockingAlert';
import { openDeviceAppSetting } from './iosLayer';
import { getPermissionName, type PermissionType } from './permissionTypes';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

const isRequired = (type: PermissionType) =>
  label('{{permissionType}} permission is required for backup. Please enable it in Settings.', {
    permissionType: getPermissionName(type),
  });

/**
 * Built once, as the module loads, with the app's name already filled in.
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

/** An iPhone asks once: it says that the permission was refused, and offers the settings. */
export function showAlert({
  type,
  onNotNowClicked,
}: {
  type: PermissionType;
  /**
   * Called for Not Now alone; Show Me opens the settings without telling the caller.
   */
  onNotNowClicked?: () => void;
}): void {
  // `texts` is partial: without the fallback, a type that has no entry, such as IOS_Location,
  // would throw here.
  const [heading, message] = texts[type] ?? ['', ''];
  showBlockingAlert(
    heading,
    message,
    { text: button('Not Now'), onPress: () => onNotNowClicked?.() },
    { text: button('Show Me'), onPress: openDeviceAppSetting },
  );
}

/** Android. */
export function showEnablePermissionFromSettingsAlert(): void {
  const steps = label(
    "{{appName}} requires permissions to back up your data. Give permissions from the Permissions screen—here's how: \n\n1. Tap Settings\n2. Tap Permissions\n",
    { appName: longName },
  );
  // `steps` ends in a line break after step 2, so this text must begin with "3.". Contacts,
  // Storage and Phone are named whatever is enabled; Message/SMS only when MESSAGE is.
  const lastStep = whiteLabelConfiguration.extrasBackupCategoriesEnabled.includes('MESSAGE')
    ? label('3. Enable Contacts, Message/SMS, Storage and Phone permissions')
    : label('3. Enable Contacts, Storage and Phone permissions');
  showBlockingAlert(
    title('Permissions Required'),
    steps + lastStep,
    { text: button('CLOSE') },
    { text: button('SETTINGS'), style: 'cancel', onPress: startApplicationSettingsDetailedInfoActivity },
  );
}
