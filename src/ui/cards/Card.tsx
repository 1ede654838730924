import { type PropsWithChildren, type ReactNode, useId, useState } from 'react';
import { Animated, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isBrowser, selectByPlatform } from '@/platform/operatingSystem';
import { BrowserTouchArea } from '../accessibility/BrowserTouchArea';
import { styled, theme } from '../theme/styled';
import { ElevationShadow } from './ElevationShadow';

interface CardProps {
  onPress?: () => void;
  /** Lies above everything, and takes its own touches. */
  overlay?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

const resting = 2;
const lifted = 8;

/**
 * A card that rises while it is pressed. All of it is one button: nothing inside can be pressed by itself. Without an
 * `accessibilityLabel` all of its texts name it.
 */
export function Card({
  onPress,
  overlay,
  style,
  testID,
  accessibilityLabel,
  accessibilityHint,
  children,
}: PropsWithChildren<CardProps>) {
  const hintId = useId();
  const [elevation] = useState(() => new Animated.Value(resting));
  const moveTo = (toValue: number) =>
    Animated.timing(elevation, { toValue, duration: 200, useNativeDriver: !isBrowser }).start();

  return (
    <Surface style={[style, { elevation }]} testID={testID}>
      <ElevationShadow elevation={elevation} />
      {onPress ? (
        <PressableContent
          accessibilityRole="button"
          accessibilityLabel={accessibilityLabel}
          accessibilityHint={accessibilityHint}
          {...(isBrowser && { 'aria-describedby': accessibilityHint && hintId })}
          android_ripple={{ foreground: true }}
          onPress={onPress}
          onPressIn={() => moveTo(lifted)}
          onPressOut={() => moveTo(resting)}
        >
          {({ pressed }) => (
            <>
              {children}
              {pressed && <View style={styles.pressed} />}
              {isBrowser && <BrowserTouchArea hint={accessibilityHint} hintId={hintId} />}
            </>
          )}
        </PressableContent>
      ) : (
        <Content>{children}</Content>
      )}
      {overlay}
    </Surface>
  );
}

const Surface = styled(Animated.View, {
  backgroundColor: 'white',
  borderRadius: theme.styles.borderRadius,
  ...selectByPlatform({
    ios: {
      shadowColor: 'black',
      shadowOffset: { width: 0, height: 8 },
      shadowRadius: 8,
      shadowOpacity: 0.3,
    },
    android: {},
  }),
});

/** Fills a card that is higher, so that all of it can be pressed. */
const body = { flexGrow: 1, borderRadius: theme.styles.borderRadius, overflow: 'hidden' } as const;
const Content = styled(View, body);
const PressableContent = styled(Pressable, body);

const styles = StyleSheet.create({
  // Browsers drop a click whose target has gone when the button is released.
  pressed: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.06)', pointerEvents: 'none' },
});
