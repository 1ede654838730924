/** The SDK supplies a code for each, as the constant "TEST_" + name. */
export const hardwareTestNames = [
  'BACK_CASE',
  'BATTERY_CHARGE',
  'BATTERY_INFO',
  'BLUETOOTH',
  'EARPIECE_AUDIO',
  'FACE_ID',
  'FRONT_CAMERA',
  'HEADPHONE',
  'MICROPHONE',
  'MOTION_SENSOR',
  'REAR_CAMERA',
  'SCREEN_CRACK',
  'SCREEN_PIXELS',
  'SPEAKER',
  'TOUCH_SCREEN',
  'VOLUME_BUTTON',
  'WIFI',
  'WIRELESS_CHARGING',
] as const;

export type HardwareTestName = (typeof hardwareTestNames)[number];
