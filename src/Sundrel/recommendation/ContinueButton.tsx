import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { localize } from '@/localization/localize';
import { FloatingGround, fadeHeight } from '@/ui/buttons/FloatingGround';
import { useMovingValue } from '@/ui/motion/animatedValue';
import { Button } from '../kit/Button';
import { bounceIn } from '../kit/bounceIn';
import { colors } from '../kit/colors';

/** What a list keeps free at its end for the button. */
export const useRoomForButton = () => 120 + useSafeAreaInsets().bottom;

/** Rises from below the screen when it is first drawn, which is once there is a choice to continue with. */
export function ContinueButton({ onPress }: { onPress: () => void }) {
  const translateY = useMovingValue(useRoomForButton(), 0, bounceIn);
  const { bottom } = useSafeAreaInsets();
  return (
    <Animated.View style={[styles.area, { paddingBottom: 32 + bottom, transform: [{ translateY }] }]}>
      <FloatingGround color={colors.background} style={styles.ground} />
      <Button title={localize('BUTTON')('Continue')} onPress={onPress} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', left: 0, right: 0, bottom: 0, paddingHorizontal: 32 },
  ground: { top: -fadeHeight },
});
