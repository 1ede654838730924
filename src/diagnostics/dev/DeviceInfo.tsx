import { useEffect, useState } from 'react';
import { deviceInfo } from '@/platform/deviceInfo';
import { getTimeZone } from '@/platform/deviceLocale';
import { simCarrier } from '@/platform/simCarrier';
import { ignore } from '@/services/helpers/ignore';
import { useAnswer } from '@/services/helpers/useAnswer';
import { DevPage, Row } from '@/ui/dev/rows';
import { Callout } from '@/ui/text/typography';
import { getCurrentDiagnosticsPayload } from '../metrics/metricsPayload';

const sequence = [
  'getBuildId',
  'getDeviceName',
  'getFreeDiskStorage',
  'isEmulator',
  'getTotalDiskCapacity',
  'getTotalMemory',
  'getUptimeAsync',
] as const;
const onTheirOwn = ['getManufacturer', 'getPhoneNumber', 'getUniqueId'] as const;
type Question = (typeof sequence | typeof onTheirOwn)[number];

const textOf = (value: string | number | boolean) => (value === -1 ? 'unknown' : String(value));
const getCarrier = () => simCarrier.getCarrierName().catch(() => 'Unable to detect');

function useLateValues() {
  const [values, setValues] = useState<Partial<Record<Question, string>>>({});
  useEffect(() => {
    async function read(questions: readonly Question[]) {
      for (const question of questions) {
        const text = textOf(await deviceInfo[question]());
        setValues((known) => ({ ...known, [question]: text }));
      }
    }
    for (const questions of [sequence, ...onTheirOwn.map((question) => [question])])
      read(questions).catch(ignore);
  }, []);
  return values;
}

export function DeviceInfo() {
  const late = useLateValues();
  const [carrier] = useAnswer(getCarrier, '');
  const [payload] = useAnswer(getCurrentDiagnosticsPayload, {});
  const rows = {
    'getApiLevel:': textOf(deviceInfo.getApiLevel() || -1),
    'getApplicationName:': deviceInfo.getApplicationName(),
    'getBrand:': deviceInfo.getBrand(),
    'getBuildId:': late.getBuildId,
    'getBuildNumber:': deviceInfo.getBuildNumber(),
    'getBundleId:': deviceInfo.getBundleId(),
    'getCarrier:': carrier,
    getDeviceId: deviceInfo.getDeviceId(),
    'getDeviceModel:': deviceInfo.getModel(),
    'getDeviceName:': late.getDeviceName,
    'getFreeDiskStorage:': late.getFreeDiskStorage,
    'getHardware:': deviceInfo.getHardware(),
    'getManufacturer:': late.getManufacturer,
    'getPhoneNumber:': late.getPhoneNumber,
    'getSystemVersion:': deviceInfo.getSystemVersion(),
    'getTimezone:': getTimeZone(),
    'getTotalDiskCapacity:': late.getTotalDiskCapacity,
    'getTotalMemory:': late.getTotalMemory,
    'getUniqueID:': late.getUniqueId,
    'getUptimeAsync:': late.getUptimeAsync,
    'getVersion:': deviceInfo.getVersion(),
    'isEmulator:': late.isEmulator,
  };
  return (
    <DevPage>
      {Object.entries(rows).map(([label, value]) => (
        <Row key={label} label={label}>
          {value}
        </Row>
      ))}
      <Row label="diagnostics payload:" />
      <Callout selectable>{JSON.stringify(payload)}</Callout>
    </DevPage>
  );
}
