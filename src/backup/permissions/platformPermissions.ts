/*
 * Picks the Android or the iPhone layer for checking, requesting and opening the settings, so that
 * callers deal in permission types and states alone. A layer's rejected promise becomes Denied,
 * and a single request goes through the one for many.
 */
import { startApplicationSettingsDetailedInfoActivity } from '@/platform/androidSettings';
import { isAndroid } from '@/platform/operatingSystem';
import { checkAndroidPermission, requestAndroidPermissions } from './androidLayer';
import { checkIOSPermission, openDeviceAppSetting, requestIOSPermissions } from './iosLayer';
import type { PermissionState, PermissionType } from './permissionTypes';

export interface PermissionOutcome {
  type: PermissionType;
  state: PermissionState;
}

/** A check that fails counts as a refusal. */
export const checkPermission = (type: PermissionType): Promise<PermissionState> =>
  (isAndroid ? checkAndroidPermission : checkIOSPermission)(type).catch(() => 'Denied' as const);

/** So does a request. */
export function requestPermissions(wanted: PermissionType[]): Promise<PermissionOutcome[]> {
  // PHOTO and VIDEO share one type, so duplicates can come in; each type is asked for, and
  // answered after a failure, once.
  const types = [...new Set(wanted)];
  return (isAndroid ? requestAndroidPermissions : requestIOSPermissions)(types).catch(() =>
    types.map((type) => ({ type, state: 'Denied' as const })),
  );
}

/**
 * Denied also stands in for an empty list of outcomes.
 */
export const requestPermission = async (type: PermissionType): Promise<PermissionState> =>
  (await requestPermissions([type]))[0]?.state ?? 'Denied';

/** The app's page in the phone's settings. */
export const openSettings = (): void =>
  isAndroid ? startApplicationSettingsDetailedInfoActivity() : openDeviceAppSetting();
