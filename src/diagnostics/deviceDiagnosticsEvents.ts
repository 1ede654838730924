import {
  DeviceDiagnosticsAsyncStorageEventsTracker,
  DeviceDiagnosticsEventsWrapper,
  NullDeviceDiagnosticsEventsTracker,
} from './journal/trackers';

export const asyncStorageEventsTracker = new DeviceDiagnosticsAsyncStorageEventsTracker();

/** The journal of what matters to support; it is kept until the next upload of snapshots. */
export const deviceDiagnosticsEvents = new DeviceDiagnosticsEventsWrapper(asyncStorageEventsTracker);

/** Records nothing until the metrics of an iPhone have started. */
export const startupDeviceDiagnosticsEvents = new DeviceDiagnosticsEventsWrapper(
  new NullDeviceDiagnosticsEventsTracker(),
);

export const useDeviceDiagnosticsEventsTracker = () => deviceDiagnosticsEvents;
