import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Uncovered } from '@/ui/screen/Uncovered';
import { styled, theme } from '@/ui/theme/styled';

/** The body of a short step around a claim. Its button takes the first tap, also while the keyboard is up. */
export const ClaimStep = ({ children }: PropsWithChildren) => (
  <Screen>
    <ScrollView
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  </Screen>
);

const Screen = styled(Uncovered, { backgroundColor: theme.colors.lightBackground });

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 16, paddingVertical: 24, gap: 16 },
});
