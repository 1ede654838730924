import { storageKeys } from '@/config/storageKeys';
import { phone } from '@/platform/phone/phone';
import { storeValue } from '@/services/storage/storedValues';
import {
  deviceDiagnosticsEvents as journal,
  startupDeviceDiagnosticsEvents,
} from './deviceDiagnosticsEvents';
import { EscalationEvent, MetricsUploadEvent } from './diagnosticsEventRecords';

beforeEach(() => phone.reset());

test.each([null, '[{"type":', '{}', '[{"time":1},{"type":"x"}]'])(
  'events that come at once all join the journal %s',
  async (stored) => {
    await storeValue(storageKeys.diagnosticEvents, stored);
    const events = [EscalationEvent({ locale: 'en' }), MetricsUploadEvent()];
    await Promise.all(events.map(journal.collectDeviceEvent));
    expect(await journal.getCollectedDeviceEvents()).toEqual(events);
  },
);

test('the journal of the start-up leaves the stored one alone until it is switched on', async () => {
  await journal.collectDeviceEvent(MetricsUploadEvent());
  await startupDeviceDiagnosticsEvents.removeCollectedDeviceEvents();
  expect(await journal.getCollectedDeviceEvents()).toHaveLength(1);
});
