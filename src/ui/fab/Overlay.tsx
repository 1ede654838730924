import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, type HostInstance, Pressable, StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { focusTarget } from '../modal/focusTarget';
import { useModalFocus } from '../modal/useModalFocus';
import { useAnimatedValue } from '../motion/animatedValue';
import { Background } from './Background';

interface OverlayProps {
  /** Of the middle of the button's right end, from the edges of the window. */
  right: number;
  bottom: number;
  radius: number;
  /** The whole width of the button, when it is known. */
  cutoutWidth?: number;
  mounted: boolean;
  open: boolean;
  /** Called when it has faded in. */
  setShown: () => void;
  /** Closes it after a press on the button, unless `onPressCutout` is given. */
  setOpen: (isOpen: boolean) => void;
  onPressCutout?: () => void;
  /** What the button in the cut-out is called, when it isn't the support button. */
  cutoutLabel?: string;
  content: ReactNode;
}

const fade = { duration: 150, easing: Easing.inOut(Easing.ease), useNativeDriver: false };

/** A coach mark: all is dark but a floating button and the content. Draw it in a `Portal`. */
export const Overlay = (props: OverlayProps) => (props.mounted ? <Layer {...props} /> : null);

function Layer({ right, bottom, radius, cutoutWidth, open, content, ...props }: OverlayProps) {
  const opacity = useAnimatedValue(0);
  const [isGone, setGone] = useState(!open);
  const onFadedIn = useEffectEvent(props.setShown);
  useEffect(() => {
    if (open) setGone(false);
    const animation = Animated.timing(opacity, { ...fade, toValue: open ? 1 : 0 });
    animation.start(({ finished }) => finished && (open ? onFadedIn() : setGone(true)));
    return () => animation.stop();
  }, [open, opacity]);

  const layer = useRef<HostInstance>(null);
  useModalFocus(layer, layer, open);

  const width = cutoutWidth ?? 2 * radius;
  return (
    <Animated.View
      ref={layer}
      {...focusTarget}
      aria-hidden={!open}
      accessibilityViewIsModal={open}
      style={[styles.layer, { opacity }, !open && styles.untouchable, !open && isGone && styles.gone]}
    >
      <Background
        style={StyleSheet.absoluteFill}
        radius={1.5 * radius}
        right={right}
        bottom={bottom}
        cutoutWidth={width - 2 * radius}
      />
      {content}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={props.cutoutLabel ?? localize('LABEL')('Live Support')}
        accessibilityHint={localize('LABEL')('Dismiss overlay')}
        testID="overlay-cutout"
        onPress={() => (props.onPressCutout ? props.onPressCutout() : props.setOpen(false))}
        style={[styles.cutout, { right: right - radius, bottom: bottom - radius, width, height: 2 * radius }]}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  untouchable: { pointerEvents: 'none' },
  gone: { display: 'none' },
  cutout: { position: 'absolute' },
});
