/*
 * Leads the user through Android's location permissions: first the precise location, then the one
 * for the background. The main function at the end picks the step from what is already granted and
 * from a stored flag that the background was asked for. Where a request can't help, an alert
 * offers the way to the settings instead. Most outcomes are reported to analytics on the way.
 */
import { storageKeys } from '@/config/storageKeys';
import { startApplicationSettingsDetailedInfoActivity } from '@/platform/androidSettings';
import { PERMISSIONS, permissions, RESULTS } from '@/platform/permissions';
import { AvastWifiSecuritySdk } from '@/platform/wifiSecurity';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import {
  BGLocationPermissionNavigationEvent,
  LocationPermissionCanceledEvent,
  LocationPermissionDeniedEvent,
  LocationPermissionGrantedEvent,
  SettingsNavigationEventForLocationPermission,
} from '@/services/permissions/permissionEvents';
import { getFlag } from '@/services/storage/storedJson';
import { storeValue } from '@/services/storage/storedValues';
import { showBlockingAlert } from '@/ui/alerts/showBlockingAlert';
import * as texts from './locationTexts';

const { ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION } = PERMISSIONS.ANDROID;
const from = 'Wi-Fi Security location permission screen';

export const hasLocation = async () => (await permissions.check(ACCESS_FINE_LOCATION)) === RESULTS.GRANTED;

/**
 * Being async, it turns an error thrown by the call itself into a rejection, which the callers'
 * catch and Promise.all can handle.
 */
const requestBackgroundLocation = async () => AvastWifiSecuritySdk.requestBackgroundLocationPermission();

/**
 * Only the second button does something; closing the alert changes no permission and leaves the
 * step to a later press.
 */
const offer = (message: string, text: string, onPress: () => void) =>
  showBlockingAlert(
    texts.permissionRequiredString,
    message,
    { text: texts.closeString, style: 'cancel' },
    { text, style: 'cancel', onPress },
  );

function openAppSettings(): void {
  analytics.trackEvent(SettingsNavigationEventForLocationPermission());
  startApplicationSettingsDetailedInfoActivity();
}

const showPermissionRequired = () =>
  offer(texts.permissionRequiredDescription, texts.settingsString, openAppSettings);

const showBGLocationPermissionAlert = () =>
  offer(texts.bgLocationPermissionAlertDescription, texts.primaryButtonText, () => {
    requestBackgroundLocation().catch(ignore);
    analytics.trackEvent(BGLocationPermissionNavigationEvent());
  });

/** Says whether the user has granted it. */
export async function requestLocationPermissions(): Promise<boolean> {
  // Android 12 ignores a request for the precise location alone.
  const results = await permissions.requestMultiple([ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION]);
  // Only the precise location decides. If the user grants just the approximate one, this counts as
  // not granted.
  const result = results[ACCESS_FINE_LOCATION];
  const isGranted = result === RESULTS.GRANTED;
  // Any outcome other than granted, denied or blocked is reported as canceled.
  const isRefused = result === RESULTS.DENIED || result === RESULTS.BLOCKED;
  // Android shows no more dialogs for a blocked permission, so the settings are offered. A plain
  // denial brings no alert, as it can be asked again.
  if (result === RESULTS.BLOCKED) showPermissionRequired();
  if (isGranted) analytics.trackEvent(LocationPermissionGrantedEvent(from));
  else
    analytics.trackEvent((isRefused ? LocationPermissionDeniedEvent : LocationPermissionCanceledEvent)(from));
  return isGranted;
}

/** Android gives the location "all the time" only as a second step, and asks for it only once. */
export async function handleLocationPermissionForAndroid12AndHigher(): Promise<void> {
  // A flag that can't be read counts as not set: one request too many does less harm than none.
  const wasRequested = await getFlag(storageKeys.backgroundLocationRequested).catch(() => false);
  if (!(await hasLocation())) {
    // The background location is explained in an alert first, rather than requested right on top
    // of the dialog just answered.
    if (await requestLocationPermissions()) showBGLocationPermissionAlert();
  } else if (wasRequested) {
    showPermissionRequired();
  } else {
    // Both start together, so the flag is stored whatever the user answers. With the flag set, the
    // next press leads to the settings alert. If either fails, the whole call rejects.
    await Promise.all([
      requestBackgroundLocation(),
      storeValue(storageKeys.backgroundLocationRequested, 'true'),
    ]);
  }
}
