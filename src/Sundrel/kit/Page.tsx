import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { clipped } from '@/ui/modal/clipped';
import { colors } from './colors';

/** The ground of a screen. Without the stack's header it keeps clear of the status bar itself. */
export function Page({ isBelowHeader = false, children }: PropsWithChildren<{ isBelowHeader?: boolean }>) {
  const { top } = useSafeAreaInsets();
  return <View style={[styles.page, !isBelowHeader && { paddingTop: top + 8 }]}>{children}</View>;
}

const styles = StyleSheet.create({
  page: { flex: 1, ...clipped, backgroundColor: colors.background },
});
