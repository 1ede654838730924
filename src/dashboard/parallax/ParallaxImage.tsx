import { isValidElement, type ReactElement } from 'react';
import {
  Animated,
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import type { AnimatedNumber } from '@/ui/screen/parallax';

interface ParallaxImageProps {
  /** From 0 to 1: how far the picture has moved down. */
  parallaxY: AnimatedNumber;
  /** How far the picture reaches beyond its holder at either end, as a part of the holder's height. */
  verticalParallaxAmount?: number;
  /** The holder's. */
  height: AnimatedNumber;
  /** A drawing, or a picture to load. */
  imageSource: ReactElement | ImageSourcePropType;
  onImageError?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Fills its holder, which cuts off what sticks out, and moves inside it. */
export function ParallaxImage({
  parallaxY,
  verticalParallaxAmount = 0.2,
  height,
  imageSource,
  onImageError,
  style,
}: ParallaxImageProps) {
  const direction = parallaxY.interpolate({ inputRange: [0, 1], outputRange: [-1, 1], extrapolate: 'clamp' });
  const overhang = 100 * verticalParallaxAmount;
  return (
    <Animated.View
      style={[
        style,
        styles.picture,
        {
          top: `${-overhang}%`,
          height: `${100 + 2 * overhang}%`,
          transform: [
            { translateY: Animated.multiply(direction, Animated.multiply(height, verticalParallaxAmount)) },
          ],
        },
      ]}
    >
      {isValidElement(imageSource) ? (
        imageSource
      ) : (
        <Image source={imageSource} onError={onImageError} style={styles.image} />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', width: '100%' },
  image: { width: '100%', height: '100%' },
});
