/*
 * Shows the actions of a floating button as a modal layer: a dimmed area, the rows of actions and
 * a close button at the lower right. The parent owns `isOpen`, and `useReveal` turns it into a
 * progress value and a flag that keeps the layer mounted while it is still drawn. The ways out all
 * call `onClose`, after which the parent is expected to pass `isOpen` as false.
 */
import X from 'lucide-react-native/icons/x';
import { type ReactNode, useRef } from 'react';
import {
  Animated,
  Easing,
  type HostInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { localize } from '@/localization/localize';
import { nameInBrowser } from '../accessibility/nameInBrowser';
import { Touchable } from '../accessibility/Touchable';
import { lineIcon } from '../icons/icon';
import { focusTarget } from '../modal/focusTarget';
import { OutsideArea } from '../modal/OutsideArea';
import { useDismissByBack } from '../modal/useDismissByBack';
import { useModalFocus } from '../modal/useModalFocus';
import { useReveal } from '../modal/useReveal';
import { useSecondTapGuard } from '../modal/useSecondTapGuard';
import { Portal } from '../portal/Portal';
import { SubheadEmphasized } from '../text/typography';
import { isDarkThemeEnable } from '../theme/isDarkThemeEnable';
import { inset, radius } from './measures';

const CloseIcon = lineIcon(X);

export interface SpeedDialAction {
  /**
   * A function, called on each render of its row; the result is centred in a circle 48 points
   * wide.
   */
  icon: () => ReactNode;
  /**
   * Visible text, spoken name and React key at once, so labels within one dial must differ.
   */
  label: string;
  onPress: () => void;
  /** Of the small round button, and of the label's box. */
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<ViewStyle>;
  /**
   * Black when absent, to suit the white box that the label has by default.
   */
  labelTextColor?: string;
}

interface SpeedDialProps {
  label: string;
  isOpen: boolean;
  /** Called by its main button, an action, a tap beside it and the back button. */
  onClose: () => void;
  actions: readonly SpeedDialAction[];
  backgroundColor: string;
  foregroundColor: string;
  /**
   * Space under the close button besides `inset`: with 34 the button stands 34 + 16 = 50 points
   * above the layer's lower edge.
   */
  paddingBottom: number;
}

const motion = { duration: 200, easing: Easing.out(Easing.ease), useNativeDriver: false };

/** The actions of a floating button, above it and over the whole window. */
export function SpeedDial(props: SpeedDialProps) {
  const { progress, isDrawn } = useReveal(props.isOpen, motion);
  // Stays above the early return, since hooks must run in the same order on every render, also
  // while nothing is drawn.
  useDismissByBack(props.isOpen, props.onClose);
  if (!isDrawn) return null;
  return (
    <Portal>
      <Layer {...props} progress={progress} />
    </Portal>
  );
}

/**
 * Apart from `SpeedDial` so that its refs and its focus handling begin when the layer is mounted
 * and end when it goes.
 */
function Layer({ isOpen, onClose, progress, ...dial }: SpeedDialProps & { progress: Animated.Value }) {
  const layer = useRef<HostInstance>(null);
  const actions = useRef<HostInstance>(null);
  // Goes last in the layer's style list, so what it sets overrides the styles before it.
  const guard = useSecondTapGuard(isOpen);
  useModalFocus(layer, actions, isOpen, onClose);
  // The same progress drives the fade and the slide: at 0.25 the actions are 18 points below their
  // final place, at 1 they have reached it.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [24, 0] });
  return (
    <Animated.View
      ref={layer}
      role="dialog"
      aria-label={nameInBrowser(dial.label)}
      accessibilityViewIsModal={isOpen}
      style={[styles.layer, { opacity: progress, paddingBottom: dial.paddingBottom + inset }, guard]}
    >
      <OutsideArea
        onPress={onClose}
        style={{ backgroundColor: isDarkThemeEnable() ? '#000000cc' : '#00000099' }}
      />
      <Animated.View {...focusTarget} ref={actions} style={[styles.actions, { transform: [{ translateY }] }]}>
        {dial.actions.map((action) => (
          <Action key={action.label} action={action} onClose={onClose} />
        ))}
      </Animated.View>
      <Touchable
        accessibilityLabel={localize('BUTTON')('Close')}
        onPress={onClose}
        style={[styles.main, { backgroundColor: dial.backgroundColor, borderColor: dial.foregroundColor }]}
      >
        <CloseIcon width={26} height={26} fill={dial.foregroundColor} />
      </Touchable>
    </Animated.View>
  );
}

const Action = ({ action, onClose }: { action: SpeedDialAction; onClose: () => void }) => (
  <Touchable
    accessibilityLabel={action.label}
    style={styles.action}
    onPress={() => {
      // Closing comes first, so an action that throws has still asked the parent to close the
      // dial.
      onClose();
      action.onPress();
    }}
  >
    <View style={[styles.label, action.labelStyle]}>
      <SubheadEmphasized style={{ color: action.labelTextColor ?? 'black' }}>
        {action.label}
      </SubheadEmphasized>
    </View>
    <View style={[styles.small, action.style]}>{action.icon()}</View>
  </Touchable>
);

/**
 * A radius of half the size gives a circle, 24 for a size of 48. `as const` keeps 'center' a
 * literal type, as the style types demand.
 */
const round = (size: number) =>
  ({
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
  }) as const;

/**
 * `box-none` lets the list's own empty space pass taps through to the dimmed area behind it, so a
 * tap between two actions closes the dial while the rows still take theirs.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    paddingHorizontal: 8,
  },
  actions: {
    maxWidth: '100%',
    alignItems: 'flex-end',
    gap: 12,
    marginBottom: 16,
    marginRight: 4,
    pointerEvents: 'box-none',
  },
  action: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: {
    flexShrink: 1,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: 'white',
  },
  small: { ...round(48), backgroundColor: 'white' },
  main: { ...round(2 * radius), borderWidth: 2 },
});
