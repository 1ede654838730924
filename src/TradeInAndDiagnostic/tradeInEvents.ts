/*
 * Builds the analytics events of the trade-in flow as plain objects; sending them is left to the
 * caller. Optional details are spread in only when they have a value, so an event has no key for
 * what isn't known. Device types and test items are turned into fixed English names, independent
 * of the language on the screen.
 */
import { DeviceType } from '@/config/deviceKinds';
import type { HardwareTestItem } from '@/platform/hardwareTests';
import type { HardwareTestName } from '@/platform/hardwareTests/names';
import type { AnalyticsEvent } from '@/services/analytics/events';
import { HardwareTest, TestType } from './hardwareTests';

type TestItem = Pick<HardwareTestItem, 'type' | 'id'>;

const deviceNames = {
  [DeviceType.Phone]: 'Smartphone',
  [DeviceType.Tablet]: 'Tablet',
  [DeviceType.Watch]: 'Smartwatch',
};

/**
 * An unknown device type gives undefined, which the event builders take as a reason to leave
 * 'Device type' out.
 */
export const analyticValueOfDeviceType = (deviceType?: DeviceType): string | undefined =>
  deviceType && deviceNames[deviceType];

/**
 * The Record type makes the compiler ask for an entry for each test name. The texts can't be
 * derived from the keys: WIRELESS_CHARGING is reported as 'Wireless Charge'.
 */
const testNames: Record<HardwareTestName, string> = {
  BACK_CASE: 'Back Case',
  BATTERY_CHARGE: 'Battery Charge',
  BATTERY_INFO: 'Battery Info',
  BLUETOOTH: 'Bluetooth',
  EARPIECE_AUDIO: 'Earpiece Audio',
  FACE_ID: 'Face Id',
  FRONT_CAMERA: 'Front Camera',
  HEADPHONE: 'Headphone',
  MICROPHONE: 'Microphone',
  MOTION_SENSOR: 'Motion Sensor',
  REAR_CAMERA: 'Rear Camera',
  SPEAKER: 'Speaker',
  SCREEN_CRACK: 'Screen Crack',
  SCREEN_PIXELS: 'Screen Pixels',
  TOUCH_SCREEN: 'Touch Screen',
  VOLUME_BUTTON: 'Volume Button',
  WIFI: 'Wifi',
  WIRELESS_CHARGING: 'Wireless Charge',
};

function analyticValueOfHardwareTests({ type, id }: TestItem): string | undefined {
  // Question ids count from 0, so id 0 is reported as Q1.
  if (type === TestType.QUESTION) return `Q${id + 1}`;
  // Looks the enum up backwards, from the number to its key: the id of REAR_CAMERA gives
  // 'REAR_CAMERA' and then 'Rear Camera'. Other types give undefined.
  const name = type === TestType.HARDWARE ? HardwareTest[id] : undefined;
  return name && testNames[name];
}

export const TradeInFlowStartedEvent = (
  flowName: string,
  deviceType?: string,
  retake?: string,
): AnalyticsEvent => ({
  name: 'Trade-in flow started',
  extras: {
    'Flow name': flowName,
    ...(deviceType && { 'Device type': deviceType }),
    ...(retake && { Retake: retake }),
  },
});

/**
 * An empty list still counts as a value, so a device without failures sends 'Tests failed' as [];
 * only an omitted list drops the key.
 */
export const TradeInFlowStepCompletedEvent = (
  flowName: string,
  stepName: string,
  deviceType?: string,
  passed?: readonly TestItem[],
  failed?: readonly TestItem[],
): AnalyticsEvent => ({
  name: 'Trade-in flow step complete',
  extras: {
    'Flow name': flowName,
    'Step name': stepName,
    ...(deviceType && { 'Device type': deviceType }),
    ...(passed && { 'Tests passed': passed.map(analyticValueOfHardwareTests) }),
    ...(failed && { 'Tests failed': failed.map(analyticValueOfHardwareTests) }),
  },
});

export const TradeInUnavailableEvent = (
  flowName: string,
  reason: string,
  deviceType?: string,
): AnalyticsEvent => ({
  name: 'Trade-in unavailable',
  extras: { 'Flow name': flowName, Reason: reason, ...(deviceType && { 'Device type': deviceType }) },
});

export const TradeInExternalLinkOpenedEvent = (address: string): AnalyticsEvent => ({
  name: 'External link opened',
  extras: { Which: address },
});

/**
 * A second name for the same function, so both report 'External link opened'.
 */
export const ExternalUrlOpenedEvent = TradeInExternalLinkOpenedEvent;
