import { Animated, StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { insets } from '@/ui/modal/insets';
import { useMovingValue } from '@/ui/motion/animatedValue';
import { Button } from '../kit/Button';
import { bounceIn } from '../kit/bounceIn';

/** What a list keeps free at its end for the button. */
export const roomForButton = 120 + insets.bottom;

/** Rises from below the screen when it is first drawn, which is once there is a choice to continue with. */
export function ContinueButton({ onPress }: { onPress: () => void }) {
  const translateY = useMovingValue(roomForButton, 0, bounceIn);
  return (
    <Animated.View style={[styles.area, { transform: [{ translateY }] }]}>
      <Button title={localize('BUTTON')('Continue')} onPress={onPress} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', left: 32, right: 32, bottom: 32 + insets.bottom },
});
