/*
 * Puts the carousel, its dots and the start buttons on one page for a carrier. The carrier selects
 * the steps and is passed on to the buttons, which choose the next screens by it. The carousel and
 * the dots are tied together by one animated position that is owned here.
 */
import { useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { carousels } from '@/config/carousels';
import type { ScreenProps } from '@/config/routes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { useCarrier } from '@/services/carrier';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { CarouselIndicator } from './CarouselIndicator';
import { HomeButtons } from './HomeButtons';
import { OnboardingCarousel } from './OnboardingCarousel';
import { QB3Buttons } from './QB3Buttons';

/**
 * Chosen once, when the module loads, by the tenant's level. The carrier's own onboarding is a
 * separate setting, which either component looks at later for the screen that follows the consent.
 */
const StartButtons = whiteLabelConfiguration.requiredRegistrationLevel === 'user' ? HomeButtons : QB3Buttons;

/** Introduces the product as the user's carrier sells it. */
export function WelcomeScreen({ route }: Pick<ScreenProps<'WelcomeScreen'>, 'route'>) {
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const stored = useCarrier();
  // A carrier from the route takes precedence over the stored one. The hook above runs in both
  // cases, as hooks must.
  const carrier = route.params?.carrier ?? stored;
  const steps = carousels[carrier.onboardingCarousel];
  // The carousel writes this value and the dots read it. The initialiser creates it once, so both
  // keep the same object from render to render.
  const [position] = useState(() => new Animated.Value(0));

  // The content and the carousel both grow: on a tall screen the carousel takes the spare height,
  // on a low one the whole page scrolls. The padding keeps the buttons clear of the bottom inset.
  return (
    <ScrollView
      bounces={false}
      style={{ backgroundColor: colors.lightBackground }}
      contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
    >
      <OnboardingCarousel
        steps={steps}
        position={position}
        style={[styles.carousel, { backgroundColor: colors.navigationBar }]}
      />
      <CarouselIndicator
        count={steps.length}
        radius={5}
        spacing={8}
        activeColor={colors.primary}
        inactiveColor={colors.carouselIndicatorColor}
        position={position}
        style={styles.indicator}
      />
      <View style={styles.buttons}>
        <StartButtons carrier={carrier} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  carousel: { flexGrow: 1 },
  indicator: { marginTop: 20 },
  buttons: { marginHorizontal: 48, marginVertical: 12 },
});
