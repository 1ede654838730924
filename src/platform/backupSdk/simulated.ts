/*
 * Answers the backup module's methods from the simulated phone's content, its settings and the
 * cloud's last seen copy. Methods that start work hand a job to the one run that can exist at a
 * time, and the outcome comes back through `emit` as events, not through the returned promise.
 * Settings are read when a run starts and some again while it goes on, so the methods that change
 * them may have to wake a waiting run. `controls` plays the part of the user, the clock and the
 * failures.
 */
import { smsRole } from '../additionalPermissions/simulatedAccess';
import { uses24HourClock } from '../deviceLocale';
import { keyValueStore } from '../keyValueStore';
import { isAndroid } from '../operatingSystem';
import { isDrawn } from '../phone/draw';
import { facts, randomId } from '../phone/facts';
import { show } from '../phone/screen';
import { standIn, time } from '../phone/standIn';
import { Whitelabel } from '../whitelabel';
import type { BackupSdkModule } from '.';
import { cloud, lastSeenCloud, readCloud, readRecentMedia, signIn, signOut } from './simulatedCloud';
import { backupJob, contactsRestoreJob, restoreJob } from './simulatedJobs';
import { end, failure, runs, start, wake } from './simulatedRun';
import {
  backupFinished,
  bytesOf,
  content,
  dataTypes,
  defaultSettings,
  emit,
  makeItems,
  missingFrom,
  ofTypes,
  sdk,
  settings,
} from './simulatedState';
import type { DataType, NotificationType, SizeRecord, SNCRError, WidgetType } from './vocabulary';

/**
 * Limits what the size lists, the restore scan and the counts in `controls` report, whatever else
 * the content holds.
 */
const offered: DataType[] = isAndroid ? dataTypes : ['CONTACT', 'PHOTO', 'VIDEO'];

/**
 * Both kinds share `runs.current`. A contacts restore has the kind 'BACKUP', so it counts as a
 * backup here and `stopBackup` ends it.
 */
const runOf = (kind: NotificationType) => (runs.current?.job.kind === kind ? runs.current : undefined);
const cancelled = { state: 'CANCELLED', error: 'USER_CANCELLED' } as const;

/**
 * On the phone but not in the cloud as last seen. No request is made, so the answer is as old as
 * that copy.
 */
const pending = (type: DataType) => missingFrom(cloud.get().files, ofTypes(content.get().items, type));

const sizes = (): SizeRecord[] =>
  offered.map((type) => ({
    type,
    pendingCount: pending(type).length,
    pendingSize: String(bytesOf(pending(type))),
    enabled: settings.get().forBackup.includes(type),
  }));

const tellSizes = () => emit('SizeEvent', sizes());
const tellStorage = () =>
  emit('StorageEvent', { total: cloud.get().limit, used: bytesOf(cloud.get().files) });

/** Android's SDK answers from what it last saw; an iPhone's asks the cloud, and fails without it. */
const cloudNow = isAndroid ? lastSeenCloud : readCloud;

async function tellRecentMedia(): Promise<void> {
  const failed = ({ message }: Error) => ({ thumbnails: [], total: 0, error: message });
  // The answer's own fields win over the empty `error`. A failed request becomes an event with its
  // message, so this never rejects for want of a network.
  emit('RecentMediaEvent', { error: '', ...(await readRecentMedia().catch(failed)) });
}

function switchType(list: 'forBackup' | 'forRestore', type: DataType, isEnabled: boolean): void {
  // Taking the category out first prevents duplicates. Enabling CONTACT in [CONTACT, PHOTO] gives
  // [PHOTO, CONTACT].
  const others = settings.get()[list].filter((other) => other !== type);
  settings.change({ [list]: isEnabled ? [...others, type] : others });
}

function runBackup(isAutomatic: boolean): void {
  // A second backup is dropped silently, while a running restore makes `start` report
  // ALREADY_IN_PROGRESS.
  if (runOf('BACKUP')) return;
  const { forBackup, kept } = settings.get();
  // True only for contacts alone: two categories join to 'CONTACT,PHOTO' and make an ordinary
  // backup, even when `kept` is set.
  if (kept && forBackup.join() === 'CONTACT') {
    start(contactsRestoreJob());
    return;
  }
  // Forgets the request for a contacts restore, or a later backup of contacts alone would be taken
  // for one.
  settings.change({ kept: null });
  start(
    backupJob(forBackup, ({ state, error }) => {
      // A run that lost its charger ends as COMPLETE with an error, and must not count as
      // finished.
      if (state === 'COMPLETE' && !error) backupFinished.emit({ isAutomatic });
      // Told after a failure or a cancellation too, since earlier batches may already be in the
      // cloud.
      tellSizes();
      tellStorage();
      // During `logout` the session is already empty here, and asking would only bring an event
      // with an error.
      if (cloud.get().session) void tellRecentMedia();
    }),
  );
}

const startBackup = () => runBackup(false);

async function askForSmsRole(): Promise<void> {
  const question = {
    title: `Set ${Whitelabel.longName} as your default SMS app?`,
    buttons: [{ text: 'Set as default' }, { text: 'Cancel' }],
    isQuestion: true,
  };
  // With nothing drawn the question is skipped and counts as a yes; otherwise only the first
  // button does.
  const isEligible = !isDrawn || (await show('dialog', question)).button === 0;
  smsRole.set(isEligible);
  emit('RestoreEligibilityEvent', { isEligible });
}

/** The simulated phone has no home-screen widget to draw, and nothing that runs beside the app. */
const needsNothing = () => undefined;

export const BackupSdk: BackupSdkModule = standIn(
  'RNSynchronoss',
  {
    initSDK: () => void Object.assign(sdk, { isStarted: true }),
    deinitSDK() {
      end(runs.current, cancelled);
      sdk.isStarted = false;
    },
    setSynchronossSDKEnable: (isEnabled: boolean) => void Object.assign(sdk, { isEnabled }),
    // The returned promise does not wait for the sign-in. An SDK that is not started fails without
    // asking the cloud.
    authenticate: (token: string) =>
      void time(400).then(async () =>
        emit('AuthEvent', sdk.isStarted ? await signIn(token) : { status: 'failure', error: '100' }),
      ),
    logout() {
      // The order matters. `end` calls the job's `onEnd`, which must find the session gone, and a
      // contacts restore writes the kept settings back there, so the defaults have to come last.
      signOut();
      end(runs.current, cancelled);
      settings.change(defaultSettings());
    },
    completedAppRegistration: needsNothing,
    completedBackUpOnboardingSetup: needsNothing,
    closeApp: needsNothing,

    isDataTypeEnabledForBackup: (type: DataType) => settings.get().forBackup.includes(type),
    isDataTypeEnabledForRestore: (type: DataType) => settings.get().forRestore.includes(type),
    enableDataTypeForBackup(type: DataType, isEnabled: boolean) {
      switchType('forBackup', type, isEnabled);
      tellSizes();
    },
    enableDataTypeForRestore: (type: DataType, isEnabled: boolean) =>
      switchType('forRestore', type, isEnabled),
    // `types` are the categories to return to afterwards, not those to restore. With [PHOTO] given
    // and CONTACT then enabled alone, the next backup restores contacts and leaves [PHOTO]
    // enabled.
    cacheSettingsForContactsRestore: (types: readonly DataType[]) =>
      settings.change({ kept: { forBackup: [...types], isWifiOnly: settings.get().isWifiOnly } }),

    startBackup,
    stopBackup() {
      end(runOf('BACKUP'), { state: 'CANCELLED' });
      // Drops a contacts restore that was asked for but has not begun. A running one has put its
      // settings back in `onEnd` by now.
      settings.change({ kept: null });
    },
    isBackupInProgress: () => runOf('BACKUP') !== undefined,
    // A run held by `controls.holdAt` alone is not paused, as no obstacle is set.
    isBackupPaused: () => runOf('BACKUP')?.pausedBy !== undefined,
    // Tries to read the cloud first, whereas `scan` compares with the copy at hand.
    fullSync: () => lastSeenCloud().then(tellSizes),
    scan: () => time(500).then(tellSizes),
    getContentAvailableForBackup: sizes,

    isBackupOnWifiOnly: () => settings.get().isWifiOnly,
    enableBackupOnWifiOnly(isWifiOnly: boolean) {
      settings.change({ isWifiOnly });
      // A run waiting for Wi-Fi checks again at once, and goes on if mobile data is now allowed.
      wake();
    },
    async scheduleBackUp() {
      const schedule = JSON.parse((await keyValueStore.getItem('backup-schedule')) ?? 'null');
      // Nothing stored and a stored 'Never' both leave null, which disarms `reachSchedule`.
      settings.change({ schedule: schedule?.type === 'Never' ? null : schedule });
    },
    scheduleWeeklyBackupReminder: () => settings.change({ hasWeeklyReminder: true }),
    isBackgroundBackupEnabled: () => settings.get().isInBackground,
    enabledBackgroundBackup: (isInBackground: boolean) => settings.change({ isInBackground }),

    getTotalCloudSize: async () => (await cloudNow()).limit,
    getTotalUsageSize: async () => bytesOf((await cloudNow()).files),
    getFreeSpace: () => facts.get().storage.freeBytes,
    // A sum of 0 is falsy and becomes "-1", one of the two texts that mean nothing is stored.
    getUsageForDataType: async (type: DataType) =>
      String(bytesOf(ofTypes((await cloudNow()).files, type)) || -1),
    getPendingSize: (type: DataType) => String(bytesOf(pending(type))),
    getCloudDataCount: async (type: DataType) => ofTypes((await cloudNow()).files, type).length,
    fetchStorage: () => lastSeenCloud().then(tellStorage),
    fetchRecentMedia: tellRecentMedia,

    startRestore: () => start(restoreJob(settings.get().forRestore)),
    stopRestore: () => end(runOf('RESTORE'), cancelled),
    async startRestoreScan() {
      // The arguments are the other way round than in `pending`: what the cloud has and the phone
      // lacks. With ten photos in the cloud, seven of them on the phone, `pendingCount` is 3.
      const wanted = missingFrom(content.get().items, (await lastSeenCloud()).files);
      const recordOf = (dataType: DataType) => ({
        dataType,
        pendingCount: ofTypes(wanted, dataType).length,
        pendingSize: String(bytesOf(ofTypes(wanted, dataType))),
      });
      emit('RestoreContentEvent', { content: offered.map(recordOf) });
    },
    isRestoreInProgress: () => runOf('RESTORE') !== undefined,
    // Without a network the last seen files decide; signed out there are none.
    isRestoreAvailable: async () => (await lastSeenCloud()).files.length > 0,
    // False both when no restore runs and when one runs unhindered.
    isRestorePaused: () => runOf('RESTORE')?.pausedBy ?? (false as const),

    isDefaultSMSApplication: smsRole.isHeld,
    shouldWarnGoogleMessagesAppError: () => content.get().hasRestoredMessages,
    setDefaultSMSApplication: () => void askForSmsRole(),
    restoreDefaultSMSApplication: () => smsRole.set(false),

    isDevice24HoursFormat: uses24HourClock,
    saveNextBackUpDate: (nextBackupText: string) => settings.change({ nextBackupText }),
    saveLastBackUpDate: (lastBackupText: string) => settings.change({ lastBackupText }),
  },
  20,
);

const counted = (items: { category: DataType }[]) =>
  Object.fromEntries(offered.map((type) => [type, items.filter(({ category }) => category === type).length]));

export const controls = {
  state: () => ({ ...sdk, ...settings.get(), isSignedIn: cloud.get().session !== '' }),
  /** How many of each category are on the phone, and in the account's cloud. */
  onPhone: () => counted(content.get().items),
  // Reads the cloud itself, so it rejects when signed out or offline.
  inCloud: async () => counted((await readCloud()).files),
  /** The user takes pictures: `phone.backupSdk.add('PHOTO', 3)`; `bytes` is the size of each. */
  add(type: DataType, count: number, bytes?: number): void {
    // The random part of the ids keeps these items apart from earlier ones; `missingFrom` takes
    // items with equal ids for the same item.
    content.change({
      items: [...content.get().items, ...makeItems(type, count, randomId().slice(0, 8), bytes)],
    });
    tellSizes();
  },
  /** Ends the running backup or restore with this error, or else the next one. */
  failRun(error: SNCRError): void {
    // Hits whichever kind is running. Without a run the error is stored, and the next run to start
    // uses it up.
    if (runs.current) end(runs.current, failure(error));
    else runs.nextFailure = error;
  },
  /** Runs get no further than this share, until it is called without one. */
  holdAt(progress?: number): void {
    // `holdAt(0.5)` lets step 60 of 120 report 0.5 and stops the run at step 61. The wake makes a
    // held run compare again.
    runs.holdAt = progress;
    wake();
  },
  /** The time of the armed schedule comes (Android). */
  reachSchedule(): void {
    // Does nothing while no schedule is armed. The flag travels with `backupFinished` if the
    // backup succeeds.
    if (settings.get().schedule) runBackup(true);
  },
  /** As the user does in the phone's settings. */
  setDefaultSmsApp: smsRole.set,
  tapWidget: (widgetType: WidgetType) => emit('BackupWidgetDeeplinkEvent', { widgetType }),
  /** Any event, as it is given: `phone.backupSdk.emit('AuthEvent', { status: 'failure', error: '200' })` */
  emit,
};
