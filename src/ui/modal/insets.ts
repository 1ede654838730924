import { initialWindowMetrics } from 'react-native-safe-area-context';

/** What the device's own bars and notches cover at each edge, as it was when the app started. */
export const insets = initialWindowMetrics?.insets ?? { top: 0, bottom: 0, left: 0, right: 0 };
