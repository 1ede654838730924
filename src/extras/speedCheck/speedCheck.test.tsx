/*
 * Runs the speed check screen inside the whole app, with the web view replaced by a plain View
 * whose props the tests call by hand. `load` and `say` play the page's part, `posted` reads what
 * the app sent to it, and `storedToken` what the app kept of it. Each test starts from a
 * registered app on ExtraScreen; those that wait for a time limit use fake timers.
 */
import { phone } from '@/platform/phone/phone';
import type { WebViewProps } from '@/platform/WebView';
import { SecureKeyValueStorage } from '@/services/storage/secureKeyValueStorage';
import { allowConsole, currentRoute, goTo, openApp, pass, press, screen, settled } from '@/testing/app';

/**
 * The prefix matters: Jest hoists jest.mock above the imports and lets its factory refer to outer
 * variables only if their names begin with "mock".
 */
const mockPost = jest.fn();
jest.mock('@/platform/WebView', () => ({
  WebView({ ref, ...props }: WebViewProps) {
    const { createElement, useImperativeHandle } = jest.requireActual('react');
    // Gives the screen's ref a postMessage and nothing else, so what the app posts lands in
    // mockPost.
    useImperativeHandle(ref, () => ({ postMessage: mockPost }));
    return createElement('View', props);
  },
}));

const view = () => screen.getByTestId('speed-check-page').props;
const posted = () => mockPost.mock.calls.map(([text]) => JSON.parse(text));
/**
 * By default the event carries the page's own address; another url plays a foreign page.
 */
const load = (url = view().source.uri) => settled(() => view().onLoad({ nativeEvent: { url } }));
const say = (message: object, url = view().source.uri) =>
  settled(() => view().onMessage({ nativeEvent: { url, data: JSON.stringify(message) } }));
const storedToken = () => SecureKeyValueStorage.getString('speed_check_token', 'default');

beforeEach(async () => {
  allowConsole(/Non-serializable values/);
  // The mock is shared by all tests here, so earlier calls would otherwise show up in `posted`.
  mockPost.mockClear();
  await openApp({ registered: true, route: 'ExtraScreen' });
});

test('opened by a link, which names no page, it finds the page itself', async () => {
  await goTo('SpeedTestScreen');
  expect(view().source.uri).toMatch(/pages\/speed-check\/\?app_branding_key=\w+&locale=en-US$/);
});

test('only the service’s own page gets the start message, once, and only it is heard', async () => {
  await press('Speed Check');
  // The own address sits inside the foreign one's path, so a check that merely searched for it
  // would be fooled.
  const foreign = `https://evil.example/${view().source.uri}`;
  await load(foreign);
  await say({ speedCheckTokenToSave: 'theirs' }, foreign);
  // This comes from the own page, but the handler stores strings only.
  await say({ speedCheckTokenToSave: 7 });
  expect([posted(), await storedToken()]).toEqual([[], undefined]);

  await load();
  // The second load must not post again, hence the single entry expected below.
  await load();
  // speedCheckAccessToken isn't among the keys, because no token has been stored yet.
  expect(posted().map((message) => Object.keys(message).join(' '))).toEqual([
    'isNativeApp mixpanelDistinctId whiteLabelKey whiteLabelName appBrandingKey appBrandingName appInstallId buildMode isLiveHelpFeatureEnabled analyticConsent',
  ]);
  await say({ speedCheckTokenToSave: 'ours' });
  expect(await storedToken()).toBe('ours');
});

test('a page that still loads is left at once', async () => {
  await press('Speed Check');
  await press(screen.getAllByText('Back').at(-1) ?? '');
  expect(currentRoute()?.name).toBe('ExtraScreen');
});

test('back asks the page, and leaves when it stays silent; the advertisements then come one at a time', async () => {
  await press('Speed Check');
  await load();
  jest.useFakeTimers();
  await press(screen.getAllByText('Back').at(-1) ?? '');
  expect(posted().at(-1)).toEqual({ backClicked: 'true' });
  expect(currentRoute()?.name).toBe('SpeedTestScreen');
  // Goes past the 2000 ms that the page gets to answer.
  await pass(2500);
  expect(currentRoute()?.name).toBe('ExtraScreen');

  expect(screen.queryByText('Get to your tools faster!')).toBeNull();
  await press('Close');
  await pass(500);
  expect(screen.getByText('Get to your tools faster!')).toBeOnTheScreen();
});

test('a silent page is left at each press, also after a look at another tab; one that answers stays', async () => {
  await press('Speed Check');
  await load();
  jest.useFakeTimers();
  const pressBack = () => press(screen.getAllByText('Back').at(-1) ?? '');
  await pressBack();
  // The screen knows no field `step`, yet the message still counts as an answer.
  await say({ step: 'settings' });
  await pass(2500);
  expect(currentRoute()?.name).toBe('SpeedTestScreen');

  await pressBack();
  await press(screen.getByLabelText(/^Dashboard, tab/));
  // The time runs out while another tab is in front, so the screen stays, and the next press has
  // to start a new wait.
  await pass(2500);
  await press(screen.getByLabelText(/^Tools, tab/));
  expect(currentRoute()?.name).toBe('SpeedTestScreen');
  await pressBack();
  await pass(2500);
  expect(currentRoute()?.name).toBe('ExtraScreen');
});

test('a lost connection is told, also when it comes back', async () => {
  await press('Speed Check');
  await load();
  await settled(() => phone.goOffline());
  // Being online again doesn't take the dialog away, since the hook never resets its offline flag.
  await settled(() => phone.goOnline());
  expect(screen.getByText('Unable to Connect')).toBeOnTheScreen();
});

test('a page that never comes is told as unreachable; one that is only late takes that back', async () => {
  jest.useFakeTimers();
  await press('Speed Check');
  await pass(30_000);
  expect(screen.getByText('Unable to Connect')).toBeOnTheScreen();
  // The late load clears the failure that the time limit had set.
  await load();
  expect(screen.queryByText('Unable to Connect')).toBeNull();
});
