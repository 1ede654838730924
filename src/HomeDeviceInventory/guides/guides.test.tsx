// @tenant ulmoraTotalDeviceProtection
import {
  currentRoute,
  goBack,
  goTo,
  openApp,
  pass,
  press,
  screen,
  servers,
  state,
  tracked,
} from '@/testing/app';
import { guideOptionsContent, isSharingFeedback } from '../selectors';

/**
 * The fake timers start only after the app has opened. The 500 ms that follow leave the guide
 * lists time to load.
 */
async function openDevice(model: string, brand = 'Aurel') {
  await openApp({ registered: true, via: 'MyDevicesStackNavigator', route: 'PostRegistrationScreen' });
  jest.useFakeTimers();
  await goTo('DeviceDetailsScreen', { deviceSearchResult: { brand, model } });
  await pass(500);
}

/**
 * Presses the guide at `index` in the store's list. The two waits make 2.1 seconds, within which
 * the guide has to open for the callers' route checks to hold.
 */
async function visit(index: number) {
  const guide = guideOptionsContent(state())[index];
  await press(screen.getByText(guide?.title ?? ''));
  await pass(100);
  await pass(2000);
  return guide;
}

/**
 * Searches the whole request body, so it finds a rating wherever in the body it is.
 */
const ratings = () => servers.requests.filter(({ body }) => /POSITIVE|NEGATIVE/.test(JSON.stringify(body)));

test('one list that fails leaves the guide area empty', async () => {
  await openDevice('Test Manuals Fail');
  // Neither the cards of the other lists nor the search may appear, although only one list is
  // meant to fail.
  expect(screen.queryByText('Video Guides')).toBeNull();
  expect(screen.queryByRole('search')).toBeNull();
});

test('a manual opens in the PDF viewer, and is counted', async () => {
  await openDevice('Vista 55');
  await press('User Manuals');
  const manual = await visit(0);
  expect(currentRoute()).toMatchObject({
    name: 'PdfViewerScreen',
    params: { data: { content: manual?.url } },
  });
  expect(tracked('Content item tapped')).toMatchObject([{ extras: { From: 'Card', Category: 'MANUALS' } }]);
});

test('each visited guide is asked about; a “No” that isn’t explained is sent after ten seconds', async () => {
  await openDevice('5', 'Lumen');
  await press('Video Guides');
  // Two visits without an answer in between, so that two questions stand at the same time.
  for (const index of [0, 1]) {
    await visit(index);
    expect(currentRoute().name).toBe('InventoryWebViewScreen');
    await goBack();
  }
  await press('No');
  // The answered guide has lost its question and the other has kept its own.
  expect(screen.getAllByRole('button', { name: 'Yes' })).toHaveLength(1);
  // Nothing may be sent yet: the user still has time to explain the “No”.
  expect(ratings()).toHaveLength(0);
  await pass(10_000);
  expect(ratings()).toHaveLength(1);

  await press('No');
  await press('Share Feedback');
  // The form gets the guide at index 0, so the first “No” above must have gone to the one at index
  // 1.
  expect(currentRoute()).toMatchObject({
    name: 'FeedbackViewScreen',
    params: { contentItem: guideOptionsContent(state())[0] },
  });
  expect(isSharingFeedback(state())).toBe(true);
  await goBack();
  expect(isSharingFeedback(state())).toBe(false);
});

test('the filter narrows the guides, until it is reset', async () => {
  await openDevice('5', 'Lumen');
  await press('Video Guides');
  // Counts the guides of the full list whose titles are on the screen, so the number falls when
  // the filter hides some.
  const shown = () => guideOptionsContent(state()).filter(({ title }) => screen.queryByText(title)).length;
  const all = shown();
  await press(/^Filter by/);
  await pass(500);
  await press(screen.getAllByRole('checkbox')[0] ?? '');
  await press('Apply');
  await pass(1000);
  // Both bounds matter: a filter without a match shows the whole list again, which only the second
  // check would catch.
  expect(shown()).toBeGreaterThan(0);
  expect(shown()).toBeLessThan(all);
  await press(/^Filter by/);
  await pass(500);
  await press('Reset');
  await pass(1000);
  expect(shown()).toBe(all);
});

test('one of our own troubleshooting guides opens at once', async () => {
  await openDevice('Vista 55');
  await press(/^Troubleshooting Guides/);
  // Pressed directly rather than through `visit`: with no wait before the route check, a delayed
  // opening would fail here.
  await press(guideOptionsContent(state())[0]?.title ?? '');
  expect(currentRoute().name).toBe('HomeDeviceInventoryKorvelTroubleshootingContentItemScreen');
});
