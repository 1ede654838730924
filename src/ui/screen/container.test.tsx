import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, StyleSheet, Text } from 'react-native';
import { Container } from './Container';
import { type FabWidgetProps, SupportButtonSlot } from './supportButton';

// With a bottom inset of 8 and no covered edge, the space is 2 * 8 + 60 = 76, or 16 without the
// button. The caller's content style comes later in the list, so its 0 replaces the sum.
test.each([
  [{}, 76],
  [{ showFAB: false }, 16],
  [{ contentContainerStyle: { paddingBottom: 0 } }, 0],
])('%j leaves %d below the content', async (props, space) => {
  await render(
    <Container {...props} scrollViewProps={{ testID: 'body' }}>
      <Text>Plan</Text>
    </Container>,
    { wrapper: SafeAreaProviderCompat },
  );
  const { contentContainerStyle } = screen.getByTestId('body').props;
  expect(StyleSheet.flatten(contentContainerStyle).paddingBottom).toBe(space);
});

const Button = ({ extended, isTabBarShown }: FabWidgetProps) => (
  <Text testID="button">{JSON.stringify({ extended, isTabBarShown })}</Text>
);
const told = () => JSON.parse(screen.getByTestId('button').props.children);
const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('body'), { nativeEvent: { contentOffset: { y } } });
const drawWithButton = (props: Parameters<typeof Container>[0]) =>
  render(
    <SupportButtonSlot value={Button}>
      <Container {...props} scrollViewProps={{ testID: 'body' }} />
    </SupportButtonSlot>,
    { wrapper: SafeAreaProviderCompat },
  );

test('the support button is wide only at the top, and the screen hears the scrolling too', async () => {
  const onScroll = jest.fn();
  await drawWithButton({ onScroll, route: { params: { isTabBarShown: false } } });
  await scrollTo(1);
  expect(told()).toEqual({ extended: false, isTabBarShown: false });
  // A negative offset, as when the content is pulled beyond its top, still counts as the top.
  await scrollTo(-20);
  expect(told().extended).toBe(true);
  expect(onScroll).toHaveBeenCalledTimes(2);
});

test('a natively driven binding keeps its mapping, and the button follows it', async () => {
  const mapping = [{ nativeEvent: { contentOffset: { y: new Animated.Value(0) } } }];
  const onScroll = Animated.event(mapping, { useNativeDriver: true });
  // The spy starts after the test has made its own binding, so it sees only the call by which the
  // container builds a new one from the same mapping.
  const bind = jest.spyOn(Animated, 'event');
  await drawWithButton({ onScroll });
  expect(bind).toHaveBeenCalledWith(mapping, expect.objectContaining({ useNativeDriver: true }));
  await scrollTo(300);
  expect(told()).toEqual({ extended: false, isTabBarShown: true });
});
