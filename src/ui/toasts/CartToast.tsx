/*
 * Builds two texts from a cart change, shows them side by side and joins them into one message for
 * the screen reader.
 */
import { StyleSheet, Text } from 'react-native';
import { selectByPlatform } from '@/platform/operatingSystem';
import { BaseToast } from './BaseToast';
import type { ToastData } from './toast';
import { toastColors } from './toastColors';

interface CartToastProps {
  coverage: ToastData['add_coverage']['coverage'];
  method: 'add' | 'remove';
  offSet?: number;
}

/** Tells what a change of the coverage cart costs, or gives back. */
export function CartToast({ coverage, method, offSet }: CartToastProps) {
  const change = `${coverage.productName} ${method === 'add' ? 'selected' : 'removed'}`;
  // The sign is seen from the balance of points: adding a coverage worth 5 gives "- 5 points",
  // removing it "+ 5 points".
  const points = `${method === 'add' ? '-' : '+'} ${coverage.creditPoints} points`;
  return (
    <BaseToast message={`${change}, ${points}`} offSet={offSet}>
      <Text style={[styles.text, styles.name]}>{change}</Text>
      <Text style={[styles.text, styles.points]}>{points}</Text>
    </BaseToast>
  );
}

/**
 * The name takes the width left over, which keeps the points at the end.
 */
const styles = StyleSheet.create({
  text: {
    color: toastColors.onToast,
    fontSize: selectByPlatform({ ios: 15, android: 14 }),
    lineHeight: 20,
    letterSpacing: -0.154,
    fontWeight: '400',
  },
  name: { flex: 1 },
  points: { fontWeight: 'bold' },
});
