/*
 * Draws a title, with a category above it if there is one, on an optional parallax picture. The
 * band that holds the texts is measured, and that height goes to the picture. A pure image loses
 * the shading and the chevron but keeps its texts.
 */
import { type ImageSourcePropType, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ignore } from '@/services/helpers/ignore';
import { Card } from '@/ui/cards/Card';
import { Chevron } from '@/ui/icons/Chevron';
import { type AnimatedNumber, useHeightListener } from '@/ui/screen/parallax';
import { Overline, Subhead } from '@/ui/text/typography';
import { ParallaxImage } from '../parallax/ParallaxImage';

interface CollectionCardProps {
  parallaxY: AnimatedNumber;
  verticalParallaxAmount?: number;
  title: string;
  /**
   * Drawn in capitals, so 'Tips' has to be looked up as 'TIPS' in a test.
   */
  category?: string;
  /** Shows only together with the handler of its failure. */
  backgroundImageSource?: ImageSourcePropType;
  /**
   * Called when the picture fails; the caller decides what happens then, since the card keeps no
   * state for it.
   */
  onBackgroundImageError?: () => void;
  /**
   * Falls back to ignore, so Card gets a handler in any case.
   */
  onPress?: () => void;
  /** Leaves the picture as it is: without the dark band and the chevron. */
  isPureImage?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * A title on a picture.
 * @offered No dashboard has one.
 */
export function CollectionCard({
  parallaxY,
  verticalParallaxAmount,
  title,
  category,
  backgroundImageSource,
  onBackgroundImageError,
  onPress = ignore,
  isPureImage = false,
  style,
}: CollectionCardProps) {
  const [height, onLayout] = useHeightListener();
  return (
    <Card style={style} onPress={onPress}>
      {backgroundImageSource && onBackgroundImageError && (
        <ParallaxImage
          imageSource={backgroundImageSource}
          onImageError={onBackgroundImageError}
          parallaxY={parallaxY}
          verticalParallaxAmount={verticalParallaxAmount}
          height={height}
        />
      )}
      <View onLayout={onLayout} style={[styles.band, !isPureImage && styles.dark]}>
        <View style={styles.texts}>
          {category && <Overline style={styles.white}>{category.toUpperCase()}</Overline>}
          <Subhead style={styles.white}>{title}</Subhead>
        </View>
        {!isPureImage && <Chevron color="white" />}
      </View>
    </Card>
  );
}

/**
 * The band grows into spare height where its parent has some. The half-black ground keeps the
 * white texts legible on a bright picture.
 */
const styles = StyleSheet.create({
  band: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  texts: { flex: 1 },
  white: { color: 'white' },
});
