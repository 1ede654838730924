/*
 * Maps the reason of a failed backup to the title, text and buttons for the user. It starts from
 * the rows of `commonErrors`, adds or replaces those for backups, and falls back to a general row
 * for a reason that has none. The handlers are optional, so a button may be built with an
 * undefined `onPress`, which `CompletedState` takes as a sign not to draw it.
 */
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import type { FailureReason } from '../backupSlice';
import { commonErrors, type ErrorContent, type ErrorRows, row } from './errorRows';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

interface Remedies {
  error: FailureReason;
  useCompanionApp: boolean;
  onBackupSettings?: () => void;
  onWhatToBackup?: () => void;
  /** The phone's settings. */
  onSettings?: () => void;
  onOpenCloud?: () => void;
  onRetry?: () => void;
  onCancelBackup?: () => void;
}

export function BackupErrorContent({ error, useCompanionApp, ...actions }: Remedies): ErrorContent {
  // Used twice: `commonErrors` receives it, and the row for missing Wi-Fi carries it beside its
  // own description.
  const pausedDescription = label(
    'No network available. Backup will resume when network connection is established.',
  );
  const { settings, retry, rows: common } = commonErrors(actions, pausedDescription);
  // The row for no enabled categories copies this button and swaps in `onWhatToBackup`, so the
  // same title leads there to the choice of categories.
  const backupSettings = { title: button('Backup Settings'), onPress: actions.onBackupSettings };
  // Shared by two keys that differ only in case, so both spellings of the reason give the same
  // row.
  const unplugged = row(
    title('Backup stopped'),
    label('Backup stopped because your device was disconnected from its charger during backup.'),
    backupSettings,
    retry,
  );
  // Both texts begin with a space because they are joined straight onto "No cloud space
  // available."
  const wayToSpace = useCompanionApp
    ? label(' Please delete content from the Quenby Cloud app to free space.')
    : label(' Please contact support for help.');

  // The common rows are spread first so that a row below wins when both have the same reason.
  const rows: ErrorRows = {
    ...common,
    PERMISSION_NOT_GRANTED: row(
      title('Permission Error'),
      label(
        '{{whiteLabelName}} does not have permission to access the data. Please make sure you have given the necessary permission(s) before you start the backup.',
        { whiteLabelName: whiteLabelConfiguration.whiteLabelName },
      ),
      settings,
      retry,
    ),
    ALREADY_IN_PROGRESS: row(
      title('Backup Error'),
      label('Backup is already running. Try again later.'),
      retry,
    ),
    NO_SPACE_LEFT_ON_ACCOUNT: row(
      title('Storage Error'),
      label('No cloud space available.') + wayToSpace,
      { title: button('Open Quenby Cloud'), onPress: useCompanionApp ? actions.onOpenCloud : undefined },
      retry,
    ),
    VALID_NETWORK_NOT_AVAILABLE: {
      ...row(title('Backup Error'), label('No Wi-Fi connection available for backup'), backupSettings, retry),
      pausedDescription,
    },
    TOO_MANY_FAILURES: row(
      title('Network Error'),
      label('Backup failed due to poor network connectivity.'),
      settings,
      retry,
    ),
    BATTERY_BELOW_LIMIT: row(title('Battery Error'), label('Battery level is too low to run backup.'), retry),
    NO_DATA_CLASS_ENABLED: row(
      title('Backup Error'),
      label('No categories enabled for backup.'),
      { ...backupSettings, onPress: actions.onWhatToBackup },
      retry,
    ),
    CHARGING_DISCONNECTED: unplugged,
    charging_disconnected: unplugged,
  };
  // Goes into the fallback row alone, as the second choice after a retry.
  const cancel = { title: button('Cancel Backup'), onPress: actions.onCancelBackup, secondary: true };
  return (
    rows[error] ?? row(title('Backup failed!'), label('Unexpected error. Try again later.'), retry, cancel)
  );
}
