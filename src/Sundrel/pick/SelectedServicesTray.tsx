/*
 * Shows the selected services in a panel that slides up over the screen, with a summary and its
 * button at the end. The outer component drives the slide and the dismissal by the back button,
 * and mounts the panel through a portal while there is something to draw. The panel turns the
 * shared progress into a position and takes care of focus. Closing goes through onClose, after
 * which the parent must lower isUp.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useRef } from 'react';
import { Animated, Easing, type HostInstance, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { nameInBrowser } from '@/ui/accessibility/nameInBrowser';
import { clipped } from '@/ui/modal/clipped';
import { focusTarget } from '@/ui/modal/focusTarget';
import { useDismissByBack } from '@/ui/modal/useDismissByBack';
import { useModalFocus } from '@/ui/modal/useModalFocus';
import { useReveal } from '@/ui/modal/useReveal';
import { Portal } from '@/ui/portal/Portal';
import { useDimensions } from '@/ui/screen/useDimensions';
import type { Coverage } from '../data/coverage';
import { colors } from '../kit/colors';
import { Text } from '../kit/Text';
import { CartItem } from '../parts/CartItem';
import { CartSummary } from '../parts/CartSummary';

interface SelectedServicesTrayProps {
  isUp: boolean;
  coverages: Coverage[];
  onClose: () => void;
  onFinish: () => void;
}

const slide = { duration: 250, easing: Easing.out(Easing.ease), useNativeDriver: false };

/** The cart, over the whole screen and its header. */
export function SelectedServicesTray(props: SelectedServicesTrayProps) {
  // The two flags differ during the slide down: isUp is false at once, while isDrawn has to stay
  // true until the panel is out of sight, or it would vanish without moving.
  const { progress, isDrawn } = useReveal(props.isUp, slide);
  useDismissByBack(props.isUp, props.onClose);
  return <Portal>{isDrawn && <Panel {...props} progress={progress} />}</Portal>;
}

/**
 * Kept apart from the tray so that its hooks, such as the one for focus, run only while the panel
 * is drawn.
 */
function Panel({
  isUp,
  coverages,
  onClose,
  onFinish,
  progress,
}: SelectedServicesTrayProps & { progress: Animated.Value }) {
  const { height } = useDimensions().window;
  const { top } = useSafeAreaInsets();
  const panel = useRef<HostInstance>(null);
  useModalFocus(panel, panel, isUp, onClose);
  // At 0 the panel lies a full window plus the top inset below its place, at 1 it is in place.
  // With a height of 800 and an inset of 47 it starts at 847 and is at 423.5 halfway.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height + top, 0] });
  return (
    <View
      ref={panel}
      {...focusTarget}
      role="dialog"
      aria-label={nameInBrowser('Selected Services')}
      accessibilityViewIsModal={isUp}
      style={styles.layer}
    >
      <Animated.View style={[styles.panel, { transform: [{ translateY }] }]}>
        <Pressable
          accessibilityRole="button"
          onPress={onClose}
          style={[styles.header, { paddingTop: top + 12 }]}
        >
          <ChevronDown color={colors.onPrimary} aria-hidden />
          <Text variant="title2" style={styles.title}>
            Selected Services ({coverages.length})
          </Text>
        </Pressable>
        <ScrollView contentContainerStyle={styles.items}>
          {coverages.map((coverage) => (
            <CartItem key={coverage.productCode} coverage={coverage} />
          ))}
        </ScrollView>
        <CartSummary onPress={onFinish} />
      </Animated.View>
    </View>
  );
}

/**
 * The layer fills its parent and stays put while the panel moves inside it. The header's own top
 * padding of inset plus 12 overrides the general 16, so its colour reaches under the status bar.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, ...clipped },
  panel: { flex: 1, backgroundColor: colors.background },
  header: { gap: 24, padding: 16, backgroundColor: colors.primary },
  title: { color: colors.onPrimary },
  items: { gap: 8, padding: 16 },
});
