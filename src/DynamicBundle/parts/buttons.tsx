import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { styled } from '@/ui/theme/styled';

export const MainButton = styled(DarkButton, { width: '75%', alignSelf: 'center' });

/** Lies over the scrolling content, which leaves room for it at its end. */
export const FloatingButton = (button: ComponentProps<typeof DarkButton>) => (
  <Floating>
    <DarkButton {...button} style={{ marginVertical: 0 }} />
  </Floating>
);

// A disabled button is translucent: without a ground of its own the cards would show through it.
const Floating = styled(
  View,
  { position: 'absolute', bottom: 20, width: '75%', alignSelf: 'center', borderRadius: 50 },
  ({ theme }) => ({ backgroundColor: theme.colors.lightBackground }),
);
