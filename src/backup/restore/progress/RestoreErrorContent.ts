/*
 * Turns the error code of a restore into the title, description and buttons to show for it. Rows
 * shared with other runs are laid down first, the restore's own go over them, and a code without a
 * row gets a general failure. StateItem asks for this content both when a restore has failed and
 * when it is paused.
 */
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import type { SNCRError } from '@/platform/backupSdk';
import { commonErrors, type ErrorContent, type ErrorRows, row } from '../../status/errorRows';

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * The actions are optional because a paused restore passes its error alone and uses just the
 * texts.
 */
interface Remedies {
  error: SNCRError;
  onSettings?: () => void;
  onRetry?: () => void;
  onCancelRestore?: () => void;
}

export function RestoreErrorContent({ error, ...actions }: Remedies): ErrorContent {
  const pausedDescription = label(
    'No network available. Restore will resume when network connection is established',
  );
  const { settings, retry, rows: common } = commonErrors(actions, pausedDescription);
  // The shared rows are spread first, so a code that has a row in both places takes the one
  // written here.
  const rows: ErrorRows = {
    ...common,
    PERMISSION_NOT_GRANTED: row(
      title('Permission Error'),
      label(
        '{{whiteLabelName}} does not have permission to access the data. Please make sure you have given the necessary permission(s) before you start the restore.',
        { whiteLabelName: whiteLabelConfiguration.whiteLabelName },
      ),
      settings,
      retry,
    ),
    ALREADY_IN_PROGRESS: row(
      title('Restore Error'),
      label('Restore is already running. Try again later.'),
      retry,
    ),
    VALID_NETWORK_NOT_AVAILABLE: {
      ...row(title('Restore Error'), label('No Wi-Fi connection available for restore'), retry),
      pausedDescription,
    },
    TOO_MANY_FAILURES: row(
      title('Network Error'),
      label('Restore failed due to poor network connectivity.'),
      settings,
      retry,
    ),
    BATTERY_BELOW_LIMIT: row(
      title('Battery Error'),
      label('Battery level is too low to run restore.'),
      retry,
    ),
    NO_DATA_CLASS_ENABLED: row(title('Restore Error'), label('No categories enabled for restore.'), retry),
  };
  // Of the rows built here, the fallback alone offers this way out beside the retry.
  const later = {
    title: localize('BUTTON')('Restore Later'),
    onPress: actions.onCancelRestore,
    secondary: true,
  };
  // A start that throws a plain error ends here, as the tests show with "Restore failed!".
  return (
    rows[error] ?? row(title('Restore failed!'), label('Unexpected error. Try again later.'), retry, later)
  );
}
