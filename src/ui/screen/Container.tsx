import {
  type ComponentProps,
  type PropsWithChildren,
  type ReactNode,
  useContext,
  useEffect,
  useRef,
} from 'react';
import { Animated, type ScrollViewInstance, type StyleProp, View, type ViewStyle } from 'react-native';
import { styled, theme } from '../theme/styled';
import { BottomInset, type FabWidgetProps, SupportButtonSlot } from './supportButton';
import { useCoveredEdge } from './useCoveredEdge';
import { useScrolledToTop } from './useScrolledToTop';

type ScrollProps = ComponentProps<typeof Animated.ScrollView>;

interface ContainerProps extends Pick<FabWidgetProps, 'location' | 'customFab'> {
  style?: StyleProp<ViewStyle>;
  /** Above and below the scrolling content; they stay in place. */
  topElements?: ReactNode;
  bottomElements?: ReactNode;
  /** Shows the support button, and leaves room for it below the content. */
  showFAB?: boolean;
  /** The screen's route: over the tabs, its parameter `isTabBarShown` is false. */
  route?: { params?: object };
  fabRef?: FabWidgetProps['ref'];
  onScroll?: ScrollProps['onScroll'];
  /** Scrolls there when it changes; 0 leaves the content where it is. */
  scrollTo?: number;
  scrollBounces?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Has the last word on every setting of the scroll view. */
  scrollViewProps?: ScrollProps;
}

const roomForButton = 60;

/** The body of a screen that scrolls. */
export function Container({
  style,
  topElements,
  bottomElements,
  showFAB = true,
  route,
  location,
  customFab,
  fabRef,
  onScroll,
  scrollTo,
  scrollBounces,
  contentContainerStyle,
  scrollViewProps,
  children,
}: PropsWithChildren<ContainerProps>) {
  const edge = useCoveredEdge();
  const SupportButton = useContext(SupportButtonSlot);
  const { isTabBarShown = true }: { isTabBarShown?: boolean } = route?.params ?? {};
  const [isAtTop, handleScroll] = useScrolledToTop(onScroll);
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
        onScroll={handleScroll}
        contentContainerStyle={[
          { paddingBottom: 2 * BottomInset + edge + (showFAB ? roomForButton : 0) },
          contentContainerStyle,
        ]}
        {...scrollViewProps}
      >
        {children}
      </Animated.ScrollView>
      {bottomElements}
      {showFAB && (
        <SupportButton
          ref={fabRef}
          location={location}
          customFab={customFab}
          extended={isAtTop}
          isTabBarShown={isTabBarShown}
        />
      )}
    </Screen>
  );
}

const Screen = styled(View, { flex: 1, backgroundColor: theme.colors.backgroundColor });
