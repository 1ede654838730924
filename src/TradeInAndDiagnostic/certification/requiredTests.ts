import { HardwareTest } from '../hardwareTests';
import { isIPad } from './thisDevice';

/** In the order in which they run and are shown. */
export const screenTests = [HardwareTest.SCREEN_CRACK, HardwareTest.TOUCH_SCREEN];

export const getRequiredHardwareTests = (): HardwareTest[] =>
  isIPad() ? [HardwareTest.TOUCH_SCREEN] : [...screenTests];

/** The screen tests among these, in their order. */
export const getOrderedHardwareTestNames = (tests: readonly HardwareTest[]): HardwareTest[] =>
  screenTests.filter((test) => tests.includes(test));
