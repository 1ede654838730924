import type { ViewStyle } from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';

/** For a view that things slide into. With "hidden", a browser would scroll it to what gets the focus on the way. */
export const clipped = { overflow: isBrowser ? 'clip' : 'hidden' } as ViewStyle;
