/*
 * Draws the page's title in a banner whose left indent grows with the breakpoints.
 */
import { View } from 'react-native';
import { styled } from '@/ui/theme/styled';
import { TitleText } from '../ui/texts';
import { useBreakpoints } from '../ui/useBreakpoints';

const texts = { title: 'My Devices' };

export function SharedHeader() {
  const { smPlus, mdPlus } = useBreakpoints();
  // Counts from smPlus up; below that the indent is a fixed 16. The percentages are of the
  // parent's width, so 5% of 800 is 40.
  const wideIndent = mdPlus ? '10%' : '5%';
  return (
    <HeroBanner style={{ paddingLeft: smPlus ? wideIndent : 16 }}>
      <Title accessibilityRole="header">{texts.title}</Title>
    </HeroBanner>
  );
}

const HeroBanner = styled(View, { minHeight: 72, justifyContent: 'center' });
const Title = styled(TitleText, { fontSize: 22.5, lineHeight: 27, fontWeight: '600' });
