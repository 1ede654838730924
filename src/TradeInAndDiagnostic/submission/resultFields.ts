/*
 * Translates the numeric id of a hardware test into the field under which its result is submitted.
 * The enum gives the test's name, and the table turns that name into the field.
 */
import type { HardwareTestResultsInput } from '@/config/gatewayTypes';
import type { HardwareTestName } from '@/platform/hardwareTests/names';
import { HardwareTest, type ResultCode } from '../hardwareTests';

export type ResultField = keyof HardwareTestResultsInput;
/**
 * Partial, because a run need not cover every test.
 */
export type ResultCodesByField = Partial<Record<ResultField, ResultCode>>;

/**
 * Typed as a full Record, so a new test name doesn't compile until it has a field. Some pairs
 * differ in wording, such as REAR_CAMERA and backCameraResult.
 */
const fields: Record<HardwareTestName, ResultField> = {
  BACK_CASE: 'backCaseResult',
  BATTERY_CHARGE: 'batteryChargeResult',
  BATTERY_INFO: 'batteryInfoResult',
  BLUETOOTH: 'bluetoothResult',
  EARPIECE_AUDIO: 'earpieceAudioResult',
  FACE_ID: 'faceIdResult',
  FRONT_CAMERA: 'frontCameraResult',
  HEADPHONE: 'headphonesResult',
  MICROPHONE: 'microphoneResult',
  MOTION_SENSOR: 'motionSensorResult',
  REAR_CAMERA: 'backCameraResult',
  SCREEN_CRACK: 'screenCrackResult',
  SCREEN_PIXELS: 'screenPixelsResult',
  SPEAKER: 'speakersResult',
  TOUCH_SCREEN: 'touchScreenResult',
  VOLUME_BUTTON: 'volumeButtonResult',
  WIFI: 'wifiResult',
  WIRELESS_CHARGING: 'wirelessChargeResult',
};

/** What the results service calls a test. */
export function resultFieldOf(test: HardwareTest): ResultField | undefined {
  // A numeric enum also maps numbers back to names. An id outside the enum gives undefined, which
  // the next line passes on.
  const name = HardwareTest[test];
  return name && fields[name];
}
