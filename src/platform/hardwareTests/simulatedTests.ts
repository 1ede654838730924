/*
 * Holds what the simulated SDK shows and reports for the hardware tests: a code, a title, an
 * instruction and a picture as SVG path data. The record is typed by `HardwareTestName`, so a name
 * added to that list doesn't compile until it has an entry here. The simulated SDK publishes the
 * codes as constants and finds a test by its code again, so no two entries may share one.
 */
import type { HardwareTestName } from './names';

interface SimulatedTest {
  /** Stored results hold it, so it never changes. */
  code: number;
  /**
   * Title of the test's page, which also fills "{testName}" in the question about skipping.
   */
  name: string;
  /**
   * Shown as the one question on the test's page.
   */
  task: string;
  /** A path of lines on 24 by 24. */
  picture: string;
}

/**
 * An outline from 6 to 18 across and 2 to 22 down. What a test adds to it starts with a capital M,
 * an absolute move, so it doesn't depend on where the outline ends.
 */
const phone = 'M8 2h8a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2Z';
/**
 * The body reaches from 2 to 19 across and 7 to 17 down; the short line at 22 is the pole.
 */
const battery = 'M4 7h13a2 2 0 0 1 2 2v6a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2ZM22 11v2';
/**
 * SVG draws nothing for an arc that ends where it starts, so a circle takes two halves. `ring(12,
 * 12, 9)` starts at 3, 12, goes 18 to the right and 18 back.
 */
const ring = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0`;
const test = (code: number, name: string, task: string, picture: string): SimulatedTest => ({
  code,
  name,
  task,
  picture,
});

/**
 * Entries stand in the order of their codes, 0 to 17, which isn't the order of
 * `hardwareTestNames`. Sorting them is harmless as long as each keeps its code; a new test takes
 * 18.
 */
export const simulatedTests: Record<HardwareTestName, SimulatedTest> = {
  TOUCH_SCREEN: test(
    0,
    'Touch Screen',
    'Draw your finger over every part of the screen.',
    `${phone}M9 7h6l-6 5h6l-6 5h6`,
  ),
  SCREEN_CRACK: test(
    1,
    'Screen Crack',
    'Hold the screen to a mirror, so that the front camera sees all of it.',
    `${phone}M18 7l-5 3 1 3-4 3M13 10l-3-2`,
  ),
  SCREEN_PIXELS: test(
    2,
    'Screen Pixels',
    'Look for dots and stains while the screen changes colour.',
    `${phone}M6 9h12M6 15h12M12 2v20`,
  ),
  FRONT_CAMERA: test(
    3,
    'Front Camera',
    'Look into the front camera. Is the picture sharp?',
    `${phone}${ring(12, 11, 2)}M9 18a3 3 0 0 1 6 0M12 5h.01`,
  ),
  REAR_CAMERA: test(
    4,
    'Back Camera',
    'Point the back camera at something bright. Is the picture sharp?',
    `M3 7h4l2-3h6l2 3h4v13H3Z${ring(12, 13, 3.5)}`,
  ),
  FACE_ID: test(
    5,
    'Face ID',
    'Look at the phone, as you do to unlock it.',
    'M3 8V3h5M16 3h5v5M21 16v5h-5M8 21H3v-5M9 9v1M15 9v1M8.5 15a5 5 0 0 0 7 0',
  ),
  HEADPHONE: test(
    6,
    'Headphones',
    'Connect your headphones. Do you hear a tone on both sides?',
    'M4 14v-2a8 8 0 0 1 16 0v2M4 14h4v6H4ZM16 14h4v6h-4Z',
  ),
  SPEAKER: test(
    7,
    'Speakers',
    'Turn the volume up. Do you hear a clear tone?',
    'M3 9h4l5-4v14l-5-4H3ZM16 9a4 4 0 0 1 0 6M19 6a8 8 0 0 1 0 12',
  ),
  MICROPHONE: test(
    8,
    'Microphone',
    'Say a few words, then listen to the recording.',
    'M9 6a3 3 0 0 1 6 0v5a3 3 0 0 1-6 0ZM6 11a6 6 0 0 0 12 0M12 17v4',
  ),
  EARPIECE_AUDIO: test(
    9,
    'Earpiece Audio',
    'Hold the phone to your ear. Do you hear a voice?',
    `${phone}M11 6h2M10 10a3 3 0 0 0 4 0M9 13a5 5 0 0 0 6 0`,
  ),
  BATTERY_CHARGE: test(
    10,
    'Battery Charge',
    'Plug the charger in. Does the phone charge?',
    `${battery}M11.5 9 9 12h3l-2.5 3`,
  ),
  BATTERY_INFO: test(
    11,
    'Battery Information',
    'The health and the temperature of the battery are read.',
    `${battery}M6 10v4M10 10v4M14 10v4`,
  ),
  WIRELESS_CHARGING: test(
    12,
    'Wireless Charge',
    'Lay the phone on a charging pad. Does it charge?',
    `${ring(12, 12, 9)}M13 7l-4 5h6l-4 5`,
  ),
  BLUETOOTH: test(
    13,
    'Bluetooth',
    'Turn Bluetooth on. The phone looks for devices nearby.',
    'm6 7 11 10-5 5V2l5 5L6 17',
  ),
  WIFI: test(
    14,
    'Wi-Fi',
    'Turn Wi-Fi on. The phone looks for networks nearby.',
    'M2 9a15 15 0 0 1 20 0M5.5 12.5a10 10 0 0 1 13 0M9 16a5 5 0 0 1 6 0M12 19.5h.01',
  ),
  BACK_CASE: test(
    15,
    'Back Case',
    'Turn the phone over. Is its back free from cracks?',
    `${phone}${ring(10, 6, 1.5)}`,
  ),
  MOTION_SENSOR: test(
    16,
    'Motion Sensor',
    'Tilt the phone to every side.',
    `${phone}M3 8a9 9 0 0 0 0 8M21 8a9 9 0 0 1 0 8`,
  ),
  VOLUME_BUTTON: test(
    17,
    'Volume Button',
    'Press both volume buttons.',
    `${phone}M3.5 6v3M3.5 12v3M10 9h4M12 7v4M10 16h4`,
  ),
};

/**
 * A clipboard with a tick. All questions share it, since the app passes them without a picture.
 */
export const questionPicture = 'M9 4H5v18h14V4h-4M9 2h6v4H9ZM9 14l2 2 4-5';
