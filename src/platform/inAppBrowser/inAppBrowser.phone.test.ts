/*
 * Checks when `open` settles for the different answers of the phone's browser, with fakes for the
 * browser and for the app's state. A test sets the answer, opens a page and, where it matters,
 * moves the app between states by hand.
 */
import { openBrowserAsync } from 'expo-web-browser';
import { AppState, type AppStateStatus } from 'react-native';
import { inAppBrowser } from '.';

// Jest lifts this above the imports, so the tested module gets the fake too.
jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn(), WebBrowserPresentationStyle: {} }));

const listeners = new Set<(state: AppStateStatus) => void>();
const answer = (type: string) => jest.mocked(openBrowserAsync).mockResolvedValue({ type } as never);

async function appBecomes(state: AppStateStatus) {
  for (const listener of listeners) listener(state);
  // A timer fires after the pending promise callbacks, so `closed` has been called by then if it
  // is going to be.
  await new Promise((resolve) => setTimeout(resolve));
}

beforeEach(() => {
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
});

// Holds for refused pages too: `open` must remove its listener however it ends.
afterEach(() => expect(listeners.size).toBe(0));

test('a browser that answers when it opens is waited for until the user is back', async () => {
  answer('opened');
  const closed = jest.fn();
  void inAppBrowser.open('https://example.com').then(closed);

  // Being active before the app has left doesn't count as a return.
  await appBecomes('active');
  await appBecomes('background');
  expect(closed).not.toHaveBeenCalled();

  await appBecomes('active');
  expect(closed).toHaveBeenCalledWith({ type: 'cancel' });
});

test.each(['cancel', 'dismiss'])('a browser that answers "%s" is closed', async (type) => {
  answer(type);
  expect(await inAppBrowser.open('https://example.com')).toEqual({ type });
});

test('a page that is not shown never counts as closed', async () => {
  answer('locked');
  await expect(inAppBrowser.open('https://example.com')).rejects.toThrow('open already');
  await expect(inAppBrowser.open('intent://scan')).rejects.toThrow("can't show");
});
