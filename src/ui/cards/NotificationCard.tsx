/*
 * Sets an icon, a column of texts and a chevron in one row of a `Card`. The props that it doesn't
 * draw itself, `onPress` and `testID`, go on to the card, which is then one button named by its
 * texts. The window's width and font scale decide how much room the chevron gets.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { type StyleProp, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { selectByPlatform } from '@/platform/operatingSystem';
import { lineIcon } from '../icons/icon';
import { styled, theme } from '../theme/styled';
import { useTheme } from '../theme/ThemeProvider';
import { Card } from './Card';

const Chevron = lineIcon(ChevronRight);

interface NotificationCardProps {
  icon: ReactNode;
  title: string;
  /** Stands small above the title. */
  headerText?: string;
  description?: string;
  onPress?: () => void;
  /**
   * Comes last, so it can replace both the light shadow and the background.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A card that tells something and leads to more. */
export function NotificationCard({
  icon,
  title,
  headerText,
  description,
  style,
  ...card
}: NotificationCardProps) {
  const { cardViewColor, chevronColor } = useTheme().colors;
  const { width, fontScale } = useWindowDimensions();
  // Dividing by the font scale measures the width in terms of the text. A window of 412 isn't
  // narrow at scale 1, but at 1.3 it counts as about 317 and is. The hook renders the card again
  // when either value changes.
  const isNarrow = width / fontScale < 400;
  return (
    <Card {...card} style={[lightShadow, { backgroundColor: cardViewColor }, style]}>
      <Row>
        {icon}
        <Texts>
          {!!headerText && <HeaderText>{headerText}</HeaderText>}
          <Title>{title}</Title>
          {!!description && <Description>{description}</Description>}
        </Texts>
        <ChevronBox style={isNarrow && close}>
          <Chevron fill={chevronColor} />
        </ChevronBox>
      </Row>
    </Card>
  );
}

/** These cards lie close together: the kit's full shadow would darken the gaps. */
const lightShadow = selectByPlatform({
  ios: { shadowColor: 'black', shadowOffset: { width: 0, height: 1 }, shadowRadius: 2, shadowOpacity: 0.3 },
  android: {},
});

const color = theme.colors.defaultTextColor;

const Row = styled(View, { flexDirection: 'row', alignItems: 'center', padding: 16 });
/**
 * Takes all the width that the icon and the chevron leave, which also keeps the chevron at the end
 * of the row.
 */
const Texts = styled(View, { flex: 1, marginHorizontal: 16 });
const HeaderText = styled(Text, {
  fontSize: 12,
  fontWeight: '500',
  letterSpacing: 2,
  marginBottom: 4,
  color,
});
const Title = styled(Text, { fontSize: 16, fontWeight: '500', letterSpacing: 0.15, lineHeight: 24, color });
const Description = styled(Text, {
  fontSize: 14,
  fontWeight: '400',
  letterSpacing: 0.25,
  lineHeight: 20,
  marginTop: 2,
  color,
});
/**
 * Margin and padding keep 16 clear on each side of the chevron. `close` makes that -8, so the
 * texts gain 24 on each side, 48 in all.
 */
const ChevronBox = styled(View, { margin: 8, padding: 8 });
/** On most phones, and in a large font, the text needs the room around the chevron. */
const close = { margin: -8, padding: 0 };
