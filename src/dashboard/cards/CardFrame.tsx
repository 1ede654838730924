/*
 * Gives the dashboard's cards their common look: a pressable Card with a parallax picture, chosen
 * by the card's type, and a band of texts over it. A card passes its title, subHeader and
 * parallaxY through and adds its own content as children. The band is measured on layout and its
 * height is handed to the picture, so the content sets the size.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/cards/Card';
import { Chevron } from '@/ui/icons/Chevron';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { type AnimatedNumber, useHeightListener } from '@/ui/screen/parallax';
import { Body1, Subhead } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { ParallaxImage } from '../parallax/ParallaxImage';
import { DashboardImage } from '../pictures/DashboardImage';
import type { DashboardCardType } from '../stack/dashboardCardType';

/** What every card of the list takes. */
export interface DashboardCardProps {
  /**
   * Serves as the accessibility label too, with subHeader as the hint.
   */
  title: string;
  subHeader: string;
  parallaxY: AnimatedNumber;
  onPress: (type: DashboardCardType) => void;
}

/**
 * Swaps the onPress that expects a type for one without arguments: the card binds its own type,
 * and can do more before it passes the tap on.
 */
interface CardFrameProps extends Omit<DashboardCardProps, 'onPress'> {
  type: DashboardCardType;
  verticalParallaxAmount: number;
  onPress: () => void;
}

/** A picture, over it the card's texts and its own content, and a chevron. */
export function CardFrame({
  type,
  title,
  subHeader,
  parallaxY,
  verticalParallaxAmount,
  onPress,
  children,
}: PropsWithChildren<CardFrameProps>) {
  const [height, onLayout] = useHeightListener();
  return (
    <Card
      accessibilityLabel={title}
      accessibilityHint={subHeader}
      onPress={onPress}
      style={[styles.card, { backgroundColor: usePictureColors().cardGround }]}
    >
      <ParallaxImage
        imageSource={DashboardImage(type)}
        parallaxY={parallaxY}
        verticalParallaxAmount={verticalParallaxAmount}
        height={height}
      />
      <Band onLayout={onLayout}>
        <ContentBox>
          <Subhead>{title}</Subhead>
          <Body1>{subHeader}</Body1>
          {children}
        </ContentBox>
        <View style={styles.chevron}>
          <Chevron color="white" />
        </View>
      </Band>
    </Card>
  );
}

/**
 * The padding lets the overlay colour show as a rim around the light content box.
 */
const Band = styled(View, {
  flexDirection: 'row',
  padding: 10,
  backgroundColor: theme.colors.cardOverlayColor,
});

/**
 * Takes the larger part of the row, roughly 1 to the 0.4 of the chevron's column.
 */
const ContentBox = styled(View, {
  flex: 1,
  gap: 2,
  padding: 12,
  borderRadius: 8,
  backgroundColor: theme.colors.backgroundLightColor,
  boxShadow: '0px 1px 3px rgba(0, 0, 0, 0.12)',
});

const styles = StyleSheet.create({
  // The cards lie close together: the kit's full shadow would darken the gaps.
  card: { marginHorizontal: 16, marginTop: 8, shadowOpacity: 0.14 },
  chevron: {
    flex: 0.4,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    marginRight: -6,
    marginBottom: -4,
  },
});
