/*
 * Plays the settings of a phone that is managed from afar. Setting commands and metric tasks
 * aren't carried out but kept in the remembered `remote` state, apart from a launched screen,
 * which opens the settings page. The two maps decide both which names are shown and which commands
 * are accepted. Off Android the name lookups throw, while commands are answered with false and
 * change nothing.
 */
import { isAndroid } from '../operatingSystem';
import { openSettingsPage } from '../phone/otherApps';
import { remember } from '../phone/remember';
import type { ConnectedTaskData, SettingCommand } from '.';

const settingNames = new Map([
  ['wifi', 'Wi-Fi'],
  ['bluetooth', 'Bluetooth'],
  ['auto_rotate', 'Auto-rotate'],
  ['screen_brightness', 'Screen brightness'],
  ['ringer_volume', 'Ringer volume'],
]);
const screenNames = new Map([
  ['wifi', 'Wi-Fi'],
  ['battery', 'Battery'],
  ['display', 'Display'],
  ['storage', 'Storage'],
]);

export const remote = remember('remoteSettings', () => ({
  settings: {} as Record<string, unknown>,
  /** The metric tasks by name; one without a period has run once. */
  tasks: {} as Record<string, { path: string; periodSeconds?: number }>,
}));

/**
 * A key that the map lacks comes back as its own text, so "nfc" gives "nfc".
 */
function nameIn(names: Map<string, string>, key: unknown): string {
  if (!isAndroid) throw new Error('An iPhone lets no app change its settings');
  return names.get(String(key)) ?? String(key);
}

function apply({ extras: { key = '', raw_value } }: SettingCommand): boolean {
  // The value is only checked against the known screens, not passed on. An unknown screen falls
  // through to the last branch and answers false.
  if (key === 'launch_screen' && screenNames.has(String(raw_value))) openSettingsPage();
  else if (settingNames.has(key)) remote.change({ settings: { ...remote.get().settings, [key]: raw_value } });
  else return false;
  return true;
}

/**
 * A task of the same name is replaced whole, so triggering a scheduled one drops its period.
 */
function keepTask(name: string, { request_path: path }: ConnectedTaskData, periodSeconds?: number): void {
  remote.change({ tasks: { ...remote.get().tasks, [name]: { path, periodSeconds } } });
}

export const remoteSupport = {
  getSettingName: (key: string) => nameIn(settingNames, key),
  getSettingScreenName: (rawValue: unknown) => nameIn(screenNames, rawValue),
  // `map` finishes before `every` looks, so a refused command doesn't hold up those behind it: of
  // wifi, an unknown key and bluetooth, two are stored and the answer is false.
  processCommands: (commands: readonly SettingCommand[]) => isAndroid && commands.map(apply).every(Boolean),
  triggerConnectedTask: (name: string, data: ConnectedTaskData) => keepTask(name, data),
  scheduleConnectedTask: (name: string, periodSeconds: number, data: ConnectedTaskData) =>
    keepTask(name, data, periodSeconds),
};
