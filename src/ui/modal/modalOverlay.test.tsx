/*
 * Tests the overlays on a simulated Android phone, whose helper presses back and records focus
 * moves and announcements. Fake timers let each test stop in the middle of a fade or just after
 * it. The later tests put an overlay on one screen of a real navigator and bring a second screen
 * in front, to see that the overlay gives way and returns.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Text } from 'react-native';
import { phone } from '@/platform/phone/phone';
import { PortalHost } from '../portal/Portal';
import { LoadingOverlay } from './LoadingOverlay';
import { ModalOverlay } from './ModalOverlay';

// The phone's records outlive a test, so they are reset before the next one counts them.
beforeEach(() => {
  phone.reset('android');
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * The async act lets React apply the state changes that the timers cause before the test goes on.
 */
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

test('an overlay tells when it starts to show and when it has gone, unless it shows again before', async () => {
  const onFadeState = jest.fn();
  const overlay = (visible: boolean) => <ModalOverlay visible={visible} onFadeState={onFadeState} />;
  await render(overlay(true));
  expect(onFadeState.mock.calls).toEqual([[true]]);
  await screen.rerender(overlay(false));
  // Half of the 200 ms fade: the overlay is on its way out but not gone yet.
  await pass(100);
  await screen.rerender(overlay(true));
  await pass(500);
  // The second true comes without a false before it, so a listener must bear two in a row.
  expect(onFadeState.mock.calls).toEqual([[true], [true]]);
  await screen.rerender(overlay(false));
  await pass(500);
  expect(onFadeState.mock.calls).toEqual([[true], [true], [false]]);
});

test('the back button closes an overlay that can be closed, while it is open', async () => {
  const onDismiss = jest.fn();
  const overlay = (visible: boolean) => <ModalOverlay visible={visible} onDismiss={onDismiss} />;
  await render(overlay(true));
  expect(phone.pressBack()).toBe(true);
  expect(onDismiss).toHaveBeenCalledTimes(1);
  await screen.rerender(overlay(false));
  // It returns false at once, without waiting for the fade-out: the press is left to whatever lies
  // beneath.
  expect(phone.pressBack()).toBe(false);
});

test('a second tap doesn’t reach an overlay that the first has opened or closed', async () => {
  const onDismiss = jest.fn();
  const tap = () => fireEvent.press(screen.getByLabelText('Dismiss'));
  const overlay = (visible: boolean) => <ModalOverlay visible={visible} onDismiss={onDismiss} />;
  await render(overlay(true));
  // The fade-in is over after 200 ms, yet the guard against second taps still holds.
  await pass(200);
  await tap();
  expect(onDismiss).not.toHaveBeenCalled();
  // Now 300 ms after opening, a tap counts.
  await pass(100);
  await tap();
  await screen.rerender(overlay(false));
  // This tap falls into the fade-out, and the count below stays at 1.
  await tap();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test('the screen reader goes into an overlay once that can be seen, unless it has closed by then', async () => {
  const overlay = (visible: boolean) => <ModalOverlay visible={visible} />;
  await render(overlay(true));
  // Less than the 300 ms that useModalFocus waits, so closing clears its timer before the focus
  // has moved.
  await pass(100);
  await screen.rerender(overlay(false));
  await pass(500);
  expect(phone.received.focused).toHaveLength(0);
  await screen.rerender(overlay(true));
  await pass(500);
  expect(phone.received.focused).toHaveLength(1);
});

test('a loading overlay speaks once, and keeps its spinner until it has faded out', async () => {
  // Searches the whole rendered tree as text, so it finds the spinner wherever the portal puts it.
  const spinner = () => JSON.stringify(screen.toJSON()).includes('ActivityIndicator');
  await render(<LoadingOverlay visible={false} />);
  expect(spinner()).toBe(false);
  await screen.rerender(<LoadingOverlay visible />);
  await pass(300);
  await screen.rerender(<LoadingOverlay visible={false} />);
  // Halfway through the fade-out visible is already false, but isShown still keeps the spinner.
  await pass(100);
  expect(spinner()).toBe(true);
  await pass(300);
  expect(spinner()).toBe(false);
  // One entry for the whole cycle: neither the hidden start nor the fade-out speaks.
  expect(phone.received.announcements).toEqual(['Loading']);
});

const Stack = createNativeStackNavigator<{ Own: undefined; Linked: undefined }>();
const screens = createNavigationContainerRef<{ Own: undefined; Linked: undefined }>();
/**
 * The portal's host surrounds the navigator, so an overlay drawn there isn't covered by a new
 * screen of itself; it has to give way by knowing whether its screen is in front.
 */
const onOwnScreen = (overlay: ReactElement) => (
  <PortalHost>
    <NavigationContainer ref={screens}>
      <Stack.Navigator>
        <Stack.Screen name="Own">{() => overlay}</Stack.Screen>
        <Stack.Screen name="Linked" component={Text} />
      </Stack.Navigator>
    </NavigationContainer>
  </PortalHost>
);

// False takes the way through the portal, true the one through ModalWindow.
test.each([false, true])(
  'an open overlay waits while another screen is in front (window: %s)',
  async (ofSystem) => {
    const onDismiss = jest.fn();
    await render(
      onOwnScreen(
        <ModalOverlay visible shouldUseModal={ofSystem} onDismiss={onDismiss}>
          <Text>Agree?</Text>
        </ModalOverlay>,
      ),
    );
    expect(screen.getByText('Agree?')).toBeVisible();
    await act(async () => screens.navigate('Linked'));
    expect(screen.queryByText('Agree?')).toBeNull();
    // The overlay is still visible by its property, but the press belongs to the screen in front.
    phone.pressBack();
    expect(onDismiss).not.toHaveBeenCalled();
    await act(async () => screens.goBack());
    expect(screen.getByText('Agree?')).toBeVisible();
  },
);

test('a loading overlay holds the back button while it shows and its screen is in front', async () => {
  await render(onOwnScreen(<LoadingOverlay visible />));
  expect(phone.pressBack()).toBe(true);
  // The loader stays mounted on the screen behind, and its listener must be off there.
  await act(async () => screens.navigate('Linked'));
  expect(phone.pressBack()).toBe(false);
  // Coming back turns the blocking on again, though visible has never changed.
  await act(async () => screens.goBack());
  expect(phone.pressBack()).toBe(true);
  await screen.rerender(onOwnScreen(<LoadingOverlay visible={false} />));
  expect(phone.pressBack()).toBe(false);
});
