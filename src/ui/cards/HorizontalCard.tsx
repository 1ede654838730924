/*
 * Draws a list row as a flat card with an optional icon, a header, an optional second line and a
 * chevron. The touchable around the card takes the press, and the card itself gets no handler.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '../accessibility/Touchable';
import { lineIcon } from '../icons/icon';
import { Body1, Callout } from '../text/typography';
import { styled, theme } from '../theme/styled';
import { useTheme } from '../theme/ThemeProvider';
import { FlatCard } from './FlatCard';

/**
 * Made once, outside the component: one made during rendering would be a new type each time, and
 * React would mount it afresh.
 */
const Chevron = lineIcon(ChevronRight);

interface HorizontalCardProps {
  icon?: ReactNode;
  header: string;
  subHeader?: string;
  onPress?: () => void;
  testID?: string;
}

export function HorizontalCard({ icon, header, subHeader, onPress, testID }: HorizontalCardProps) {
  const { colors } = useTheme();
  // `!!` turns an empty `subHeader` into false. Left as it is, the empty string would stand
  // directly in a view, and React Native wants text inside `Text`.
  return (
    <Area activeOpacity={0.7} onPress={onPress} testID={testID}>
      <FlatCard>
        <Row>
          {icon && <IconBox>{icon}</IconBox>}
          <Texts isBesideIcon={!!icon}>
            <Header>{header}</Header>
            {!!subHeader && <SubHeader>{subHeader}</SubHeader>}
          </Texts>
          <ChevronBox>
            <Chevron fill={colors.listItemChevron} />
          </ChevronBox>
        </Row>
      </FlatCard>
    </Area>
  );
}

const Area = styled(Touchable, { padding: 4 });
const Row = styled(View, { flexDirection: 'row', padding: 12 });
const IconBox = styled(View, { margin: 8, paddingRight: 8 });
/**
 * The width is a share of the row inside its padding: of 300, the texts take 180 beside an icon
 * and 255 without one. The chevron's box fills what is left.
 */
const Texts = styled(View, { justifyContent: 'center' }, ({ isBesideIcon }: { isBesideIcon: boolean }) => ({
  width: isBesideIcon ? '60%' : '85%',
}));
const Header = styled(Callout, { lineHeight: 24, letterSpacing: 0.15, color: theme.colors.textNeutral });
const SubHeader = styled(Body1, { lineHeight: 20, letterSpacing: 0.25, color: '#3d515a' });
const ChevronBox = styled(View, { flex: 1, margin: 8, alignItems: 'flex-end', justifyContent: 'center' });
