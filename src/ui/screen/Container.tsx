import { type ComponentProps, type PropsWithChildren, type ReactNode, useEffect, useRef } from 'react';
import { Animated, type ScrollViewInstance, type StyleProp, View, type ViewStyle } from 'react-native';
import { selectByPlatform } from '@/platform/operatingSystem';
import { styled, theme } from '../theme/styled';

type ScrollProps = ComponentProps<typeof Animated.ScrollView>;

interface ContainerProps {
  style?: StyleProp<ViewStyle>;
  /** Above and below the scrolling content; they stay in place. */
  topElements?: ReactNode;
  bottomElements?: ReactNode;
  /** Leaves room for the support button below the content. */
  showFAB?: boolean;
  onScroll?: ScrollProps['onScroll'];
  /** Scrolls there when it changes; 0 leaves the content where it is. */
  scrollTo?: number;
  scrollBounces?: boolean;
  contentContainerStyle?: ScrollProps['contentContainerStyle'];
  /** Has the last word on every setting of the scroll view. */
  scrollViewProps?: ScrollProps;
}

const edge = selectByPlatform({ android: 12, ios: 8 });
const supportButton = 60;

/** The body of a screen that scrolls. */
export function Container({
  style,
  topElements,
  bottomElements,
  showFAB = true,
  onScroll,
  scrollTo,
  scrollBounces,
  contentContainerStyle,
  scrollViewProps,
  children,
}: PropsWithChildren<ContainerProps>) {
  const scrollView = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    if (scrollTo) scrollView.current?.scrollTo({ y: scrollTo });
  }, [scrollTo]);

  return (
    <Screen style={style}>
      {topElements}
      <Animated.ScrollView
        ref={scrollView}
        bounces={scrollBounces}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={[
          { paddingBottom: 2 * edge + (showFAB ? supportButton : 0) },
          contentContainerStyle,
        ]}
        {...scrollViewProps}
      >
        {children}
      </Animated.ScrollView>
      {bottomElements}
    </Screen>
  );
}

const Screen = styled(View, { flex: 1, backgroundColor: theme.colors.backgroundColor });
