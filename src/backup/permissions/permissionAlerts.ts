/*
 * Shows the blocking alerts that come before a backup: for an empty selection, for permissions the
 * user has refused, and for those Android is about to ask for. Permission types come in, are
 * joined into a list of names, and their number picks the singular or plural wording. Both
 * permission alerts share one pair of buttons. Nothing is returned, so the caller learns the
 * outcome through its callbacks alone.
 */
import { longName } from '@/config/nativeTenantValues';
import { joinNames } from '@/localization/joinNames';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import type { AlertButton } from '@/platform/systemAlert';
import { showBlockingAlert } from '@/ui/alerts/showBlockingAlert';
import { getPermissionName, type PermissionType } from './permissionTypes';
import { openSettings } from './platformPermissions';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

/**
 * An empty list would get the plural; validateBackupPermissions shows these alerts for one type or
 * more.
 */
const required = ({ length }: PermissionType[]) =>
  length === 1 ? title('Permission Required') : title('Permissions Required');

/** Android's settings call the access to its storage by a name of their own. */
const nameInSettings = (type: PermissionType) =>
  type === 'Android_Storage' ? label('Allow management of all files under Storage') : getPermissionName(type);

/**
 * Either button ends in `onDismissed`; the second runs `act` before it. `act` is not awaited, so
 * after ALLOW `onDismissed` runs while Android's own questions may still be open.
 */
const refuseOrAct = (
  refusal: string,
  offer: string,
  act: () => void,
  onDismissed: () => void,
): AlertButton[] => [
  { text: refusal, style: 'cancel', onPress: () => onDismissed() },
  {
    text: offer,
    style: 'default',
    onPress() {
      act();
      onDismissed();
    },
  },
];

export const showNoCategoriesSelectedAlert = (onDismissed: () => void): void =>
  showBlockingAlert(title('Error'), label('Backup cannot occur without selecting any categories.'), {
    text: button('OK'),
    style: 'cancel',
    onPress: () => onDismissed(),
  });

/**
 * For Android_SMS and Android_Storage, step 3 names "Message/SMS" and the long storage entry,
 * since the user has to find these words in the settings.
 */
function howToEnable(types: PermissionType[]): string {
  const values = { appName: longName, permissions: joinNames(types.map(nameInSettings)) };
  return types.length === 1
    ? label(
        "{{appName}} requires permissions to back up your data. Give permissions from the Permissions screen—here's how: \n\n1. Tap Settings\n2. Tap Permissions\n3. Enable {{permissions}} permission",
        values,
      )
    : label(
        "{{appName}} requires permissions to back up your data. Give permissions from the Permissions screen—here's how: \n\n1. Tap Settings\n2. Tap Permissions\n3. Enable {{permissions}} permissions",
        values,
      );
}

export function showPermissionNotGivenAlert(types: PermissionType[], onDismissed: () => void): void {
  const permissions = joinNames(types.map(getPermissionName));
  const buttons = refuseOrAct(button('Cancel'), label('Settings'), openSettings, onDismissed);
  // Android gets the numbered steps with the names from its settings; the joined `permissions`
  // serve the iPhone's texts below.
  if (isAndroid) showBlockingAlert(required(types), howToEnable(types), ...buttons);
  else if (types.length === 1) {
    showBlockingAlert(
      title('{{permissions}} Permission Denied', { permissions }),
      label('This permission is required for backup. Please enable it in Settings'),
      ...buttons,
    );
  } else {
    showBlockingAlert(
      required(types),
      label('{{permissions}} permissions are required for backup. Please enable it in Settings', {
        permissions,
      }),
      ...buttons,
    );
  }
}

export function showAndroidPermissionRequestAlert(
  types: PermissionType[],
  onAllow: () => void,
  onDismissed: () => void,
): void {
  const permissions = joinNames(types.map(getPermissionName));
  // DENY calls just `onDismissed`, so validateBackupPermissions then ends without its `onSuccess`.
  showBlockingAlert(
    required(types),
    types.length === 1
      ? label('{{permissions}} permission is required to back up.', { permissions })
      : label('{{permissions}} permissions are required to back up.', { permissions }),
    ...refuseOrAct(button('DENY'), button('ALLOW'), onAllow, onDismissed),
  );
}
