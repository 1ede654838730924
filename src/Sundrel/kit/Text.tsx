/*
 * Gives the platform's text component a default colour and named sizes that differ between iOS and
 * Android. The styles are layered, so a caller can change any part of a variant without leaving
 * it.
 */
import { Text as PlainText, type TextProps, type TextStyle } from 'react-native';
import { selectByPlatform } from '@/platform/operatingSystem';
import { colors } from './colors';

type Variant = 'button' | 'title1' | 'title2' | 'title3' | 'body' | 'body1' | 'caption' | 'overline';

/**
 * The const assertion keeps each fontWeight a literal, as TextStyle wants; widened to string it
 * wouldn't fit.
 */
const shared = {
  title3: { fontSize: 20, lineHeight: 25, fontWeight: 'bold' },
  caption: { fontSize: 12, lineHeight: 16, fontWeight: '400' },
} as const;

/**
 * Under android, title1 and title2 set no line height, so the font decides it there.
 */
export const textStyles = selectByPlatform<Record<Variant, TextStyle>>({
  ios: {
    ...shared,
    button: { fontSize: 17, lineHeight: 22, letterSpacing: -0.1, fontWeight: '500' },
    title1: { fontSize: 28, lineHeight: 34, letterSpacing: 0.355469, fontWeight: 'bold' },
    title2: { fontSize: 22, lineHeight: 28, fontWeight: 'bold' },
    body: { fontSize: 17, lineHeight: 22, fontWeight: '400' },
    body1: { fontSize: 15, lineHeight: 20, letterSpacing: -0.154, fontWeight: '400' },
    overline: { fontSize: 12, lineHeight: 20, letterSpacing: 1.5, fontWeight: '400' },
  },
  android: {
    ...shared,
    button: { fontSize: 17, lineHeight: 28, letterSpacing: 0.5, fontWeight: '500' },
    title1: { fontSize: 30, letterSpacing: 0.22, fontWeight: 'bold' },
    title2: { fontSize: 24, fontWeight: 'bold' },
    body: { fontSize: 16, lineHeight: 28, fontWeight: '400' },
    body1: { fontSize: 14, lineHeight: 20, letterSpacing: -0.154, fontWeight: '400' },
    overline: { fontSize: 10, lineHeight: 20, letterSpacing: 2, fontWeight: '400' },
  },
});

/**
 * Later entries win: the colour, then the variant, then the caller's style. Without a variant no
 * size is set here.
 */
export const Text = ({ variant, style, ...props }: TextProps & { variant?: Variant }) => (
  <PlainText {...props} style={[{ color: colors.onBackground }, variant && textStyles[variant], style]} />
);
