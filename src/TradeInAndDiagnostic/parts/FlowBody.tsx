/*
 * Lays out one step as a scrolling container with an optional heading, and hands the buttons to
 * `Container` as bottom elements. Remaining props are passed on first, so what is set here wins
 * over them. `scrollViewProps` merges the other way: a caller's `tabIndex` replaces the one set
 * for browsers.
 */
import type { ComponentProps, PropsWithChildren, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isBrowser } from '@/platform/operatingSystem';
import { AccessibleView } from '@/ui/accessibility/AccessibleView';
import { useKeyboardOverlap } from '@/ui/modal/useKeyboardOverlap';
import { Container } from '@/ui/screen/Container';
import { useDimensions } from '@/ui/screen/useDimensions';
import { Title2 } from '@/ui/text/typography';

interface FlowBodyProps
  extends Pick<ComponentProps<typeof Container>, 'topElements' | 'scrollTo' | 'scrollViewProps'> {
  heading?: string;
  /** They stay in view below what scrolls. */
  buttons?: ReactNode;
  /**
   * The keyboard padding is applied after this, so a `paddingBottom` given here has no effect.
   */
  style?: StyleProp<ViewStyle>;
  showFAB?: boolean;
}

// With the buttons below it, what scrolls may hold nothing that a keyboard can reach.
const byKeyboard = isBrowser ? ({ tabIndex: 0 } as const) : undefined;

/** The body of a step in a flow of tests. Its buttons stay above the keyboard. */
export function FlowBody({
  heading,
  buttons,
  style,
  showFAB = false,
  scrollViewProps,
  children,
  ...container
}: PropsWithChildren<FlowBodyProps>) {
  const { bottom } = useSafeAreaInsets();
  // The bottom inset is taken off first, since the row of buttons pads itself by it. With a window
  // 800 high and an inset of 34, the hook gets 766.
  const paddingBottom = useKeyboardOverlap(useDimensions().window.height - bottom);
  return (
    <AccessibleView style={styles.screen}>
      <Container
        {...container}
        scrollViewProps={{ ...byKeyboard, ...scrollViewProps }}
        style={[style, { paddingBottom }]}
        showFAB={showFAB}
        contentContainerStyle={[styles.content, container.topElements ? styles.belowBar : undefined]}
        bottomElements={
          buttons && <View style={{ paddingHorizontal: 24, paddingBottom: bottom }}>{buttons}</View>
        }
      >
        {heading && <Title2 accessibilityRole="header">{heading}</Title2>}
        {children}
      </Container>
    </AccessibleView>
  );
}

/**
 * `belowBar` follows `content` in the style list, so its top padding of 12 replaces the 24.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingTop: 24, paddingHorizontal: 24, gap: 16 },
  belowBar: { paddingTop: 12 },
});
