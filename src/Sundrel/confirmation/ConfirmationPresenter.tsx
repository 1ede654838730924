/*
 * Shows that the selection is done: a tick on a disc within a halo, two texts and a button that
 * hands control back through onDone. The parent says when the screen has arrived, and only then do
 * the disc and the tick grow from nothing to full size.
 */
import Check from 'lucide-react-native/icons/check';
import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAnimatedValue } from '@/ui/motion/animatedValue';
import { useDimensions } from '@/ui/screen/useDimensions';
import { Button } from '../kit/Button';
import { bounceIn } from '../kit/bounceIn';
import { colors } from '../kit/colors';
import { Page } from '../kit/Page';
import { Text } from '../kit/Text';

interface ConfirmationPresenterProps {
  /** The screen has slid in, so the animation can be seen. */
  hasArrived: boolean;
  onDone: () => void;
}

export function ConfirmationPresenter({ hasArrived, onDone }: ConfirmationPresenterProps) {
  const { bottom } = useSafeAreaInsets();
  // All sizes follow from the window: at a width of 400 the halo measures 220, the disc 72% of
  // that, about 158, and the tick 88.
  const side = 0.55 * useDimensions().window.width;
  // Both scales start at 0, so at first only the halo is visible, and the layout already has its
  // final size.
  const disc = useAnimatedValue(0);
  const tick = useAnimatedValue(0);
  useEffect(() => {
    // Until the arrival the effect does nothing; it runs again when hasArrived turns true.
    if (!hasArrived) return;
    // The disc starts at once and the tick 250 ms later. The tick lies inside the disc, so its
    // visible size is the product of both scales. toValue comes after the spread, so the target is
    // 1 whatever bounceIn holds.
    const play = Animated.stagger(
      250,
      [disc, tick].map((scale) => Animated.timing(scale, { ...bounceIn, toValue: 1 })),
    );
    play.start();
    // Stops the animation if the screen goes away, or hasArrived changes, before it has finished.
    return () => play.stop();
  }, [hasArrived, disc, tick]);

  return (
    <Page>
      <View style={styles.middle}>
        <View aria-hidden style={[styles.round, styles.halo, { width: side, height: side }]}>
          <Animated.View style={[styles.round, styles.disc, { transform: [{ scale: disc }] }]}>
            <Animated.View style={{ transform: [{ scale: tick }] }}>
              <Check size={0.4 * side} strokeWidth={3} color={colors.onPrimary} />
            </Animated.View>
          </Animated.View>
        </View>
        <Text variant="title2" accessibilityRole="header" style={styles.title}>
          You're all set!
        </Text>
        <Text variant="body" style={styles.centred}>
          And remember, if you need to make changes, no problem. The choice is yours with Sundrel.
        </Text>
      </View>
      <Button title="Done" onPress={onDone} style={{ margin: 32, marginBottom: 32 + bottom }} />
    </Page>
  );
}

/**
 * The radius of 999 is more than half of the sides used here, which makes the square halo and disc
 * into circles at any window size in practice.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 32 },
  round: { alignItems: 'center', justifyContent: 'center', borderRadius: 999 },
  halo: { marginBottom: 66, backgroundColor: colors.highlight },
  disc: { width: '72%', height: '72%', backgroundColor: colors.primary },
  title: { textAlign: 'center', marginBottom: 16 },
  centred: { textAlign: 'center' },
});
