import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { insets } from '../modal/insets';
import { toastColors } from './toastColors';

interface BaseToastProps {
  /** How far above the bottom edge the toast stands. */
  offSet?: number;
  color?: string;
  shadowColor?: string;
}

export const BaseToast = ({
  offSet = 0,
  color = toastColors.toast,
  shadowColor = toastColors.shadow,
  children,
}: PropsWithChildren<BaseToastProps>) => (
  <View style={[styles.strip, { bottom: Math.max(offSet, insets.bottom) }]}>
    <View style={[styles.box, { backgroundColor: color, shadowColor }]}>
      <View style={styles.row}>{children}</View>
    </View>
  </View>
);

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
