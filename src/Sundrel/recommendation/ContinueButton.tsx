import { Animated, StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { FloatingGround, fadeHeight } from '@/ui/buttons/FloatingGround';
import { insets } from '@/ui/modal/insets';
import { useMovingValue } from '@/ui/motion/animatedValue';
import { Button } from '../kit/Button';
import { bounceIn } from '../kit/bounceIn';
import { colors } from '../kit/colors';

/** What a list keeps free at its end for the button. */
export const roomForButton = 120 + insets.bottom;

/** Rises from below the screen when it is first drawn, which is once there is a choice to continue with. */
export function ContinueButton({ onPress }: { onPress: () => void }) {
  const translateY = useMovingValue(roomForButton, 0, bounceIn);
  return (
    <Animated.View style={[styles.area, { transform: [{ translateY }] }]}>
      <FloatingGround color={colors.background} style={styles.ground} />
      <Button title={localize('BUTTON')('Continue')} onPress={onPress} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingHorizontal: 32,
    paddingBottom: 32 + insets.bottom,
  },
  ground: { top: -fadeHeight },
});
