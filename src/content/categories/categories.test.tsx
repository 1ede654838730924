/*
 * Runs the category view with the real useDeviceContent hook against test servers, and checks
 * cards, navigation, analytics and retries. The brand and model passed to show select what the
 * servers answer, so each test picks a device for the case it needs.
 */
import { currentRoute, draw, pass, press, screen, servers, tracked } from '@/testing/app';
import { ContentCategoryView } from '../ContentCategoryView';
import { useDeviceContent } from '../useDeviceContent';

const deviceOf = (brand: string, model: string) => ({ brand, model, deviceName: 'Mine' });

const Categories = ({ device }: { device: ReturnType<typeof deviceOf> }) => (
  <ContentCategoryView {...useDeviceContent(device)} />
);

/**
 * Fake timers must be on before the view is drawn, so that the waiting under way from the first
 * render is on the test's clock as well. Features given here can override one for a single test,
 * as with liveHelpFeature below.
 */
async function show(brand: string, model: string, features = {}) {
  jest.useFakeTimers();
  await draw(<Categories device={deviceOf(brand, model)} />, { registered: true, features });
  await pass(600);
}

const nothingYet = "We don't have content for this device yet.";

test('a card opens its list with what was loaded, and reports it', async () => {
  await show('Orbelin', 'Nova 9');
  // Manuals and videos share a line, and have no room for a description.
  expect(screen.queryByText(/Product info/, { includeHiddenElements: true })).toBeNull();
  await press('Videos');
  // Only the lengths of the two lists are compared, so the items themselves may change freely.
  expect(currentRoute()).toMatchObject({
    name: 'VideoContentItemsScreen',
    params: {
      device: deviceOf('Orbelin', 'Nova 9'),
      contentItems: { length: 3 },
      trendingContentItems: { length: 2 },
    },
  });
  // An array in toMatchObject must have the same length, so this also proves that the tap was
  // reported just once.
  expect(tracked('Content card tapped')).toMatchObject([
    { extras: { Category: 'VIDEOS', 'Kestavo content': false } },
  ]);
});

test('without lifestyle content, manuals and videos are described', async () => {
  await show('Borealis', 'Tide 8');
  expect(screen.getByText('Product info from your device manufacturer')).toBeOnTheScreen();
  expect(screen.getByText(/^Optimize your device/)).toBeOnTheScreen();
  // This is the title of the tutorial card, so its absence shows that no tutorial was loaded for
  // this device.
  expect(screen.queryByText('How-To Guides and Troubleshoot')).toBeNull();
});

test('a device without content offers the request, and the support hint only with live help', async () => {
  await show('Hearthly', 'Dial', { liveHelpFeature: null });
  expect(screen.getByText(nothingYet)).toBeOnTheScreen();
  expect(screen.queryByText('Need help now?')).toBeNull();
  await press('Let Us Know');
  expect(currentRoute()).toMatchObject({
    name: 'ContentRequestViewScreen',
    params: { device: deviceOf('Hearthly', 'Dial') },
  });
});

test('a failed load is no "nothing there", and is tried again by itself', async () => {
  // Only the manuals query fails, yet the whole group of list cards gives way to the error.
  servers.cutOff.add('LinkedManualContentItemsQuery');
  await show('Meshway', 'AX6000');
  expect(screen.getByText(/An issue with loading User Manuals/)).toBeOnTheScreen();
  expect(screen.queryByText(nothingYet)).toBeNull();
  // The server must be back before the press, or the retry would fail as well.
  servers.cutOff.clear();
  await press('Try Again');
  // Checked before time moves on, while the retry is still under way: the screen must not claim in
  // between that there is no content.
  expect(screen.queryByText(nothingYet)).toBeNull();
  await pass(600);
  expect(screen.getByText('User Manuals')).toBeOnTheScreen();
  // Still one request after the retry: loading the lists again must not load the tutorial again.
  expect(servers.sent('LinkedTutorialContentItemQuery')).toHaveLength(1);
});

test('a failed tutorial leaves the other cards', async () => {
  // The lists succeed for this device and only the tutorial fails, the mirror image of the test
  // above.
  await show('Any', 'Test Tutorial Fails');
  expect(screen.getByText(/An issue with loading How-To Guides/)).toBeOnTheScreen();
  expect(screen.getByText('Lifestyle Content')).toBeOnTheScreen();
});
