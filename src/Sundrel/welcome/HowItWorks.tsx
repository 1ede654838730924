/*
 * Explains the programme in three numbered cards above a button, and reveals them in turn when
 * asked to. Every card has a progress from 0 to 1 that drives both its position and its colours;
 * the button has its own offset and opacity. Until shouldAnimate is true, the cards stay greyed
 * and 16 too low, and the button is invisible.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useAnimatedValue } from '@/ui/motion/animatedValue';
import { Button } from '../kit/Button';
import { colors } from '../kit/colors';
import { textStyles } from '../kit/Text';
import { BulletCard } from './BulletCard';

const steps = [
  { verb: 'Review', rest: 'the available services to allocate your 100 points' },
  { verb: 'Select', rest: 'the services that are most important to you' },
  { verb: 'Enjoy', rest: 'the perfect blend of services as unique as you are' },
];

/**
 * Each step waits and then moves for the same time, 582.5 ms together, so three cards and the
 * button take 2330 ms. The native driver can't animate colours or top, hence it is off.
 */
const beat = { delay: 291.25, duration: 291.25, useNativeDriver: false };

interface HowItWorksProps {
  onPressButton: () => void;
  /** Reveals the cards one by one, then the button. */
  shouldAnimate: boolean;
}

export function HowItWorks({ onPressButton, shouldAnimate }: HowItWorksProps) {
  // Created once and kept in state; new values on each render would throw the progress away and
  // restart the effect.
  const [cards] = useState(() => steps.map((step) => ({ ...step, progress: new Animated.Value(0) })));
  const top = useAnimatedValue(100);
  const opacity = useAnimatedValue(0);

  useEffect(() => {
    if (!shouldAnimate) return;
    // The cards follow one another, and the button rises and fades in only after the last of them.
    const reveal = Animated.sequence([
      ...cards.map(({ progress }) => Animated.timing(progress, { ...beat, toValue: 1 })),
      Animated.parallel([
        Animated.timing(top, { ...beat, toValue: 0, easing: Easing.elastic(1) }),
        Animated.timing(opacity, { ...beat, toValue: 1 }),
      ]),
    ]);
    reveal.start();
    // Stops the sequence on unmounting or when shouldAnimate changes.
    return () => reveal.stop();
  }, [shouldAnimate, cards, top, opacity]);

  return (
    <>
      <View style={styles.cards}>
        {cards.map(({ verb, rest, progress }, index) => {
          // Fades from the disabled colour to the given one along with the card's rise: at a
          // progress of 0.5 the card is 8 too low and its colours are halfway.
          const towards = (color: string) =>
            progress.interpolate({ inputRange: [0, 1], outputRange: [colors.disabled, color] });
          return (
            <Animated.View
              key={verb}
              style={{ top: progress.interpolate({ inputRange: [0, 1], outputRange: [16, 0] }) }}
            >
              <BulletCard index={index + 1} borderColor={towards(colors.primary)}>
                <Animated.Text style={[textStyles.body1, { color: towards(colors.onBackground) }]}>
                  <Animated.Text style={[styles.verb, { color: towards(colors.primary) }]}>
                    {verb}
                  </Animated.Text>{' '}
                  {rest}
                </Animated.Text>
              </BulletCard>
            </Animated.View>
          );
        })}
      </View>
      <Animated.View style={{ top, opacity }}>
        <Button title="Let's do it" onPress={onPressButton} />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  cards: { flexGrow: 1, justifyContent: 'space-evenly', gap: 8 },
  verb: { fontWeight: '500' },
});
