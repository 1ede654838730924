import { isBrowser, selectByPlatform } from '@/platform/operatingSystem';

const bold = '700';
const semibold = '600';
const regular = '400';

/** Measured for the fonts of phones; those of browsers would stand too wide in titles, too narrow in the text. */
const spacing = (points: number) => (isBrowser ? 0 : points);

/**
 * Sizes of the iOS text styles; `body1` is Material Design's. A size such as "12px" is understood by
 * `styled` only.
 */
export const textStyles = {
  largeTitle: { fontSize: 34, lineHeight: 41, letterSpacing: spacing(0.37), fontWeight: bold },
  title: { fontSize: 28, lineHeight: 34, letterSpacing: spacing(0.36), fontWeight: bold },
  title2: { fontSize: 22, lineHeight: 28, letterSpacing: spacing(0.35), fontWeight: bold },
  title3: { fontSize: 20, lineHeight: 25, letterSpacing: spacing(0.38), fontWeight: bold },
  title3Emphasized: { fontSize: 20, lineHeight: 25, letterSpacing: spacing(0.38), fontWeight: semibold },
  headline: { fontSize: 17, lineHeight: 22, letterSpacing: spacing(-0.41), fontWeight: semibold },
  subhead: { fontSize: 15, lineHeight: 20, letterSpacing: spacing(-0.24), fontWeight: bold },
  subheadEmphasized: { fontSize: 15, lineHeight: 20, letterSpacing: spacing(-0.24), fontWeight: semibold },
  callout: { fontSize: 16, lineHeight: 21, letterSpacing: spacing(-0.32), fontWeight: semibold },
  body: { fontSize: 17, lineHeight: 22, letterSpacing: spacing(-0.41), fontWeight: regular },
  body1: { fontSize: 14, lineHeight: 20, letterSpacing: spacing(0.25), fontWeight: regular },
  caption1: { fontSize: 12, lineHeight: 16, letterSpacing: 0, fontWeight: regular },
  overline: { fontSize: '12px', letterSpacing: 1.5, lineHeight: 20 },
  largePrimaryColorText: { fontSize: '50px', fontWeight: '700' },
  navigationTitle: { fontSize: selectByPlatform({ ios: 17, default: 20 }), fontWeight: '500' },
} as const;
