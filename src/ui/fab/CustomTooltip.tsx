/*
 * Shows a message bubble above whatever it wraps. Opening it measures the top of the wrapped view
 * in the window, and the bubble is then placed from the window's bottom edge, inside a portal
 * together with an area that catches taps. The parent owns the open state; a tap only calls
 * `onTooltipClose`.
 */
import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { type HostInstance, type StyleProp, View, type ViewStyle } from 'react-native';
import { OutsideArea } from '../modal/OutsideArea';
import { Portal } from '../portal/Portal';
import { useDimensions } from '../screen/useDimensions';
import { Body1 } from '../text/typography';
import { styled, theme } from '../theme/styled';

interface CustomTooltipProps {
  messageText?: string;
  isToolTipVisible: boolean;
  onTooltipClose: () => void;
  arrowStyle?: StyleProp<ViewStyle>;
  /** Moves the bubble down; up when it is negative. */
  topAdjustment?: number;
}

/** A bubble above its children, until the user taps anywhere. */
export function CustomTooltip({
  messageText,
  isToolTipVisible,
  onTooltipClose,
  arrowStyle,
  topAdjustment = 0,
  children,
}: PropsWithChildren<CustomTooltipProps>) {
  const anchor = useRef<HostInstance>(null);
  const { height } = useDimensions().window;
  // Until the measurement arrives the anchor counts as lying at the window's bottom edge.
  const [anchorTop, setAnchorTop] = useState(height);
  useEffect(() => {
    if (isToolTipVisible) anchor.current?.measureInWindow((_, top) => setAnchorTop(top));
  }, [isToolTipVisible]);

  // `collapsable={false}` keeps Android from flattening the wrapper away, which would leave
  // nothing to measure. With a window 800 high, an anchor at 700 and an adjustment of -100,
  // `bottom` is 800 - 700 + 8 + 100 = 208.
  return (
    <View ref={anchor} collapsable={false}>
      {children}
      {isToolTipVisible && (
        <Portal>
          <OutsideArea onPress={onTooltipClose} />
          <Bubble accessibilityRole="alert" style={{ bottom: height - anchorTop + 8 - topAdjustment }}>
            <Message>{messageText}</Message>
            <Arrow style={arrowStyle} />
          </Bubble>
        </Portal>
      )}
    </View>
  );
}

const Bubble = styled(View, {
  position: 'absolute',
  left: 18,
  right: 15,
  padding: 12,
  borderRadius: 4,
  pointerEvents: 'none',
  boxShadow: '0 2px 4px rgba(0, 0, 0, 0.3)',
  backgroundColor: theme.colors.tooltipBackgroundColor,
});

const Message = styled(Body1, { color: theme.colors.white });

/**
 * A box with no content, whose side borders are transparent: the top border is left as a triangle
 * 16 wide and 8 high that points down from the bubble's lower edge.
 */
const Arrow = styled(View, {
  position: 'absolute',
  bottom: -8,
  alignSelf: 'center',
  width: 16,
  borderTopWidth: 8,
  borderLeftWidth: 8,
  borderRightWidth: 8,
  borderLeftColor: theme.colors.transparentColor,
  borderRightColor: theme.colors.transparentColor,
  borderTopColor: theme.colors.tooltipBackgroundColor,
});
