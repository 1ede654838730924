/*
 * Runs the five content list screens inside the app, from route parameters to the screen a tap
 * leads to. Most tests of the shared behaviour use the video list through openVideos, which
 * switches to fake timers so that pass can step through the delays. Results are read from outside,
 * as texts, routes, tracked events, requests and stored values.
 */
import type { ContentItem } from '@/config/contentItem';
import { getValue } from '@/services/storage/storedValues';
import {
  currentRoute,
  fireEvent,
  goBack,
  goTo,
  openApp,
  pass,
  press,
  screen,
  servers,
  settled,
  tracked,
  trackedExtras,
} from '@/testing/app';
import { device, inDeviceTab, testItem } from './testItems';

/**
 * The fields are spread last, so a test can override the topic and the trending flag.
 */
const video = (id: string, fields?: Partial<ContentItem>) =>
  testItem('LinkedVideoContentItem', id, { subCategory: 'TRAVEL', isTrending: false, ...fields });

/**
 * The notice shows cosmeticUrl, while the page opens at the item's url.
 */
const trip = video('travel', { cosmeticUrl: 'guides.example' });
/**
 * The title follows the id, not the topic: this one reads 'About wet' and is filtered under Pets.
 */
const pets = video('wet', { subCategory: 'PETS', isTrending: true });

async function openVideos(contentItems = [trip, pets], trendingContentItems: ContentItem[] = []) {
  await openApp({
    ...inDeviceTab,
    route: 'VideoContentItemsScreen',
    params: { device, contentItems, trendingContentItems },
  });
  // Timers started from here on wait until pass moves them.
  jest.useFakeTimers();
}

test('an item opens after the notice, which a second tap doesn’t prolong', async () => {
  await openVideos();
  await press('About travel');
  await pass(100);
  await pass(1000);
  expect(screen.getByText('Redirecting to guides.example')).toBeOnTheScreen();
  // By now pass has moved 1100 ms. At 1900 the list is still open, and at 2100 the page is. Had
  // this tap started the delay anew, only 1000 ms of it would be over by then.
  await press('About travel');
  await pass(800);
  expect(currentRoute().name).toBe('VideoContentItemsScreen');
  await pass(200);
  expect(currentRoute()).toEqual({
    name: 'ContentWebViewScreen',
    params: { uri: trip.url, headerTitle: 'About travel' },
  });
  // Both taps are tracked, though they lead to a single redirect.
  expect(tracked('Content item tapped')).toHaveLength(2);
  expect(trackedExtras('Content item tapped')[0]).toMatchObject({
    From: 'Card',
    Category: 'VIDEOS',
    'Subcategory/Filter': 'TRAVEL',
  });
});

test.each([
  ['a thumb', () => press('Thumbs up'), 'VideoContentItemsScreen'],
  ['the filter', () => press('Filter by Category'), 'VideoContentItemsScreen'],
  ['a request', () => press('Let Us Know'), 'ContentRequestViewScreen'],
  ['the settings', () => goTo('SettingsStackNavigator'), undefined],
])('%s ends the redirect', async (_, interrupt, route) => {
  // One item only, so there is just one 'Thumbs up' to press.
  await openVideos([trip]);
  await press('About travel');
  await pass(100);
  await interrupt();
  // For the row without a route, this is the screen that must still be open after 3000 ms, well
  // past the delay of a redirect.
  const { name } = currentRoute();
  await pass(3000);
  expect(currentRoute().name).toBe(route ?? name);
  // Hidden elements count too, so a notice left behind on a covered screen would be found.
  expect(screen.queryByText(/Redirecting/, { includeHiddenElements: true })).toBeNull();
});

// A PDF is known by the end of its address, in capitals too, but not by .pdf in the middle. The
// how-to and troubleshooting lists open one as a page, and the address that starts with
// javascript: leaves the list open.
test.each([
  [
    'ManualContentItemsScreen',
    'LinkedManualContentItem',
    'https://a.example/x.PDF',
    'ContentPdfViewerScreen',
  ],
  [
    'ManualContentItemsScreen',
    'LinkedManualContentItem',
    'https://a.example/x.pdf/1',
    'ContentWebViewScreen',
  ],
  ['ManualContentItemsScreen', 'LinkedManualContentItem', 'javascript:alert(1)', 'ManualContentItemsScreen'],
  ['HowToContentItemsScreen', 'LinkedHowToContentItem', 'https://a.example/x.pdf', 'ContentWebViewScreen'],
  [
    'TroubleshootingContentItemsScreen',
    'LinkedTroubleshootingContentItem',
    'https://a.example/x.pdf',
    'ContentWebViewScreen',
  ],
] as const)('%s: a %s at %s leads to %s', async (route, type, url, opened) => {
  const isManual = type === 'LinkedManualContentItem';
  // A manual needs a kind, because its card is found by 'User Manual' and not by 'About wet'.
  const item = testItem(type, 'wet', { url, subCategory: isManual ? 'USER_GUIDE' : undefined });
  await openApp({ ...inDeviceTab, route, params: { device, contentItems: [item] } });
  jest.useFakeTimers();
  await press(isManual ? 'User Manual' : 'About wet');
  await pass(100);
  // Past the redirect delay, so for the row that opens nothing, still being on the list is the
  // proof.
  await pass(2000);
  expect(currentRoute().name).toBe(opened);
});

test('a missing list closes the screen, an empty one doesn’t', async () => {
  await openApp(inDeviceTab);
  // trendingContentItems is left out, which the route's types forbid; hence the cast.
  await goTo('VideoContentItemsScreen', { device, contentItems: [trip] } as never);
  expect(currentRoute().name).toBe('PostRegistrationScreen');
  await goTo('HowToContentItemsScreen', { device, contentItems: [] });
  expect(currentRoute().name).toBe('HowToContentItemsScreen');
});

test('the filter narrows the list when it is applied, and never the carousel', async () => {
  await openVideos([trip, pets], [trip, pets]);
  const toggle = (name: string) => press(screen.getByRole('checkbox', { name }));
  await press('Filter by Category');
  await toggle('Pets');
  await toggle('Pets');
  // Ticking Pets twice leads back to the applied state, so there is nothing to apply.
  expect(screen.getByRole('button', { name: 'Apply' })).toBeDisabled();
  await toggle('Travel');
  // Closing without Apply drops the tick on Travel.
  await press('Close');
  await press('Filter by Category');
  expect(screen.getByRole('checkbox', { name: 'Travel' })).not.toBeChecked();
  await toggle('Pets');
  await press('Apply');
  // The carousel still holds both items while the list holds only Pets: one 'About travel', two
  // 'About wet'.
  expect(screen.getAllByText('About travel')).toHaveLength(1);
  expect(screen.getAllByText('About wet')).toHaveLength(2);

  await press('Filter by Category');
  await press('Reset');
  // Reset clears the ticks but leaves the list narrowed until Apply, so the only match is the
  // carousel's. Hidden elements are included because the filter is still open over the list.
  expect(screen.getAllByText('About travel', { includeHiddenElements: true })).toHaveLength(1);
  await press('Apply');
  expect(screen.getAllByText('About travel')).toHaveLength(2);
  // Two presses of Apply give two events; the ticks, the close and the reset add none.
  expect(trackedExtras('Content filter applied').map((extras) => extras?.['Filters Applied'])).toEqual([
    ['PETS'],
    [],
  ]);
});

test('one trending item makes no carousel', async () => {
  await openVideos([trip, pets], [pets]);
  // The heading All Articles comes and goes with the carousel.
  expect(screen.queryByText(/Latest Trends|All Articles/)).toBeNull();
});

test('a trending picture that is slow or fails gives way to the built-in one', async () => {
  const image = { url: 'https://a.example/picture.png', fallbackUrl: 'built-in.png' };
  await openVideos(
    [],
    ['quick', 'slow', 'broken'].map((id) => ({ ...video(id), image })),
  );
  // Queried anew on each call, so the pictures drawn at that moment are the ones read.
  const pictures = () => screen.getAllByTestId('trending-picture');
  const tell = (index: number, event: string) => settled(() => fireEvent(pictures()[index] as never, event));
  // The first two start to load, but only the first of them ends; the third fails without having
  // started.
  for (const index of [0, 1]) await tell(index, 'loadStart');
  await tell(0, 'loadEnd');
  await tell(2, 'error');
  // Long enough for the slow picture to be given up, while the one that finished must keep its own
  // address.
  await pass(3000);
  expect(pictures().map(({ props }) => props.source.uri)).toEqual([
    image.url,
    'built-in.png',
    'built-in.png',
  ]);
});

test('the disclosure and the thanks are shown until they were dismissed once', async () => {
  const params = {
    device,
    contentItems: [testItem('LinkedLifestyleContentItem', 'wet', { isTrending: true })],
    trendingContentItems: [],
  };
  await openApp({ ...inDeviceTab, route: 'LifestyleContentItemsScreen', params });
  await press('Got It');
  await press('Thumbs up');
  expect(screen.getByText('Thanks!')).toBeOnTheScreen();
  // Showing the thanks stores nothing yet; it takes the dismissal.
  expect(await getValue('content_sdk_first_time_pref')).toBeNull();
  await press('Dismiss');
  await goBack();

  // The screen is opened a second time, so what was dismissed must be remembered beyond the first
  // visit.
  await goTo('LifestyleContentItemsScreen', params);
  await press('Thumbs up');
  expect(screen.queryByText(/Thanks!|Got It/)).toBeNull();
  // Both votes reach the server: dismissing the thanks silences the message, not the thumbs.
  expect(servers.sent('ExpressSentimentTowardContentItemMutation')).toHaveLength(2);
  expect(trackedExtras('Trending content sentiment expressed')[1]).toMatchObject({
    Sentiment: 'POSITIVE',
    Category: 'LIFESTYLE',
  });
});

test('of a thousand items only the first are drawn', async () => {
  await openVideos(Array.from({ length: 1000 }, (_, index) => video(`${index}`)));
  // A loose bound far below 1000, since FlatList decides how many rows to draw within its window.
  expect(screen.getAllByText(/^About/).length).toBeLessThan(60);
});

test('our own troubleshooting guides are sorted whatever their case, and open at once', async () => {
  const contentItems = ['Zoom', 'battery', 'Audio'].map((title) =>
    testItem('KorvelTroubleshootingContentItem', title, { title }),
  );
  await openApp({
    ...inDeviceTab,
    route: 'TroubleshootingContentItemsScreen',
    params: { device, contentItems },
  });
  // Sorted by character code, 'battery' would come after 'Zoom', as capitals precede small
  // letters.
  expect(screen.getAllByText(/^(Zoom|battery|Audio)$/).map(({ props }) => props.children)).toEqual([
    'Audio',
    'battery',
    'Zoom',
  ]);
  // No time is passed here: these guides open without a redirect delay.
  await press('Zoom');
  // Zoom is last on the screen but still first in the array passed in, so sorting must leave that
  // array as it was.
  expect(currentRoute()).toEqual({
    name: 'KorvelTroubleshootingContentItemScreen',
    params: { contentItem: contentItems[0] },
  });
});
