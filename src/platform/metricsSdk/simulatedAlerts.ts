/*
 * Works out which device alerts hold now and tells the app when they change. An alert either
 * follows from the phone's facts, for the codes in `watched`, or was put into `raised` from
 * outside; `currentAlerts` joins the two. `refreshAlerts` and `raiseAlerts` send the joined list
 * as a device event under the name given to `registerForAlertChangeUpdates`, and `told` remembers
 * the codes sent last. Without that name nothing is sent and `told` stays as it is.
 */
import { DeviceEventEmitter } from 'react-native';
import { usageAccess } from '../additionalPermissions/simulatedAccess';
import { isAndroid } from '../operatingSystem';
import { facts } from '../phone/facts';
import { remember } from '../phone/remember';
import { untilRestart } from '../phone/reset';
import type { DeviceAlert } from '.';
import { alertCodes } from './alertCodes';

const alerts = remember('deviceAlerts', () => ({
  /** The codes for which the SDK looks by itself. */
  watched: [] as string[],
  raised: [] as DeviceAlert[],
  /** As the app last heard them. */
  told: [] as string[],
}));

const updates = untilRestart((): { eventName?: string } => ({}));

export function registerForAlertChangeUpdates(eventName: string): void {
  updates.eventName = eventName;
}

const fullFromShare = 0.9;

function ownFindings(): DeviceAlert[] {
  const isWatched = (code: string) => alerts.get().watched.includes(code);
  const { totalBytes, freeBytes } = facts.get().storage;
  const used = totalBytes - freeBytes;
  const found: DeviceAlert[] = [];
  const watchesApps = [alertCodes.AppBatteryConsumptionAlertCode, alertCodes.AppDataUsageAlertCode].some(
    isWatched,
  );
  // Watching either app alert calls for usage access, so its lack is reported once under a code of
  // its own, even if that code isn't watched.
  if (isAndroid && watchesApps && !usageAccess.isHeld()) {
    found.push({ code: alertCodes.UsageAccessPermissionAlertCode, data: {} });
  }
  // The limit itself counts as full: of 100 bytes with 10 free, 90 are used, and 90 >= 0.9 * 100.
  if (isWatched(alertCodes.LowStorageAlertCode) && used >= fullFromShare * totalBytes) {
    found.push({
      code: alertCodes.LowStorageAlertCode,
      data: { storage_used: used, storage_total: totalBytes },
    });
  }
  return found;
}

export function currentAlerts(): DeviceAlert[] {
  const { raised } = alerts.get();
  // A raised alert takes precedence over a finding with the same code, so the app gets the data it
  // was raised with.
  return [...ownFindings().filter(({ code }) => !raised.some((alert) => alert.code === code)), ...raised];
}

/** What is found before the app listens waits for its first refresh. */
function tell(): void {
  if (!updates.eventName) return;
  const current = currentAlerts();
  alerts.change({ told: current.map(({ code }) => code) });
  DeviceEventEmitter.emit(updates.eventName, current);
}

/** What the user has heard of isn't told again at every start. */
export function refreshAlerts(): void {
  // Compares the codes in their order, not the data: a storage alert whose numbers alone have
  // moved isn't sent again.
  if (
    currentAlerts()
      .map(({ code }) => code)
      .join() !== alerts.get().told.join()
  )
    tell();
}

/** These take the place of what was raised before. */
export function raiseAlerts(raised: DeviceAlert[]): void {
  alerts.change({ raised });
  tell();
}

const raisedBut = (code: string) => alerts.get().raised.filter((alert) => alert.code !== code);

/**
 * Keeps the other raised alerts, unlike `raiseAlerts`; an earlier one with the same code is
 * replaced, and the new one comes last.
 */
export const raiseAlert = (alert: DeviceAlert) => raiseAlerts([...raisedBut(alert.code), alert]);

export const watch = (codes: readonly string[]) => alerts.change({ watched: [...codes] });

/**
 * The set keeps a code that is already watched from being listed twice.
 */
export const enableAlert = (code: string) => watch([...new Set([...alerts.get().watched, code])]);

/**
 * The raised alert has to go too, since `currentAlerts` shows raised ones whether or not their
 * code is watched.
 */
export function disableAlert(code: string): void {
  alerts.change({ watched: alerts.get().watched.filter((other) => other !== code), raised: raisedBut(code) });
}
