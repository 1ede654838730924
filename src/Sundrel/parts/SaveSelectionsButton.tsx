/*
 * Wraps the kit's button so that it follows the cart's saving state, which it reads from the cart
 * hook and not from its props. During a save the title is withheld and presses are swallowed, but
 * the accessibility label keeps the title, so the button still has a name. The spinner stands
 * between two blank texts in the button's own type style, and its colour follows the variant.
 */
import LoaderCircle from 'lucide-react-native/icons/loader-circle';
import { useEffect } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';
import { useAnimatedValue } from '@/ui/motion/animatedValue';
import { Button, type ButtonProps } from '../kit/Button';
import { colors } from '../kit/colors';
import { Text } from '../kit/Text';
import { useCoverageCart } from '../useCoverageCart';

const ACTIVITY_INDICATOR_DURATION = 1000;

/** A button that spins, and does nothing, while the cart is being saved. */
export function SaveSelectionsButton({ title, onPress, variant = 'primary', ...look }: ButtonProps) {
  const { isSaving } = useCoverageCart();
  return (
    <Button
      {...look}
      variant={variant}
      title={isSaving ? undefined : title}
      accessibilityLabel={title}
      isBusy={isSaving}
      onPress={() => isSaving || onPress()}
    >
      <View style={styles.row}>
        <TextPlaceholder />
        <Spinner color={variant === 'primary' ? colors.onButtonBackground : colors.primary} />
        <TextPlaceholder />
      </View>
    </Button>
  );
}

/** Keeps the button as high as it is with its title. */
const TextPlaceholder = () => (
  <Text variant="button" style={styles.placeholder}>
    {' '}
  </Text>
);

function Spinner({ color }: { color: string }) {
  // Runs from 0 to 1 and is turned into an angle below, so 0.25 gives 90deg.
  const turn = useAnimatedValue(0);
  useEffect(() => {
    const timing = {
      duration: ACTIVITY_INDICATOR_DURATION,
      easing: Easing.linear,
      useNativeDriver: !isBrowser,
    };
    // Linear easing keeps the speed even across the seam between two turns, and 360deg looks the
    // same as 0deg, so the restart can't be seen.
    const loop = Animated.loop(Animated.timing(turn, { ...timing, toValue: 1 }));
    loop.start();
    // Without the stop, the endless loop would go on after the spinner is gone.
    return () => loop.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <LoaderCircle size={32} color={color} aria-hidden />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  placeholder: { padding: 14 },
});
