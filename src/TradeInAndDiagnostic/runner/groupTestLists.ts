/*
 * Decides which hardware tests a diagnostic group runs on this phone. The group's name picks a
 * function from a table, and that function builds its list when called, as some lists depend on
 * the platform or the sensor.
 */
import { isIOS } from '@/platform/operatingSystem';
import { BiometricType, biometricAvailable } from '../bridge/biometrics';
import { HardwareTest } from '../hardwareTests';
import type { DiagnosticGroup } from './testRun';

const audioTests = () => [
  HardwareTest.HEADPHONE,
  HardwareTest.SPEAKER,
  HardwareTest.MICROPHONE,
  HardwareTest.EARPIECE_AUDIO,
];

const batteryTests = () =>
  isIOS
    ? [HardwareTest.BATTERY_CHARGE]
    : [HardwareTest.BATTERY_CHARGE, HardwareTest.BATTERY_INFO, HardwareTest.WIRELESS_CHARGING];

async function cameraTests(): Promise<HardwareTest[]> {
  // The sensor is asked for on iOS alone. With BiometricType.FACE the list has three tests, with
  // another sensor or on Android two.
  const hasFaceId = isIOS && (await biometricAvailable()) === BiometricType.FACE;
  return [HardwareTest.FRONT_CAMERA, HardwareTest.REAR_CAMERA, ...(hasFaceId ? [HardwareTest.FACE_ID] : [])];
}

const connectivityTests = () => [HardwareTest.BLUETOOTH, HardwareTest.WIFI];

const displayTests = () => [HardwareTest.SCREEN_PIXELS, HardwareTest.TOUCH_SCREEN];

/**
 * The camera's function returns a promise and the others plain lists; testsOfGroup is async, so
 * its callers await both alike.
 */
const lists = {
  Audio: audioTests,
  Battery: batteryTests,
  Camera: cameraTests,
  Connectivity: connectivityTests,
  Display: displayTests,
};

/** In the order in which they run; none for what is no group. */
export const testsOfGroup = async (group: DiagnosticGroup): Promise<HardwareTest[]> => lists[group]?.() ?? [];
