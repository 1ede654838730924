import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { clipped } from '@/ui/modal/clipped';
import { insets } from '@/ui/modal/insets';
import { colors } from './colors';

/** The ground of a screen. Without the stack's header it keeps clear of the status bar itself. */
export const Page = ({ isBelowHeader = false, children }: PropsWithChildren<{ isBelowHeader?: boolean }>) => (
  <View style={[styles.page, !isBelowHeader && { paddingTop: insets.top + 8 }]}>{children}</View>
);

const styles = StyleSheet.create({
  page: { flex: 1, ...clipped, backgroundColor: colors.background },
});
