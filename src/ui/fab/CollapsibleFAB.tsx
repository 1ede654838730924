/*
 * Draws a round button that fades and scales with `visible` and stretches into a pill when
 * `extended`. Two independent reveals supply the progress values, one for opacity and scale, the
 * other for the maximum widths of the body and the label. The body sits inside a tooltip whose
 * open state lives here, while visibility and extension belong to the parent.
 */
import { type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  TouchableHighlight,
  View,
  type ViewStyle,
} from 'react-native';
import { deferRendering } from '../loading/deferRendering';
import { useReveal } from '../modal/useReveal';
import { useDimensions } from '../screen/useDimensions';
import { getFontBasedScale } from '../text/getFontBasedScale';
import { Subhead } from '../text/typography';
import { useTheme } from '../theme/ThemeProvider';
import { CustomTooltip } from './CustomTooltip';
import { radius } from './measures';

interface CollapsibleFABProps {
  label: string;
  accessibilityHint?: string;
  icon: ReactNode;
  color: string;
  /** Of the border and the label. */
  accentColor: string;
  visible: boolean;
  extended?: boolean;
  onPress: () => void;
  /**
   * Measures the animated body, so it can fire repeatedly while the button widens or narrows.
   */
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
  isTooltipEnabled?: boolean;
  addAccountTooltipText?: string;
  arrowStyleTooltip?: StyleProp<ViewStyle>;
  topAdjustmentTooltip?: number;
}

/**
 * 2 * 28 = 56 points across. Less the border on both sides, the icon's cell is 56 - 4 = 52 wide,
 * which keeps the icon centred while the label is closed.
 */
const size = 2 * radius;
const border = 2;
/**
 * The native driver can't animate layout properties such as `maxWidth`, so both reveals run on the
 * JavaScript side.
 */
const motion = { duration: 200, easing: Easing.inOut(Easing.ease), useNativeDriver: false };
/**
 * Has to be made outside the component: a new component type on each render would remount the
 * whole button.
 */
const DeferredView = deferRendering(View, { frames: 1 });

/** A round floating button that widens to show its label. */
export function CollapsibleFAB({
  label,
  icon,
  color,
  accentColor,
  visible,
  extended,
  ...props
}: CollapsibleFABProps) {
  const { highlightUnderlay } = useTheme().colors;
  const { progress: visibility, isDrawn } = useReveal(visible, motion);
  // An empty label never widens the button, even with `extended` set.
  const { progress: width } = useReveal(Boolean(extended && label), motion);
  const { width: screenWidth } = useDimensions().screen;
  // Animates a ceiling instead of a width, because the label's natural width isn't known here; the
  // content stops growing once it fits. On a screen 400 wide the body's ceiling goes from 56 to
  // 400, and is 228 at progress 0.5.
  const upToScreenWidth = (from: number) =>
    width.interpolate({ inputRange: [0, 1], outputRange: [from, screenWidth] });

  const [isToolTipVisible, setToolTipVisible] = useState(false);
  // Runs only when the flag changes, so a tooltip that the user closed stays closed through later
  // renders until the flag goes off and on again.
  useEffect(() => {
    if (props.isTooltipEnabled) setToolTipVisible(true);
  }, [props.isTooltipEnabled]);

  // Touches stop as soon as `visible` is false, so a button that is fading out can't be pressed;
  // `display: 'none'` waits until `isDrawn` is false, or the fade would be cut off.
  return (
    <DeferredView style={[props.style, !visible && styles.untouchable, !isDrawn && styles.gone]}>
      <CustomTooltip
        messageText={props.addAccountTooltipText}
        isToolTipVisible={isToolTipVisible}
        onTooltipClose={() => setToolTipVisible(false)}
        arrowStyle={props.arrowStyleTooltip}
        topAdjustment={props.topAdjustmentTooltip}
      >
        <Animated.View
          onLayout={props.onLayout}
          style={[
            styles.body,
            { backgroundColor: color, borderColor: accentColor, maxWidth: upToScreenWidth(size) },
            { opacity: visibility, transform: [{ scale: visibility }] },
          ]}
        >
          <TouchableHighlight
            accessibilityRole="button"
            accessibilityLabel={label}
            accessibilityHint={props.accessibilityHint}
            underlayColor={highlightUnderlay}
            onPress={props.onPress}
            style={styles.touchable}
          >
            <View style={styles.content}>
              <View style={styles.icon}>{icon}</View>
              <Animated.View style={[styles.labelRoom, { maxWidth: upToScreenWidth(0), opacity: width }]}>
                <Subhead numberOfLines={1} style={[styles.label, { color: accentColor }]}>
                  {label}
                </Subhead>
              </Animated.View>
            </View>
          </TouchableHighlight>
        </Animated.View>
      </CustomTooltip>
    </DeferredView>
  );
}

/**
 * The label's room may shrink and hides its overflow, so a long label is cut off and the icon
 * keeps its full width.
 */
const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
  gone: { display: 'none' },
  body: {
    alignSelf: 'flex-end',
    height: size * getFontBasedScale(0.35),
    borderRadius: radius,
    borderWidth: border,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.2)',
    elevation: 1,
  },
  touchable: { flex: 1, minWidth: size - 2 * border, borderRadius: radius, overflow: 'hidden' },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  icon: { width: size - 2 * border, alignItems: 'center' },
  labelRoom: { flexShrink: 1, overflow: 'hidden' },
  label: { marginRight: 18 },
});
