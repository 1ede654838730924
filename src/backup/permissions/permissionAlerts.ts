import { longName } from '@/config/nativeTenantValues';
import { localization } from '@/localization/deviceLocalization';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import type { AlertButton } from '@/platform/systemAlert';
import { showBlockingAlert } from '@/ui/alerts/showBlockingAlert';
import { getPermissionName, type PermissionType } from './permissionTypes';
import { openSettings } from './platformPermissions';

const label = localize('LABEL');
const button = localize('BUTTON');

/** "A", "A, and B", "A, B, and C". The settings call the storage permission by a name of their own. */
function getPermissionsText(types: PermissionType[], isForSettings = false): string {
  return types
    .map((type) =>
      isForSettings && type === 'Android_Storage'
        ? label('Allow management of all files under Storage')
        : getPermissionName(type),
    )
    .map((name, index) => (index > 0 && index === types.length - 1 ? `${label('and')} ${name}` : name))
    .join(', ');
}

/** German nouns keep their capital. */
const inSentence = (noun: string) => (localization.languageCode === 'de' ? noun : noun.toLowerCase());

function wordsFor({ length }: PermissionType[]) {
  const noun = length === 1 ? label('Permission') : label('Permissions');
  return {
    noun,
    required: `${noun} ${label('Required')}`,
    subject: `${inSentence(noun)} ${length === 1 ? label('is') : label('are')}`,
  };
}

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
  showBlockingAlert(
    localize('TITLE')('Error'),
    label('Backup cannot occur without selecting any categories.'),
    {
      text: button('OK'),
      style: 'cancel',
      onPress: () => onDismissed(),
    },
  );

export function showPermissionNotGivenAlert(types: PermissionType[], onDismissed: () => void): void {
  const { noun, required, subject } = wordsFor(types);
  const names = getPermissionsText(types, true);
  const buttons = refuseOrAct(button('Cancel'), label('Settings'), openSettings, onDismissed);
  const plea = `${subject} ${label('required for backup. Please enable it in Settings')}`;
  if (isAndroid) {
    const steps = label(
      "{{appName}} requires permissions to back up your data. Give permissions from the Permissions screen—here's how: \n\n1. Tap Settings\n2. Tap Permissions\n3. Enable",
      { appName: longName },
    );
    showBlockingAlert(required, `${steps} ${names} ${inSentence(noun)}`, ...buttons);
  } else if (types.length === 1) {
    showBlockingAlert(`${names} ${noun} ${label('Denied')}`, `${label('This')} ${plea}`, ...buttons);
  } else showBlockingAlert(required, `${names} ${plea}`, ...buttons);
}

export function showAndroidPermissionRequestAlert(
  types: PermissionType[],
  onAllow: () => void,
  onDismissed: () => void,
): void {
  const { required, subject } = wordsFor(types);
  showBlockingAlert(
    required,
    `${getPermissionsText(types)} ${subject} ${label('required to back up.')}`,
    ...refuseOrAct(button('DENY'), button('ALLOW'), onAllow, onDismissed),
  );
}
