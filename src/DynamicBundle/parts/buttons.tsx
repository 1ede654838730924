/*
 * Gives the main action one look in two places: within the content, or floating above it on a
 * ground that fades out. The floating one adds the covered edge to its bottom padding, so with 34
 * covered it keeps 54 below.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { FloatingGround, fadeHeight } from '@/ui/buttons/FloatingGround';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { useCoveredEdge } from '@/ui/screen/useCoveredEdge';
import { styled } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';

export const MainButton = styled(DarkButton, { width: '75%', alignSelf: 'center' });

/** Lies over the scrolling content, which leaves room for it at its end. */
export const FloatingButton = (button: ComponentProps<typeof DarkButton>) => (
  <FloatingGround
    color={useTheme().colors.lightBackground}
    style={{ paddingTop: fadeHeight, paddingBottom: 20 + useCoveredEdge() }}
  >
    <MainButton {...button} style={styles.button} />
  </FloatingGround>
);

/**
 * The ground's padding alone sets the space around the floating button.
 */
const styles = StyleSheet.create({ button: { marginVertical: 0 } });
