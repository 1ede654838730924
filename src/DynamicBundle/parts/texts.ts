/*
 * Two text styles: bold primary colour for prices, grey for disclaimers.
 */
import { Body1, Caption1 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';

export const Emphasis = styled(Body1, { fontWeight: '700', color: theme.colors.primary });
export const SmallPrint = styled(Caption1, { color: theme.colors.secondaryGrayText });
