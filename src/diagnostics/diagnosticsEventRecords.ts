/** Something that happened on the phone and matters to support. */
export interface DeviceDiagnosticsEvent {
  type: string;
  /** In milliseconds since 1970. */
  time: number;
  extras?: Record<string, unknown>;
}

const plain = (type: string) => (): DeviceDiagnosticsEvent => ({ type, time: Date.now() });

const withExtras =
  (type: string) =>
  (extras: Record<string, unknown>): DeviceDiagnosticsEvent => ({ type, time: Date.now(), extras });

/** @offered A type of the journal that this app never writes. */
export const AlertExpiredEvent = plain('AlertExpiredEvent');
export const AlertNotifiedEvent = withExtras('AlertNotifiedEvent');
/** @offered A type of the journal that this app never writes. */
export const AlertTriggeredEvent = plain('AlertTriggeredEvent');
/** @offered A type of the journal that this app never writes. */
export const DiagnosticSnapshotEvent = plain('DiagnosticSnapshotEvent');
export const EscalationEvent = withExtras('EscalationEvent');
export const MetricsUploadEvent = plain('MetricsUploadEvent');
export const MetricsUploadFailedEvent = plain('MetricsUploadFailedEvent');
