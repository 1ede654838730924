/*
 * Draws a titled box around whatever children it is given, with the title announced as a header.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Headline } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';

export const InfoBox = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <Box>
    <Headline accessibilityRole="header">{title}</Headline>
    {children}
  </Box>
);

/**
 * May stand below `InfoBox`, which reads it only when rendering, after the module has loaded.
 */
const Box = styled(View, {
  padding: 20,
  gap: 16,
  borderRadius: theme.styles.borderRadius,
  backgroundColor: theme.colors.infoCardBackground,
});
