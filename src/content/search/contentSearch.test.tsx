/*
 * Drives the search through the opened app: results and recent entries, the feedback bar, failures
 * and a topic's own search. The searches wait on timers, so these tests move fake time forward by
 * hand after typing. Two tests leave the search screen aside: one calls the hook of the recent
 * entries directly, and one starts from a topic's list.
 */
import { phone } from '@/platform/phone/phone';
import { storeValue } from '@/services/storage/storedValues';
import {
  changeFeatures,
  currentRoute,
  drawHook,
  fireEvent,
  goBack,
  goTo,
  openApp,
  pass,
  press,
  screen,
  servers,
  settled,
  startApp,
  tracked,
  type,
} from '@/testing/app';
import { device, inDeviceTab, testItem } from '../lists/testItems';
import { useRecentPersistence } from './useRecentPersistence';

/**
 * The app opens with real timers, and fake ones take over only afterwards.
 */
async function openSearch() {
  await openApp({
    registered: true,
    route: 'ContentSearchStackNavigator',
    params: {
      screen: 'FullScreenContentSearchBarScreen',
      params: { startingY: 300, searchPrompt: '', device },
    },
  });
  jest.useFakeTimers();
}

async function searchFor(text: string, field = 'Search') {
  await type(field, text);
  // This is the full wait of the search after the last edit.
  await pass(1000);
}

test('a result opens above the search, and later from the recent entries', async () => {
  await openSearch();
  expect(screen.getByText('Learn more about your device.')).toBeOnTheScreen();
  await searchFor('Wet ');
  // Submitting stores the query "Wet", and the tap that follows stores the article, so there are
  // two recent entries from here on.
  await settled(() => fireEvent(screen.getByLabelText('Search'), 'submitEditing'));
  await press('My phone got wet');
  expect(currentRoute().name).toBe('ContentSearchKorvelTroubleshootingContentItemScreen');
  expect(tracked('Content item tapped')[0]?.extras).toMatchObject({
    From: 'Content search',
    'Search query': 'Wet ',
    Category: 'TROUBLESHOOTING',
  });
  await goBack();

  // With the space the text is three characters long and the recent entries go; at two characters
  // they return.
  await type('Search', 'we ');
  expect(screen.queryByText('Recent Activity')).toBeNull();
  await type('Search', 'we');
  await press('My phone got wet');
  expect(currentRoute().name).toBe('ContentSearchKorvelTroubleshootingContentItemScreen');
  await goBack();
  await press('Wet');
  expect(screen.getByLabelText('Search')).toHaveDisplayValue('Wet');
  // The article entry has an item and the query entry has none, hence true and then undefined.
  expect(tracked('Recent content query tapped').map(({ extras }) => extras?.['Kestavo content'])).toEqual([
    true,
    undefined,
  ]);

  await type('Search', '');
  await press('Clear All');
  expect(tracked('Content search history cleared')[0]?.extras).toMatchObject({ 'Total items': 2 });
  expect(screen.getByText('Learn more about your device.')).toBeOnTheScreen();
});

test('"Let Us Know" needs results, the keyboard down, and three seconds or the list’s end', async () => {
  const bar = () => screen.queryByText('Let Us Know');
  await openSearch();
  await searchFor('phone');
  // Time with the keyboard up does not count toward the three seconds.
  await pass(4000);
  expect(bar()).toBeNull();
  await settled(phone.keyboard.hide);
  await pass(2900);
  expect(bar()).toBeNull();
  await pass(100);
  expect(bar()).toBeOnTheScreen();
  // The bar goes but its state stays VISIBLE, so it is back without a second wait.
  await settled(phone.keyboard.show);
  expect(bar()).toBeNull();
  await settled(phone.keyboard.hide);
  expect(bar()).toBeOnTheScreen();

  await searchFor('xylophone');
  await pass(4000);
  expect(screen.getByText('No results found.')).toBeOnTheScreen();
  expect(bar()).toBeNull();

  await searchFor('battery');
  expect(bar()).toBeNull();
  // 316 + 600 = 916, exactly 84 short of 1000, which just counts as the end.
  const nativeEvent = {
    contentOffset: { y: 316 },
    layoutMeasurement: { height: 600 },
    contentSize: { height: 1000 },
  };
  await settled(() => fireEvent.scroll(screen.getByTestId('search-results'), { nativeEvent }));
  await press('Let Us Know');
  expect(currentRoute()).toEqual({ name: 'ContentRequestViewScreen', params: { device } });
});

test('a failed search can be repeated; a missing client shows the same text', async () => {
  await openSearch();
  servers.isReachable = false;
  await searchFor('wet');
  expect(screen.getByText(/having trouble/)).toBeOnTheScreen();
  servers.isReachable = true;
  await press('Try Again');
  await pass(1000);
  expect(screen.getByText('My phone got wet')).toBeOnTheScreen();

  // This failure comes from the absent client and not from a request.
  changeFeatures({ contentFeature: null });
  await searchFor('battery');
  expect(screen.getByText(/having trouble/)).toBeOnTheScreen();
});

test('recent entries are the last eight titles, also over a damaged list and when they come at once', async () => {
  await startApp({ registered: true });
  const { result } = await drawHook(useRecentPersistence);
  await storeValue('yvk_recents', '{damaged');
  await settled(() => {
    // The second b moves to the front instead of appearing twice, and so does e, although it
    // returns as another type. With z added, eight titles remain and the lower-case a is gone.
    for (const title of 'abcdefgAb') void result.current.addToRecentResults({ type: 'Query', title });
    void result.current.addToRecentResults({ type: 'Article', title: 'z' });
    void result.current.addToRecentResults({ type: 'Article', title: 'e' });
  });
  expect(result.current.recentResults.map(({ title }) => title).join('')).toBe('ezbAgfdc');
});

test('a topic’s list keeps guides of one title apart, and searches within the topic', async () => {
  const guide = (id: string, subCategory: string) =>
    testItem('KorvelHowToContentItem', id, { title: 'Twin', subCategory });
  // Two of the three belong to the topic, and those two differ only in their id.
  const contentItems = [guide('a', 'CONNECTIVITY'), guide('b', 'AUDIO'), guide('c', 'CONNECTIVITY')];
  await openApp(inDeviceTab);
  await goTo('HowToContentItemsScreen', { device, contentItems });
  await press('Connectivity');
  expect(screen.getAllByText('Twin')).toHaveLength(2);

  jest.useFakeTimers();
  await searchFor('network', 'Search Connectivity');
  expect(screen.getByText('Connect to a Wi-Fi network')).toBeOnTheScreen();
  expect(JSON.stringify(servers.sent('SearchContentItemsQuery')[0]?.variables)).toContain('CONNECTIVITY');
  await searchFor('xylophone', 'Search Connectivity');
  expect(screen.getByText('No results found.')).toBeOnTheScreen();
  // Two letters are too few to search, so the topic's own guides come back.
  await type('Search Connectivity', 'xy');
  expect(screen.getAllByText('Twin')).toHaveLength(2);
  await press('Let Us Know');
  expect(currentRoute().params).toEqual({ device, isLegacy: false });
});
