/*
 * Describes a backup, a contacts restore and a restore as jobs for a run: what to move, where a
 * batch goes and what makes it wait. Each `prepare` goes through `filesForRun`, which checks the
 * conditions and reads the cloud, and what it throws ends the run. An `obstacle`, by contrast,
 * only pauses it until the condition has passed.
 */
import { smsRole } from '../additionalPermissions/simulatedAccess';
import { keyValueStore } from '../keyValueStore';
import { network } from '../network';
import { isAndroid } from '../operatingSystem';
import { statusOf } from '../permissions/simulatedGrants';
import { facts } from '../phone/facts';
import { readCloud, TransferError, upload } from './simulatedCloud';
import type { Job } from './simulatedRun';
import { bytesOf, content, type Item, missingFrom, ofTypes, sdk, settings } from './simulatedState';
import type { DataType, SNCRError } from './vocabulary';

const lowestBattery = 0.15;

/**
 * On Android a category without an entry of its own needs the media permission: for VIDEO that is
 * READ_MEDIA_IMAGES at API level 33 and WRITE_EXTERNAL_STORAGE at 32.
 */
function permissionFor(type: DataType): string {
  if (!isAndroid) return `ios.permission.${type === 'CONTACT' ? 'CONTACTS' : 'PHOTO_LIBRARY'}`;
  const own: Partial<Record<DataType, string>> = {
    CONTACT: 'READ_CONTACTS',
    CALL_LOG: 'READ_CALL_LOG',
    MESSAGE: 'READ_SMS',
  };
  const media = facts.get().apiLevel >= 33 ? 'READ_MEDIA_IMAGES' : 'WRITE_EXTERNAL_STORAGE';
  return `android.permission.${own[type] ?? media}`;
}

/** The cloud's files, once nothing forbids a run of these categories. */
async function filesForRun(types: DataType[]): Promise<Item[]> {
  const { level, isCharging } = facts.get().battery;
  if (!sdk.isStarted) throw new TransferError('UNEXPECTED_ERROR');
  if (types.length === 0) throw new TransferError('NO_DATA_CLASS_ENABLED');
  // One category without its permission stops the whole run, not just that category.
  if (types.some((type) => statusOf(permissionFor(type)) !== 'granted')) {
    throw new TransferError('PERMISSION_NOT_GRANTED');
  }
  // A level of exactly 0.15 still passes, and a charging phone passes at any level.
  if (level < lowestBattery && !isCharging) throw new TransferError('BATTERY_BELOW_LIMIT');
  return (await readCloud()).files;
}

async function networkObstacle(): Promise<SNCRError | undefined> {
  const { type } = await network.fetch();
  // Has to come before the Wi-Fi test, which 'none' would also fail, giving the wrong code. Mobile
  // data is an obstacle only under "Wi-Fi only".
  if (type === 'none') return 'NO_NETWORK';
  return type !== 'wifi' && settings.get().isWifiOnly ? 'VALID_NETWORK_NOT_AVAILABLE' : undefined;
}

export const backupJob = (types: DataType[], onEnd: Job['onEnd']): Job => ({
  kind: 'BACKUP',
  // Only what the cloud lacks is moved, so a backup with nothing new has no items and completes
  // early.
  prepare: async () => missingFrom(await filesForRun(types), ofTypes(content.get().items, ...types)),
  move: upload,
  async obstacle() {
    // The SDK reads this setting, and the schedule, where the app keeps them.
    const needsCharger = (await keyValueStore.getItem('backup-charging-only')) === 'true';
    const isUnplugged = needsCharger && !facts.get().battery.isCharging;
    // Without a usable network and a required charger, the network is the one reported.
    return (await networkObstacle()) ?? (isUnplugged ? 'CHARGING_DISCONNECTED' : undefined);
  },
  onEnd,
});

/** Reports as a backup does. The cloud's contacts take the place of the phone's, at the end and all at once. */
export function contactsRestoreJob(): Job {
  const arrived: Item[] = [];
  return {
    kind: 'BACKUP',
    prepare: async () => ofTypes(await filesForRun(['CONTACT']), 'CONTACT'),
    // Only collected here, so a run that is stopped halfway leaves the phone's contacts as they
    // were.
    move: (items) => void arrived.push(...items),
    obstacle: networkObstacle,
    onEnd({ state, error }) {
      // An empty cloud must not wipe the phone's contacts either.
      if (state === 'COMPLETE' && !error && arrived.length > 0) {
        const others = content.get().items.filter(({ category }) => category !== 'CONTACT');
        content.change({ items: [...others, ...arrived] });
      }
      const { kept } = settings.get();
      // Happens on every outcome. Spreading `kept` puts back the categories and "Wi-Fi only"; if
      // it is null already, nothing else changes.
      settings.change({ ...kept, kept: null });
    },
  };
}

export const restoreJob = (types: DataType[]): Job => ({
  kind: 'RESTORE',
  async prepare() {
    // Items the phone already has are skipped, so a repeated restore moves only the rest.
    const wanted = missingFrom(content.get().items, ofTypes(await filesForRun(types), ...types));
    if (types.includes('MESSAGE') && !smsRole.isHeld()) {
      throw new TransferError('PERMISSION_NOT_GRANTED');
    }
    // Checked for the whole restore before the first batch, so it does not stop halfway for lack
    // of space.
    if (bytesOf(wanted) > facts.get().storage.freeBytes) throw new TransferError('NO_SPACE_LEFT_ON_DEVICE');
    return wanted;
  },
  move(items) {
    const { storage } = facts.get();
    content.change({ items: [...content.get().items, ...items] });
    if (ofTypes(items, 'MESSAGE').length > 0) content.change({ hasRestoredMessages: true });
    // Each batch takes its bytes from the free space.
    facts.change({ storage: { ...storage, freeBytes: storage.freeBytes - bytesOf(items) } });
  },
  obstacle: networkObstacle,
});
