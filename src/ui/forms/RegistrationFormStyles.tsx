import type { ComponentProps } from 'react';
import {
  KeyboardAvoidingView,
  type KeyboardAvoidingViewProps,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  type TextProps,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIOS } from '@/platform/operatingSystem';
import { Announced } from '../accessibility/Announced';
import { HEIGHT } from '../header/headerOptions';
import { useCoveredEdge } from '../screen/useCoveredEdge';
import { Body, Title2 } from '../text/typography';
import { styled, theme } from '../theme/styled';
import { keepFocus } from './keepFocus';

/** The whole body of a screen; it stays above the keyboard. */
export const Container = (props: KeyboardAvoidingViewProps) => (
  <KeyboardAvoidingView
    behavior={isIOS ? 'padding' : 'height'}
    keyboardVerticalOffset={HEIGHT + useSafeAreaInsets().top}
    {...props}
    style={[styles.container, props.style]}
  />
);

/** Scrolls the form when it is higher than the screen. */
export const FlexContainer = ({ contentContainerStyle, ...props }: ScrollViewProps) => (
  <ScrollView
    {...keepFocus}
    {...props}
    contentContainerStyle={[
      styles.content,
      // The pill at the end has a margin of its own.
      { paddingBottom: 12 + useCoveredEdge() },
      contentContainerStyle,
    ]}
  />
);

export const Title = (props: TextProps) => (
  <Title2 accessibilityRole="header" {...props} style={[styles.title, props.style]} />
);

export const Prompt = styled(Body, { marginBottom: 24 });

const RedText = styled(Body, {
  textAlign: 'center',
  marginVertical: 8,
  color: theme.colors.destructiveAction,
});

/** What went wrong; the screen reader says it at once. */
export const ErrorText = (props: Omit<ComponentProps<typeof Announced>, 'as'>) => (
  <Announced as={RedText} accessibilityRole="alert" {...props} />
);

/** Holds the buttons, at the lower end of a `FlexContainer`. */
export const BottomView = styled(View, { marginTop: 'auto', paddingTop: 16 });

const styles = StyleSheet.create({
  container: { flex: 1 },
  content: { flexGrow: 1, padding: 24 },
  title: { marginBottom: 8 },
});
