/*
 * Draws the floating button that leads to the review and slides it up while there is something to
 * review. The parent passes in the bar's height and gets back the height of this area, which it
 * needs to place what lies above.
 */
import { Animated, StyleSheet } from 'react-native';
import { FloatingGround, fadeHeight } from '@/ui/buttons/FloatingGround';
import { useReveal } from '@/ui/modal/useReveal';
import { bounceIn } from '../kit/bounceIn';
import { colors } from '../kit/colors';
import { SaveSelectionsButton } from '../parts/SaveSelectionsButton';

interface ReviewButtonProps {
  isUp: boolean;
  barHeight: number;
  onPress: () => void;
  onHeight: (height: number) => void;
}

/**
 * The animation changes the bottom offset, a layout property that the native driver can't animate.
 */
const sinking = { duration: 250, useNativeDriver: false };

/**
 * Gap between bar and button. The ground reaches down by the same amount to fill it, and the
 * parent counts it in its own offsets. With a bar of 70 the button rises from -10 to 94.
 */
export const aboveBar = 24;

/** Comes up from behind the bottom bar. */
export function ReviewButton({ isUp, barHeight, onPress, onHeight }: ReviewButtonProps) {
  const { progress, isDrawn } = useReveal(isUp, isUp ? bounceIn : sinking);
  if (!isDrawn) return null;
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
      style={[
        styles.area,
        { bottom: progress.interpolate({ inputRange: [0, 1], outputRange: [-10, barHeight + aboveBar] }) },
      ]}
    >
      <FloatingGround color={colors.background} style={styles.ground} />
      <SaveSelectionsButton title="Continue to review" onPress={onPress} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', left: 0, right: 0, paddingHorizontal: 24 },
  ground: { top: -fadeHeight, bottom: -aboveBar },
});
