import { type Ref, useId, useState } from 'react';
import {
  type AccessibilityRole,
  type AccessibilityState,
  type HostInstance,
  type LayoutChangeEvent,
  type StyleProp,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';
import { isBrowser, isIOS } from '@/platform/operatingSystem';
import { BrowserTouchArea, spacePresses } from './BrowserTouchArea';
import { calculateHitSlop, type HitSlop } from './calculateHitSlop';

export interface TouchableProps extends Omit<TouchableOpacityProps, 'style'> {
  style?: StyleProp<ViewStyle>;
  ref?: Ref<HostInstance>;
  /** Without it, the control can be hit on at least 48 by 48 points. */
  hitSlop?: HitSlop;
}

/** With these an iPhone's screen reader would read a control like plain text. */
const unknownToIPhones: AccessibilityRole[] = ['menuitem', 'tab', 'combobox'];

/** A control that dims while it is pressed. */
export function Touchable({ hitSlop, onLayout, children, ...props }: TouchableProps) {
  const [missing, setMissing] = useState<HitSlop>();
  const hintId = useId();
  const { accessibilityRole = 'button', accessibilityHint } = props;
  const isUnknown = isIOS && !isBrowser && unknownToIPhones.includes(accessibilityRole);
  const slop = hitSlop ?? missing;

  const measure = (event: LayoutChangeEvent) => {
    const { height, width } = event.nativeEvent.layout;
    setMissing(height < 48 || width < 48 ? calculateHitSlop(height, width) : undefined);
    onLayout?.(event);
  };

  return (
    <TouchableOpacity
      {...props}
      accessibilityRole={isUnknown ? 'button' : accessibilityRole}
      hitSlop={slop}
      onLayout={measure}
      {...(isBrowser && {
        'aria-describedby': accessibilityHint && hintId,
        ...browserState(props.accessibilityState),
        ...spacePresses(props),
      })}
    >
      {isBrowser && (
        <BrowserTouchArea slop={slop} style={props.style} hint={accessibilityHint} hintId={hintId} />
      )}
      {children}
    </TouchableOpacity>
  );
}

/** A browser knows no selected buttons, only pressed ones. */
const browserState = (state?: AccessibilityState) =>
  state && {
    'aria-checked': state.checked,
    'aria-pressed': state.selected,
    'aria-disabled': state.disabled,
  };
