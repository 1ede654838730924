/*
 * Draws the frame the toasts share: a strip across the bottom with a coloured box, whose row holds
 * the children. The message goes to the live region only; the visible text has to come in as
 * children.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLiveRegion } from '../accessibility/useAnnouncement';
import { toastColors } from './toastColors';

interface BaseToastProps {
  /** What the screen reader says as it appears. */
  message: string;
  /** How far above the bottom edge the toast stands. */
  offSet?: number;
  color?: string;
  shadowColor?: string;
}

export function BaseToast({
  message,
  offSet = 0,
  color = toastColors.toast,
  shadowColor = toastColors.shadow,
  children,
}: PropsWithChildren<BaseToastProps>) {
  const live = useLiveRegion(message);
  // The larger of offset and safe area counts, not their sum: with an inset of 34, an offset of 20
  // gives 34 and one of 60 gives 60.
  return (
    <View
      {...live}
      accessibilityRole="alert"
      style={[styles.strip, { bottom: Math.max(offSet, useSafeAreaInsets().bottom) }]}
    >
      <View style={[styles.box, { backgroundColor: color, shadowColor }]}>
        <View style={styles.row}>{children}</View>
      </View>
    </View>
  );
}

/**
 * The strip takes no touches, so what lies under it can still be pressed.
 */
const styles = StyleSheet.create({
  strip: { width: '100%', paddingHorizontal: 8, paddingTop: 8, pointerEvents: 'none' },
  box: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 8,
    elevation: 3,
    shadowOffset: { width: 3, height: 1 },
    shadowRadius: 3,
    shadowOpacity: 0.2,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
});
