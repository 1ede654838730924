// @tenant brelvin

import { phone } from '@/platform/phone/phone';
import { answer, fireEvent, openApp, press, screen, servers, state, trackedNames } from '@/testing/app';

/**
 * Position 0 is the number and 1 its confirmation. Hidden elements are included, so a field is
 * found even while it is hidden from accessibility.
 */
const field = (position: number) =>
  screen.getByTestId(`form-field-${position}`, { includeHiddenElements: true });

/**
 * The confirmation repeats the number unless a test gives another, so one argument gets past the
 * comparison.
 */
async function submit(phoneNumber: string, confirmation = phoneNumber) {
  await fireEvent.changeText(field(0), phoneNumber);
  await fireEvent.changeText(field(1), confirmation);
  await press('continue-btn');
}

beforeEach(() => openApp({ consented: true, route: 'TradeInRegistration' }));

// The last number is the one that registers in the test below, so there only the lost connection
// can make it fail.
test.each([
  ['a phone that can’t be traded in', '2025550184', true, 'Trade-In Unavailable'],
  ['a failed registration', '2025550185', true, 'Server Error'],
  ['an answer without an install', '2025550186', true, 'Server Error'],
  ['a lost connection', '2025550143', false, 'A Network Error Occurred'],
])('%s has its text, and keeps what was typed for the next try', async (_, phoneNumber, isOnline, text) => {
  // Set after the app has been opened, so that only the submission meets the lost connection.
  servers.isReachable = isOnline;
  await submit(phoneNumber);
  expect(screen.getByText(text)).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Got It'));
  expect([field(0), field(1)].map(({ props }) => props.value)).toEqual([phoneNumber, phoneNumber]);
  expect(screen.getByTestId('continue-btn')).toBeEnabled();
});

test('only a number that is typed twice alike registers the phone, and opens the trade-in', async () => {
  await submit('2025550143', '2025550144');
  expect(phone.showing).toMatchObject({ title: "The mobile number didn't match" });
  // Shows that the comparison comes before the request, and doesn't just hide its result.
  expect(servers.sent('createAppInstall')).toEqual([]);
  await answer('cancel');

  await submit('2025550143');
  const { registration, navigation } = state();
  expect(registration).toMatchObject({ registered: true, appInstall: { lineNumber: '2025550143' } });
  expect(navigation.navigator).toBe('TradeIn');
  const events = trackedNames();
  // Exactly one, although the form was submitted twice: the mismatch must not count as a
  // registration.
  expect(events.filter((name) => name === 'User registered')).toHaveLength(1);
  expect(events).toContain('Trade-in flow step complete');
});
