/*
 * Tells the user why no picture could be picked. A refused camera brings up a dialog with a way to
 * the system settings; any other error gets a general failure toast.
 */
import { longName } from '@/config/nativeTenantValues';
import { localize } from '@/localization/localize';
import { permissions } from '@/platform/permissions';
import { systemAlert } from '@/platform/systemAlert';
import { ignore } from '@/services/helpers/ignore';
import { showInventoryToast } from '../ui/showInventoryToast';

/** The system no longer asks: only its settings can give the camera back. */
export class CameraRefused extends Error {}

export function showPickFailure(error: unknown): void {
  if (!(error instanceof CameraRefused)) {
    showInventoryToast(localize('LABEL')('Something went wrong, please try again'), 'failure_toast');
    return;
  }
  systemAlert.alert(
    localize('TITLE')('{{appName}} requires an additional permission', { appName: longName }),
    localize('TITLE')('Camera'),
    [
      { text: localize('BUTTON')('Cancel'), style: 'cancel' },
      {
        text: localize('BUTTON')('Open Settings'),
        // The press handler returns at once, and the catch keeps a rejected `openSettings` from
        // becoming an unhandled rejection.
        onPress: () => void permissions.openSettings().catch(ignore),
      },
    ],
  );
}
