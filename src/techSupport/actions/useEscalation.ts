import { useDeviceDiagnosticsEventsTracker } from '@/diagnostics/deviceDiagnosticsEvents';
import { EscalationEvent } from '@/diagnostics/diagnosticsEventRecords';
import { localization } from '@/localization/deviceLocalization';
import { ignore } from '@/services/helpers/ignore';

const checkIn = async () => (await import('@/diagnostics/checkin')).processCheckinCommand();

/** Gives the analyst a fresh picture of the phone. Nothing waits for it. */
export function useEscalation(): () => void {
  const tracker = useDeviceDiagnosticsEventsTracker();
  return () => {
    tracker.collectDeviceEvent(EscalationEvent({ locale: localization.languageCode })).catch(ignore);
    checkIn().catch(ignore);
  };
}
