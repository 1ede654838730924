/*
 * Names the colours by their role, so that components needn't know the values. The palette stays
 * private, and the exported roles point into it. The toast colours are spread last, so a role that
 * they also name takes their value.
 */
import { toastColors } from '@/ui/toasts/toastColors';

/**
 * In the eight-digit value the last pair is the opacity: 0d is 13 of 255, about 5 percent.
 */
const coveragePalette = {
  primary: '#0066CC',
  white: '#ffffff',
  black: '#000000',
  white1: '#f9f9f9',
  lightBlue: '#74a2db',
  lightBlue2: '#f0f6fc',
  lightBlue3: '#E6F2FD',
  darkBlue: '#245caf',
  contrast1: '#dbe1e2',
  contrast2: '#bdc4c7',
  darkOrange: '#e16d01',
  darkOrange_a5: '#e16d010d',
  caption: '#596981',
  lightOrange: '#FFCF80',
};

/** The programme has a look of its own: it follows neither the tenant nor dark mode. */
export const colors = {
  primary: coveragePalette.primary,
  onPrimary: coveragePalette.white,
  background: coveragePalette.white1,
  onBackground: coveragePalette.black,
  buttonBackground: coveragePalette.primary,
  buttonBackgroundDisabled: coveragePalette.lightBlue,
  buttonBackgroundPressed: coveragePalette.darkBlue,
  onButtonBackground: coveragePalette.white,
  surfaceBackground: coveragePalette.white,
  onSurfaceBackground: coveragePalette.black,
  separator: coveragePalette.contrast1,
  caption: coveragePalette.caption,
  disabled: coveragePalette.contrast2,
  sheetHeader: coveragePalette.lightBlue2,
  onSheetHeader: coveragePalette.black,
  warning: coveragePalette.darkOrange,
  warningBackground: coveragePalette.darkOrange_a5,
  onWarning: coveragePalette.black,
  highlight: coveragePalette.lightBlue3,
  accent: coveragePalette.lightOrange,
  ...toastColors,
};
