/*
 * Turns the stages of a backup into panels, from checking and available through running and paused
 * to done or failed. The items pick texts and buttons and leave the drawing to InProgressState or
 * CompletedState. Some first ask storage or the SDK for details; until the answer comes, or if it
 * fails, they stand with a general text. Cancelling goes through a question, and the failure texts
 * come from BackupErrorContent.
 */
import { useCallback, useEffect, useState } from 'react';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { useAnswer } from '@/services/helpers/useAnswer';
import { usePersistence } from '@/services/storage/backupConfigPersistence';
import { useFrontEffect } from '@/ui/navigation/useFrontEffect';
import type { FailureReason } from '../backupSlice';
import { getBackupEnabledCategoriesLocalizedDescription } from '../permissions/categories';
import { openSettings } from '../permissions/platformPermissions';
import { formatDate } from '../scheduleTexts';
import { addSizeEventListener } from '../sdkEvents';
import { BackupErrorContent } from './BackupErrorContent';
import { CompletedState } from './CompletedState';
import { CompanionAppAlertFromBackupErrorWidget, useHasCompanionApp } from './companionApp';
import { InProgressState } from './InProgressState';
import { useCancelQuestion } from './useCancelQuestion';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

const backUpNow = button('Back Up Now');
/**
 * Shared by the items where a backup can't be started: the button stays in view, but disabled and
 * with a handler that does nothing.
 */
const nothingToStart = [{ title: backUpNow, onPress: ignore, disabled: true }];

const firstBackupNote = isAndroid
  ? label('Note: This first backup may take a while depending on the amount of data.')
  : label(
      'Note: This first backup may take a while depending on the amount of data. Keep {{appName}} open and visible to avoid backup disruptions.',
      { appName: whiteLabelConfiguration.whiteLabelName },
    );

export function InProgressItem({
  progress,
  onClickCancel,
}: {
  progress?: number;
  onClickCancel: () => void;
}) {
  // The note about a first backup needs an answer of exactly null. Undefined, the value given here
  // to start with, shows no note, so a user with earlier backups doesn't see it flash up.
  const [last] = useAnswer(usePersistence().getLastBackupState, undefined);
  // The button gets this question as its handler, never onClickCancel itself, which runs after a
  // "Yes".
  const ask = useCancelQuestion(
    title('Cancel Backup'),
    label('Are you sure you want to cancel the current backup?'),
    onClickCancel,
  );
  return (
    <InProgressState
      title={title('Backing up...')}
      prepareTitle={label('Preparing to back up...')}
      buttonTitle={button('Cancel Backup')}
      progress={progress}
      onButtonClick={ask}
      noteText={last === null ? firstBackupNote : undefined}
    />
  );
}

export function AvailableItem(props: { shouldShowAutoBackupInfo?: boolean; onClickBackupNow: () => void }) {
  const { shouldShowAutoBackupInfo, onClickBackupNow } = props;
  const persistence = usePersistence();
  // Empty means that no next run is known, and both the title and the description then speak of
  // available content instead of a finished setup.
  const [nextRun, setNextRun] = useState('');
  useFrontEffect(
    useCallback(() => {
      // Without the flag the schedule isn't read at all, so an item that never had it keeps the
      // general text.
      if (!shouldShowAutoBackupInfo) return;
      // An empty text from formatDate leaves the item in its general form. If reading or
      // formatting fails, the text shown so far stays.
      persistence
        .getSchedule()
        .then((schedule) => formatDate(schedule, ''))
        .then(setNextRun, ignore);
    }, [persistence, shouldShowAutoBackupInfo]),
  );
  const prefix = isAndroid
    ? label('Your first backup will run')
    : label('Your first backup reminder will be');
  return (
    <CompletedState
      title={nextRun ? title('Backup setup complete') : title('Content is available for backup')}
      description={
        nextRun ? `${prefix} ${nextRun}` : label('There is content on your device ready to be backed up.')
      }
      buttons={[{ title: backUpNow, onPress: onClickBackupNow }]}
    />
  );
}

/**
 * Builds the sentence from the names of the enabled categories. The pattern finds the last comma,
 * the one with no other after it, and puts "and" in its place: "Photos, Videos, Contacts" becomes
 * "Photos, Videos and Contacts content is backed up." The space that followed the comma is kept,
 * so the replacement needs one in front only. A single name passes unchanged, and without any
 * names the sentence begins with "All".
 */
async function describeBackedUp(): Promise<string> {
  const names = await getBackupEnabledCategoriesLocalizedDescription();
  return (names?.replace(/,(?=[^,]*$)/, ` ${label('and')}`) ?? 'All') + label(' content is backed up.');
}

export function SuccessItem() {
  // Stands until the category names have been read, and for good if that fails.
  const [description, setDescription] = useState(label('All selected content is backed up.'));
  useEffect(() => {
    const describe = () => void describeBackedUp().then(setDescription, ignore);
    // Described once at mounting and again at each size event, as the names may have changed by
    // then. The subscription must be removed on unmount, or the listener would go on working for a
    // view that is gone.
    const subscription = addSizeEventListener(describe);
    describe();
    return () => subscription.remove();
  }, []);
  return (
    <CompletedState
      title={title('All selected content is backed up.')}
      description={description}
      buttons={nothingToStart}
    />
  );
}

interface FailureItemProps {
  error: FailureReason;
  onRetry: () => void;
  onCancelBackup: () => void;
  onBackupSettings: () => void;
  onWhatToBackup: () => void;
}

export function FailureItem(props: FailureItemProps) {
  // Called as a plain function, not drawn as an element, because its result is the set of props
  // for CompletedState. useHasCompanionApp is a hook and so has to run at every drawing, outside
  // any condition.
  const content = BackupErrorContent({
    ...props,
    useCompanionApp: useHasCompanionApp(),
    onSettings: openSettings,
    onOpenCloud: CompanionAppAlertFromBackupErrorWidget,
  });
  return <CompletedState {...content} />;
}

export function PausedItem({ error }: { error: FailureReason }) {
  // Just the texts are taken over: a paused run shows no buttons, so no handlers are passed. The
  // wording for a wait wins where the reason has one; otherwise the normal description of the
  // error is used.
  const { description, pausedDescription } = BackupErrorContent({
    error,
    useCompanionApp: useHasCompanionApp(),
  });
  return <CompletedState title={title('Backup paused')} description={pausedDescription ?? description} />;
}

/**
 * The disabled button holds the place where "Back Up Now" stands once the check has found
 * something.
 */
export const CheckingItem = () => (
  <CompletedState
    title={title('Checking for content to back up')}
    description={label('You will be able to back up once the check is complete.')}
    buttons={nothingToStart}
  />
);

export const NoCategoriesItem = ({ onClickBackupSettings }: { onClickBackupSettings: () => void }) => (
  <CompletedState
    title={title('No categories selected')}
    description={label('Please select categories for backup')}
    buttons={[{ title: button('Backup Settings'), onPress: onClickBackupSettings }]}
  />
);
