import { memo, type PropsWithChildren, type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type HostInstance,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isBrowser } from '@/platform/operatingSystem';
import { clipped } from '../modal/clipped';
import { focusTarget } from '../modal/focusTarget';
import { OutsideArea } from '../modal/OutsideArea';
import { useDismissByBack } from '../modal/useDismissByBack';
import { useKeyboardOverlap } from '../modal/useKeyboardOverlap';
import { useModalFocus } from '../modal/useModalFocus';
import { useSecondTapGuard } from '../modal/useSecondTapGuard';
import { useDimensions } from '../screen/useDimensions';
import { styled, theme } from '../theme/styled';
import { heightOf, type SnapPoint } from './restingHeight';
import { handleHeight, useSheetMotion } from './useSheetMotion';

export interface DraggableSheetProps {
  isOpen: boolean;
  /** Called each time the sheet has closed, whatever closed it. */
  onClosed?: () => void;
  snapPoints: readonly SnapPoint[];
  /** The snap point at which it opens. */
  startsAt?: number;
  /** By dragging it down, a press on the backdrop or the back button. */
  isClosable?: boolean;
  /** Names it as a dialog. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /** In place of children: content of which only a part scrolls. That part takes `onScroll`. */
  drawScrolling?: (onScroll: ScrollViewProps['onScroll']) => ReactNode;
}

/** A sheet that the user drags from one height to another. It fills its parent: draw it in a `Portal`. */
export function DraggableSheet({
  isOpen,
  onClosed,
  snapPoints,
  startsAt = 0,
  isClosable = true,
  label,
  style,
  contentStyle,
  drawScrolling,
  children,
}: PropsWithChildren<DraggableSheetProps>) {
  const insets = useSafeAreaInsets();
  const windowHeight = useDimensions().window.height;
  const [layerHeight, setLayerHeight] = useState(windowHeight);
  const [contentHeight, setContentHeight] = useState(0);
  const keyboard = useKeyboardOverlap(layerHeight);
  const available = layerHeight - insets.top;

  const { shown, isUp, isDrawn, isDragged, height, drag, onScroll, raise, lower } = useSheetMotion({
    heights: snapPoints.map((point) => heightOf(point, contentHeight + handleHeight, available)),
    startsAt,
    layerHeight,
    available,
    lift: keyboard,
    isClosable,
    onClosed,
  });

  useEffect(() => (isOpen ? raise() : lower()), [isOpen, raise, lower]);
  const guard = useSecondTapGuard(isUp);
  useDismissByBack(isUp, isClosable ? lower : undefined);

  const layer = useRef<HostInstance>(null);
  const sheet = useRef<HostInstance>(null);
  useModalFocus(layer, sheet, isUp, isClosable ? lower : undefined);

  const opacity = shown.interpolate({
    inputRange: [0, height || 1],
    outputRange: [0, 0.5],
    extrapolate: 'clamp',
  });
  return (
    <View
      ref={layer}
      accessibilityViewIsModal={isUp}
      role={label ? 'dialog' : undefined}
      aria-label={label}
      onLayout={({ nativeEvent }) => nativeEvent.layout.height && setLayerHeight(nativeEvent.layout.height)}
      style={[StyleSheet.absoluteFill, styles.layer, !isDrawn && styles.hidden, guard]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, { opacity }]} />
      <OutsideArea onPress={isClosable ? lower : undefined} />
      <Sheet
        ref={sheet}
        {...focusTarget}
        {...drag}
        style={[{ height: available }, style, { transform: [{ translateY: Animated.multiply(shown, -1) }] }]}
      >
        <View style={[{ height: height - keyboard }, isDragged && styles.untouchable]}>
          <View style={styles.handle} />
          {drawScrolling ? (
            drawScrolling(onScroll)
          ) : (
            <ScrollView
              bounces={false}
              keyboardShouldPersistTaps="always"
              scrollEventThrottle={16}
              onScroll={onScroll}
              onContentSizeChange={(_width, newHeight) => setContentHeight(newHeight)}
              contentContainerStyle={[{ paddingBottom: insets.bottom }, contentStyle]}
            >
              <Content isOpen={isOpen}>{children}</Content>
            </ScrollView>
          )}
        </View>
      </Sheet>
    </View>
  );
}

/** While it slides away it stays as it was: what closes a sheet often changes what the sheet is about. */
const Content = memo(
  ({ children }: PropsWithChildren<{ isOpen: boolean }>) => children,
  (_, next) => !next.isOpen,
);

const Sheet = styled(Animated.View, {
  position: 'absolute',
  top: '100%',
  left: 0,
  right: 0,
  borderTopLeftRadius: 13,
  borderTopRightRadius: 13,
  backgroundColor: theme.colors.bottomSheetColor,
  // In a browser, selecting text would end the drag.
  ...(isBrowser && { userSelect: 'none' }),
});

const styles = StyleSheet.create({
  layer: clipped,
  hidden: { display: 'none' },
  untouchable: { pointerEvents: 'none' },
  backdrop: { backgroundColor: 'black' },
  handle: { height: handleHeight },
});
