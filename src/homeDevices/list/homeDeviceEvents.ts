/*
 * Makes the analytics events around finding, adding, renaming and deleting home devices. Events
 * without details are ready-made values, while the others are functions that put their arguments
 * under the property names used in reports.
 */
import { plainEvent } from '@/services/analytics/eventMakers';
import type { AnalyticsEvent } from '@/services/analytics/events';

/**
 * Shared by the rename, delete and add events, so that a device is described under the same two
 * keys in each.
 */
const names = (model: string, name: string) => ({ 'Smart device model': model, 'User device name': name });

/**
 * Takes the event's name first and gives back the function that callers use with the details of a
 * device.
 */
const aboutDevice =
  (event: string) =>
  (From: string, model: string, name: string): AnalyticsEvent => ({
    name: event,
    extras: { From, ...names(model, name) },
  });

export const ScanHomeNetworkTapped = plainEvent('Scan home network tapped');
export const DoNotScanHomeNetworkTapped = plainEvent('Do not scan home network tapped');
/** @offered Sent once there is a scanner. */
export const WiFiScanStarted = plainEvent('Wi-Fi scan started');

/** @offered Sent once there is a scanner. */
export const WiFiScanComplete = (identified: string, other: string, Data: string): AnalyticsEvent => ({
  name: 'Wi-Fi scan complete',
  extras: { 'Identified devices': identified, 'Other devices': other, Data },
});

export const DeviceRenamedEvent = aboutDevice('Device renamed');
export const DeviceDeleted = aboutDevice('Device deleted');

/**
 * Without `devices` the key is left out altogether instead of being sent as undefined: a manual
 * add of one device sends just `{ Source: 'Manual', Count: 1 }`.
 */
export const AddDeviceTapped = (
  Source: string,
  Count: number,
  devices?: readonly { model: string; name: string }[],
): AnalyticsEvent => ({
  name: 'Add device tapped',
  extras: {
    Source,
    Count,
    ...(devices && { Devices: devices.map(({ model, name }) => names(model, name)) }),
  },
});

export const DeviceFABItemTapped = (Which: string): AnalyticsEvent => ({
  name: 'Device FAB item tapped',
  extras: { Which },
});

export const DeviceSearchPerformed = (query: string, found: boolean): AnalyticsEvent => ({
  name: 'Device search performed',
  extras: { 'Search query': query, 'Results found': found },
});
