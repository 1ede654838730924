/*
 * Keeps one local notice in step with two facts: whether a transfer runs, and whether the app is
 * in the background. SDK reports and app state changes both end in the same update, which works
 * out the notice that is wanted and posts or withdraws it if that differs from the one shown. The
 * hook starts this on iOS and, on unmounting, stops listening and withdraws the notice.
 */
import { useEffect } from 'react';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { appState } from '@/platform/appState';
import { type TransferEvent, TransferState } from '@/platform/backupSdk';
import { RNLocalNotifications } from '@/platform/localNotices';
import { isIOS } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import {
  InProgressBackupNotificationSentEvent,
  InProgressRestoreNotificationSentEvent,
} from '../backupEvents';
import { isRestoringContacts } from '../restore/contacts/contactsRun';
import { addBackupListener, addRestoreListener } from '../sdkEvents';
import { BackupNotificationType, RestoreNotificationAction } from '../settings/schedule';

/**
 * Both kinds share this identifier, so a withdrawal needn't know which one was posted.
 */
const identifier = 'BackupOrRestoreInprogressIdentifier';
const label = localize('LABEL');

const kinds = {
  backup: { activity: label('backing up'), action: '', SentEvent: InProgressBackupNotificationSentEvent },
  restore: {
    activity: label('restoring'),
    action: RestoreNotificationAction,
    SentEvent: InProgressRestoreNotificationSentEvent,
  },
};

type Kind = keyof typeof kinds;

function post(group: Kind): void {
  const { activity, action, SentEvent } = kinds[group];
  const body = label('Keep {{appName}} open to continue {{backupOrRestore}} your memories', {
    appName: whiteLabelConfiguration.whiteLabelName,
    backupOrRestore: activity,
  });
  // The payload goes along with the notice, and its group and action tell a restore from a backup.
  const data = { type: BackupNotificationType, group, action };
  RNLocalNotifications.sendLocalNotification(identifier, '', body, { notification: { data } });
  analytics.trackEvent(SentEvent());
}

const withdraw = () => RNLocalNotifications.cancelLocalNotification(identifier);

/** The SDK is heard directly: the slice stands still once the backup home is closed, while the run goes on. */
function followTransfers(): () => void {
  // One flag for each kind, so the end of one transfer doesn't hide the other.
  const isRunning = { backup: false, restore: false };
  let shown: Kind | undefined;

  function update(): void {
    // Backup comes first in the list and wins if both flags are set.
    const running = (['backup', 'restore'] as const).find((kind) => isRunning[kind]);
    // A contacts restore reaches the app as backup events, so its kind is corrected here, while
    // something runs.
    const kind = running && isRestoringContacts() ? 'restore' : running;
    const wanted = appState.current() === 'background' ? kind : undefined;
    // Progress reports come repeatedly; without this check each would post the notice and track
    // another event.
    if (wanted === shown) return;
    shown = wanted;
    if (wanted) post(wanted);
    else withdraw();
  }

  const follow =
    (kind: Kind) =>
    ({ state }: TransferEvent) => {
      // This state leaves the flag as it was, so a running transfer still counts as running.
      if (state === TransferState.CHARGING_DISCONNECTED) return;
      // Any other state clears the flag: COMPLETE in the background makes the wanted kind
      // undefined, and the notice goes.
      isRunning[kind] = state === TransferState.IN_PROGRESS || state === TransferState.UPDATING;
      update();
    };

  // An app that was ended in the background has left its notice behind.
  withdraw();
  const subscriptions = [
    addBackupListener(follow('backup')),
    addRestoreListener(follow('restore')),
    appState.addListener(update),
  ];
  // The listeners go first, so no late report can post a notice after the withdrawal.
  return () => {
    for (const subscription of subscriptions) subscription.remove();
    withdraw();
  };
}

/** An iPhone stops a transfer soon after the app leaves the front, so a notice calls the user back. */
export function useAppInBackgroundNotifier(): void {
  useEffect(() => (isIOS ? followTransfers() : undefined), []);
}
