import { localize } from '@/localization/localize';
import { startDefaultSMSAppSettings } from '@/platform/androidSettings';
import { BackupSdk } from '@/platform/backupSdk';
import { deviceInfo } from '@/platform/deviceInfo';
import { isAndroid } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { showBlockingAlert } from '@/ui/alerts/showBlockingAlert';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

/** From Android 10 on, an app can't pass the role on by itself. */
const mustUserHandBack = () => deviceInfo.getApiLevel() >= 29;

/** Only Android's default SMS app may write messages. */
export async function needsSmsRole(): Promise<boolean> {
  if (!isAndroid) return false;
  const [hasMessages, hasRole] = await Promise.all([
    BackupSdk.isDataTypeEnabledForRestore('MESSAGE'),
    BackupSdk.isDefaultSMSApplication(),
  ]);
  return hasMessages && !hasRole;
}

/** The outcome comes as the SDK's eligibility event. */
export const askForSmsRole = (): void =>
  showBlockingAlert(
    label('SMS/MMS Restore'),
    mustUserHandBack()
      ? label(
          'To restore messages you need to set this app as your default Messaging app.\n\nOnce restoring is complete, follow the instructions to set your default Messaging app back.\n\nPress Proceed to continue.',
        )
      : label(
          'To restore messages you need to set this app as your default Messaging app.\n\nOnce restoring is complete, the default Messaging app will be set back to Messages app.\n\nPress Proceed to continue.',
        ),
    { text: button('Cancel'), style: 'cancel' },
    { text: button('Proceed'), onPress: () => void BackupSdk.setDefaultSMSApplication().catch(ignore) },
  );

const handBack = () => void BackupSdk.restoreDefaultSMSApplication().catch(ignore);

const alertSmsRole = (openGuide: () => void) =>
  showBlockingAlert(
    title('Your Restore Process Is Almost Complete!'),
    `${label(
      'Complete the following steps to complete your restore process by selecting your default SMS app.',
    )}\n\n${label('Settings > SMS App')}`,
    { text: button('Cancel'), style: 'cancel' },
    {
      text: button('Settings'),
      onPress() {
        openGuide();
        startDefaultSMSAppSettings();
      },
    },
  );

/**
 * After a restore of messages the user's own SMS app must get its role back. The guide waits beneath the phone's settings;
 * a user who has signed out can't open it any more.
 */
export async function restoreDefaultSMSAppIfNecessary(openGuide: () => void = ignore): Promise<void> {
  const [mustClearStorage, isBackingUp, isRestoring, hasRole] = await Promise.all([
    BackupSdk.shouldWarnGoogleMessagesAppError(),
    BackupSdk.isBackupInProgress(),
    BackupSdk.isRestoreInProgress(),
    BackupSdk.isDefaultSMSApplication(),
  ]);
  if (isBackingUp || isRestoring || !hasRole) return;
  if (mustUserHandBack()) alertSmsRole(openGuide);
  else if (mustClearStorage) {
    showBlockingAlert(
      title('SMS Restore'),
      label(
        'To complete your SMS restore, follow the steps below. \n\n1. Open Settings \n2. Tap Apps \n3. Tap Messages \n4. Tap Storage \n5. Tap Clear storage \n6. Tap OK',
      ),
      { text: button('Okay'), onPress: handBack },
    );
  } else handBack();
}
