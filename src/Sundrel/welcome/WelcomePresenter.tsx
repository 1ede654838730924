/*
 * Lays two pages side by side in a strip twice as wide as the window and slides between them, with
 * a header that fades in for the second. The greeting starts a slide or opens the dialog of
 * default services. From the dialog, the user keeps the bundle or goes on to the second page to
 * modify it. Which way the second page was reached decides what its button calls.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isBrowser } from '@/platform/operatingSystem';
import { clipped } from '@/ui/modal/clipped';
import { useAnimatedValue } from '@/ui/motion/animatedValue';
import { useDimensions } from '@/ui/screen/useDimensions';
import type { CoverageBundle } from '../data/coverage';
import { Page } from '../kit/Page';
import { ScreenHeader } from '../parts/ScreenHeader';
import { DefaultServicesDialog } from './DefaultServicesDialog';
import { HowItWorks } from './HowItWorks';
import { OnboardingPicture } from './OnboardingPicture';
import { Welcome } from './Welcome';

interface WelcomePresenterProps {
  activeBundle: CoverageBundle;
  onViewDefaultBundle: () => void;
  onCustomizeBundle: () => void;
  onCustomizeDefaultBundle: () => void;
  /** Says whether it was saved. */
  onKeepDefaultBundle: () => Promise<boolean>;
}

type PageName = 'welcome' | 'howItWorks';

/**
 * Milliseconds for the slide and the header's fade, which therefore end together, and for the wait
 * after the dialog is told to close.
 */
const duration = 500;

export function WelcomePresenter({ activeBundle, ...on }: WelcomePresenterProps) {
  const { width } = useDimensions().window;
  const { bottom } = useSafeAreaInsets();
  // The page at rest, or 'both' during a slide, when neither page may be hidden.
  const [inView, setInView] = useState<PageName | 'both'>('welcome');
  // Set when the second page first comes to rest and not reset, so going back and forth leaves
  // `shouldAnimate` true.
  const [isRevealed, setRevealed] = useState(false);
  const [isDialogVisible, setDialogVisible] = useState(false);
  const [isModifyingDefault, setModifyingDefault] = useState(false);
  const slide = useAnimatedValue(0);
  const headerOpacity = useAnimatedValue(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Leaving the screen within the wait of `modifyDefaults` cancels the slide that was to follow.
  useEffect(() => () => clearTimeout(timer.current), []);

  // Shows both pages before moving, since the one about to enter has `display: 'none'` until then,
  // and hides the other one again at the end.
  const slideTo = (page: PageName) => {
    const toValue = page === 'welcome' ? 0 : 1;
    setInView('both');
    Animated.timing(headerOpacity, { toValue, duration, useNativeDriver: !isBrowser }).start();
    // This value drives `left`, a layout property, which the native driver can't animate. The
    // header's opacity can use that driver outside the browser.
    Animated.timing(slide, {
      toValue,
      duration,
      easing: Easing.out(Easing.ease),
      useNativeDriver: false,
    }).start(({ finished }) => {
      // A slide that is interrupted, for example by pressing back halfway, reports `finished:
      // false`. The newer slide then settles `inView`; without this check the old one would hide a
      // page that is still moving.
      if (!finished) return;
      setInView(page);
      if (page === 'howItWorks') setRevealed(true);
    });
  };
  const showHowItWorks = () => slideTo('howItWorks');
  const showWelcome = () => {
    // Otherwise a later 'Show me how' would still lead to the customizing of the default bundle.
    setModifyingDefault(false);
    slideTo('welcome');
  };
  // The cart is set to the default bundle before the dialog opens, because keeping it saves what
  // the cart holds.
  const viewDefaults = () => {
    on.onViewDefaultBundle();
    setDialogVisible(true);
  };
  // Closes the dialog first and starts the slide 500 ms later, so that the two don't run at once.
  const modifyDefaults = () => {
    setDialogVisible(false);
    timer.current = setTimeout(() => {
      setModifyingDefault(true);
      showHowItWorks();
    }, duration);
  };

  // With a width of 400, `left` goes from 0 to -400, which moves the second page into the window;
  // at 0.5 it is -200.
  const left = slide.interpolate({ inputRange: [0, 1], outputRange: [0, -width] });
  // The page beside the screen is out of reach for the keyboard and the screen reader, too.
  const pageStyle = (other: PageName) => [styles.page, inView === other && styles.away];
  return (
    <Page>
      <Animated.View style={{ opacity: headerOpacity }}>
        <ScreenHeader showBackButton={inView !== 'welcome'} onPressBack={showWelcome} />
      </Animated.View>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
        <View aria-hidden style={styles.picture}>
          <OnboardingPicture side={0.8 * width} />
        </View>
        <Animated.View style={[styles.strip, { left, width: 2 * width }]}>
          <View style={{ width }}>
            <View style={pageStyle('howItWorks')}>
              <Welcome onPrimaryAction={showHowItWorks} onSecondaryAction={viewDefaults} />
            </View>
          </View>
          <View style={{ width }}>
            <View style={pageStyle('welcome')}>
              <HowItWorks
                shouldAnimate={isRevealed}
                onPressButton={isModifyingDefault ? on.onCustomizeDefaultBundle : on.onCustomizeBundle}
              />
            </View>
          </View>
        </Animated.View>
      </ScrollView>
      <DefaultServicesDialog
        visible={isDialogVisible}
        bundle={activeBundle}
        onClose={() => setDialogVisible(false)}
        onKeep={on.onKeepDefaultBundle}
        onModify={modifyDefaults}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, ...clipped },
  picture: { alignItems: 'center' },
  strip: { flexGrow: 1, flexDirection: 'row' },
  page: { flexGrow: 1, justifyContent: 'space-between', gap: 16, paddingHorizontal: 32, paddingBottom: 16 },
  away: { display: 'none' },
});
