import { facts } from '../phone/facts';
import { remember } from '../phone/remember';
import { untilRestart } from '../phone/reset';
import { signal } from '../phone/signal';
import type { AddBackupSdkListener } from '.';
import type { BackupSdkEvents, DataType } from './vocabulary';

export interface Item {
  id: string;
  category: DataType;
  bytes: number;
}

/** How many a new phone has, and how large one is on average. */
const usual: Record<DataType, [count: number, bytes: number]> = {
  CONTACT: [58, 900],
  MESSAGE: [85, 400],
  CALL_LOG: [40, 120],
  DOCUMENT: [7, 650_000],
  MUSIC: [12, 5_200_000],
  VIDEO: [4, 74_000_000],
  PHOTO: [36, 3_100_000],
};

export const dataTypes = Object.keys(usual) as DataType[];

export const makeItems = (category: DataType, count: number, source: string, bytes?: number): Item[] =>
  Array.from({ length: count }, (_, index) => ({
    id: `${source}-${category}-${index}`,
    category,
    bytes: bytes ?? Math.round(usual[category][1] * (0.7 + ((index * 3) % 7) / 10)),
  }));

/** What is on the phone. No two phones have the same, so a new one has something to restore. */
export const content = remember('backup content', () => ({
  items: dataTypes.flatMap((type) => makeItems(type, usual[type][0], facts.get().uniqueId.slice(0, 8))),
  hasRestoredMessages: false,
}));

export const defaultSettings = () => ({
  forBackup: [] as DataType[],
  forRestore: [] as DataType[],
  isWifiOnly: true,
  isInBackground: false,
  /** As the app stored it when it armed the automatic backup. */
  schedule: null as { type: string } | null,
  hasWeeklyReminder: false,
  /** The user's own settings, while a contacts restore changes them. */
  kept: null as { forBackup: DataType[]; isWifiOnly: boolean } | null,
  /** What the home-screen widget shows. */
  lastBackupText: '',
  nextBackupText: '',
});

export const settings = remember('backup settings', defaultSettings);

export const sdk = untilRestart(() => ({ isStarted: false, isEnabled: false }));

export const bytesOf = (items: Item[]): number => items.reduce((sum, item) => sum + item.bytes, 0);

export const ofTypes = (items: Item[], ...types: DataType[]): Item[] =>
  items.filter(({ category }) => types.includes(category));

export function missingFrom(target: Item[], source: Item[]): Item[] {
  const there = new Set(target.map(({ id }) => id));
  return source.filter(({ id }) => !there.has(id));
}

const events = signal<{ name: keyof BackupSdkEvents; payload: unknown }>();

export const emit = <Name extends keyof BackupSdkEvents>(name: Name, payload: BackupSdkEvents[Name]): void =>
  events.emit({ name, payload });

export const addBackupSdkListener: AddBackupSdkListener = (name, listener) => ({
  remove: events.listen((event) => event.name === name && listener(event.payload as never)),
});

/** A backup has run to its end. */
export const backupFinished = signal<{ isAutomatic: boolean }>();
