// @system android
import { RNSecureRandomNumber } from '@/platform/secureRandom';
import { getValue, storeValue } from '@/services/storage/storedValues';
import { drawHook, expectConsole, pass, servers, settled, startApp } from '@/testing/app';
import { getContentApi } from '../contentApi';
import { type ContentLoad, loadContentItems } from './loadContentItems';
import { AsyncStorageTrendingContentItemCacheGatewayImpl } from './trendingCache';
import { getUrlsForLocalImages, TrendingContentItemImageGatewayImpl } from './trendingImages';
import { useContentItems } from './useContentItems';

// Jest has no addresses for pictures; these are named as Android names them.
jest.mock('../images/yvk/content/trending/default-00.png', () => 'now_default00');
jest.mock('../images/yvk/content/trending/default-01.png', () => 'now_default01');
jest.mock('../images/yvk/content/trending/default-02.png', () => 'now_default02');
jest.mock('../images/yvk/content/trending/default-03.png', () => 'now_default03');
jest.mock('../images/yvk/content/trending/default-04.png', () => 'now_default04');
jest.mock('../images/yvk/content/trending/default-05.png', () => 'now_default05');

/**
 * The real gateways run in these tests; what varies is the server's answers, the stored values and
 * the random number.
 */
const imageGateway = new TrendingContentItemImageGatewayImpl();
const cacheGateway = new AsyncStorageTrendingContentItemCacheGatewayImpl();
const device = { brand: 'Orbelin', model: 'Nova 9', deviceName: 'Mine' };
/**
 * Spelled out rather than built by the cache's own code, so a change to the key format shows up
 * here.
 */
const videoKey = 'trending-linked-video-content-items-android-Orbelin-Nova 9';
const index = '/assets/yvk/content/trending/index.json';

/**
 * A complete load request, in which a test replaces just the inputs it is about. It also serves as
 * the model for cache reads, since it carries device and platform.
 */
const wanted = (changes?: Partial<ContentLoad>): ContentLoad => ({
  imageGateway,
  cacheGateway,
  device,
  platform: 'android',
  api: getContentApi('local-content', 'local'),
  isHowToAndTroubleshootingEnabled: true,
  ...changes,
});
const random = () => jest.spyOn(RNSecureRandomNumber, 'generateRandomValue');
/**
 * The table below calls this while the tests are being collected, so the age has grown a little by
 * the time a test runs: 168 hours is then past the limit, and 167 leaves an hour to spare.
 */
const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString();

beforeEach(() => startApp({ registered: true }));

describe('pictures', () => {
  test.each([
    [0, 'default-00.png'],
    [0.5, 'default-03.png'],
  ])(
    'the server’s begin, for the random value %d, with %s; fallbacks keep their order',
    async (value, first) => {
      random().mockResolvedValue(value);
      const images = await imageGateway.getTrendingContentItemImages();
      expect(images[0]?.url).toMatch(new RegExp(`/assets/yvk/content/trending/${first}$`));
      // The random start turns the order of the addresses only. Fallbacks are assigned by position
      // from the built-in list, so they begin at its first picture whatever the start.
      expect(images.map(({ fallbackUrl }) => fallbackUrl)).toEqual(getUrlsForLocalImages());
    },
  );

  test.each([
    ['is too short', () => servers.answer(index, () => Response.json([...'abcde']))],
    ['holds a number', () => servers.answer(index, () => Response.json([...'abcdef', 7]))],
    ['can’t be reached', () => servers.cutOff.add(index)],
    ['never comes', () => servers.hold(index)],
  ])('the built-in ones serve when the index %s', async (_, prepare) => {
    // Fake timers must be in place before the request begins, or its time limit would run on the
    // real clock.
    jest.useFakeTimers();
    prepare();
    random().mockResolvedValue(0.5);
    // Left unawaited so that the clock can be moved on first; awaiting here would hang in the case
    // where the index never comes.
    const images = imageGateway.getTrendingContentItemImages();
    await pass(3000);
    // With six built-in pictures and 0.5, the start is floor(0.5 × 6) = 3, so the last digits run
    // 3, 4, 5 and then 0, 1, 2.
    expect((await images).map(({ url }) => url.at(-1)).join('')).toBe('345012');
  });
});

describe('trending items', () => {
  test('get pictures and are kept; the server never hears the device’s name', async () => {
    const { trendingVideoContentItems: trending, videoContentItems } = await loadContentItems(wanted());
    expect(videoContentItems).toHaveLength(3);
    // Two of the three videos are trending, and they take neighbouring pictures, hence two
    // different addresses.
    expect(new Set(trending.map(({ image }) => image?.url)).size).toBe(2);
    // Compared by identity: the items carry the caller's own device record, deviceName included,
    // although the query below leaves that name out.
    expect(trending[0]?.device).toBe(device);
    expect(await cacheGateway.getCachedTrendingVideoContentItems(wanted())).toEqual(trending);
    expect(servers.sent('HowToContentItemsQuery')[0]?.variables).toEqual({
      input: { device: { brand: 'Orbelin', model: 'Nova 9' }, platformType: 'ANDROID' },
    });
  });

  // A count of 0 means that the cached empty list was used; 2 means that the entry was refused and
  // the trending items were picked from the server's videos.
  test.each([
    ['an empty list of almost a week', JSON.stringify({ timestamp: hoursAgo(167), contentItems: [] }), 0],
    ['a list of a week', JSON.stringify({ timestamp: hoursAgo(168), contentItems: [] }), 2],
    ['a list without a date', JSON.stringify({ timestamp: 'soon', contentItems: [] }), 2],
    ['damaged text', '{', 2],
  ])('with %s in the cache', async (_, stored, count) => {
    await storeValue(videoKey, stored);
    expect((await loadContentItems(wanted())).trendingVideoContentItems).toHaveLength(count);
  });

  test('that an earlier version has cached show this version’s built-in pictures', async () => {
    // Both spellings of a picture's name occur, with and without the hyphen. Their digits, 04 and
    // 01, lead to today's addresses.
    const image = { url: 'file:///old/default-04.png', fallbackUrl: 'old_default01' };
    await storeValue(
      videoKey,
      JSON.stringify({ timestamp: hoursAgo(1), contentItems: [{ id: 'a', title: 'A', image }] }),
    );
    const [item] = (await loadContentItems(wanted())).trendingVideoContentItems;
    expect(item?.image).toEqual({ url: 'now_default04', fallbackUrl: 'now_default01' });
  });

  test('aren’t cached without a client, nor without pictures', async () => {
    // Without a client the lists are empty. An empty selection would pass the check for pictures,
    // so it is the check for the client that prevents a cached entry here.
    expect((await loadContentItems(wanted({ api: undefined }))).videoContentItems).toEqual([]);
    // The gateway catches the rejected random value, logs it and returns no images. The items
    // still arrive, just without pictures.
    expectConsole(/No entropy/);
    random().mockRejectedValue(new Error('No entropy'));
    expect((await loadContentItems(wanted())).trendingVideoContentItems).toHaveLength(2);
    // The load doesn't wait for its cache write, so a write started by mistake gets time to land
    // before the store is read.
    await settled();
    expect(await getValue(videoKey)).toBeNull();
  });
});

test('guides aren’t asked for where the tenant has none', async () => {
  const lists = await loadContentItems(wanted({ isHowToAndTroubleshootingEnabled: false }));
  expect(lists).toMatchObject({ howToContentItems: [], troubleshootingContentItems: [] });
  expect(servers.sent('TroubleshootingContentItemsQuery')).toEqual([]);
});

test('the refresh stays the same for the same device, and a late answer for an earlier one is dropped', async () => {
  // The hook's callback reads this variable on each render, so assigning to it and drawing again
  // changes the device. Each render also passes a new device object, which must not alter the
  // refresh.
  let model = 'Nova 9';
  const { result, rerender } = await drawHook(() =>
    useContentItems({ ...wanted({ device: { ...device, model } }), shouldDelay: false }),
  );
  const [refresh] = result.current;
  // Holds back one answer, which keeps the first load unfinished until release is called.
  const release = servers.hold('HowToContentItemsQuery');
  await settled(refresh);
  expect(result.current).toEqual([refresh, { type: 'InProgress' }]);

  model = 'Test Manuals Fail';
  await rerender(undefined);
  // The refresh is taken anew from the result, because the changed device has produced another
  // one.
  await settled(result.current[0]);
  expect(result.current[1].type).toBe('Failure');
  // The first load can now finish, and its late success must not replace the failure of the newer
  // one.
  await settled(release);
  expect(result.current[1].type).toBe('Failure');
});

test('a screen that closes within the delay asks for nothing', async () => {
  const { result, unmount } = await drawHook(() => useContentItems(wanted()));
  jest.useFakeTimers();
  // shouldDelay is left at its default of true, so this refresh still waits when the hook is
  // unmounted.
  await settled(result.current[0]);
  await unmount();
  await pass(500);
  expect(servers.sent('HowToContentItemsQuery')).toEqual([]);
});
