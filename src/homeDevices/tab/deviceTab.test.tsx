// @tenant qb3 @system android
import { QuenbySdk } from '@/platform/metricsSdk';
import { phone } from '@/platform/phone/phone';
import {
  currentRoute,
  draw,
  fireEvent,
  goBack,
  openApp,
  pass,
  press,
  screen,
  settled,
  tracked,
  waitFor,
} from '@/testing/app';
import { DeviceTab } from '../DeviceTab';
import { ExtraToolsCardScheduler } from '../tools/ExtraToolsCardScheduler';

/**
 * Testing Library gives up after one second by default, too soon for a tab that waits for several
 * loads.
 */
const slow = { timeout: 4000 };
/**
 * Has no name of its own, so contentDeviceOf falls through to "Aurel Vista 55". Its type name and
 * a type other than MOBILE make it a gateway device.
 */
const television = {
  __typename: 'OwnedConnectedDevice',
  bestMake: 'Aurel',
  bestModel: 'Vista 55',
  bestType: 'TV',
};
const storage = { code: 'STORAGE', data: { storage_used: 9, storage_total: 10 } };
/**
 * Nothing is laid out in Jest, so the layout event has to be fired by hand. A height of 0 stands
 * for an empty row.
 */
const measureRow = (height: number) =>
  fireEvent(screen.getByTestId('alerts-row'), 'layout', { nativeEvent: { layout: { width: 390, height } } });

// A test that fails after its switch to fake timers would otherwise leave them to the next one.
afterEach(() => jest.useRealTimers());

test('alerts come into a row that was empty, stay while the next ones load, and open their screen', async () => {
  const getAlerts = jest.spyOn(QuenbySdk, 'getAlerts').mockResolvedValue([]);
  await draw(<DeviceTab device={television} />, {
    registered: true,
    features: { claimFilingFeature: null, claimTrackingFeature: null },
  });
  await screen.findByTestId('alerts-row', {}, slow);
  // Draws the row anew, on the test's clock.
  jest.useFakeTimers();
  // The new key makes React drop the old tab and mount another. With the same key, timers set on
  // the real clock would stay there and pass() couldn't move them.
  await screen.rerender(<DeviceTab key="anew" device={television} />);
  await pass(1000);
  // The row is now known to be empty, yet it must stay mounted to receive the later alerts.
  await measureRow(0);

  // Two alerts arrive, but the one with the code UNKNOWN gets no card, so a single card is
  // expected.
  getAlerts.mockResolvedValue([{ code: 'UNKNOWN', data: {} }, storage]);
  await pass(35_000);
  expect(screen.getAllByTestId(/^alert-card-/)).toHaveLength(1);
  // The next load fails, and the card from the last good one must still be there to press.
  getAlerts.mockRejectedValue(new Error('Busy'));
  await pass(35_000);

  await press('Storage almost full');
  expect(currentRoute()).toMatchObject({ name: 'LowStorageAlertScreen', params: storage.data });
  expect(tracked('Alert card tapped')).toMatchObject([{ extras: { Alert: 'STORAGE' } }]);
});

test('a device with guides alone has the same page after a device whose alerts were none', async () => {
  // With both claim features null, the measured row alone decides whether a device with content
  // keeps its sections.
  const features = { claimFilingFeature: null, claimTrackingFeature: null };
  const guidesOnly = { ...television, bestMake: 'Test', bestModel: 'Linked' };
  await draw(<DeviceTab device={television} />, { registered: true, features });
  await screen.findByTestId('alerts-row', {}, slow);
  await measureRow(0);
  // Without a new key the tab keeps its state across the change of device. The height measured for
  // the first one must not decide the page of the second.
  await screen.rerender(<DeviceTab device={guidesOnly} />);
  await screen.findByText(/^For your/, {}, slow);
});

test('the tools card leads to the tools, and is due again from the start of the day a week later', async () => {
  await draw(<DeviceTab device={television} />, { registered: true });
  // The tab shows in one go, once all of its parts are there.
  await waitFor(() => expect(screen.getByText('TOOLS')).toBeVisible(), slow);
  // Months count from 0, so the tap falls on 5 March at 18:00. Seven days on, the day is stored
  // without its hour, as 12 March.
  jest.useFakeTimers({ now: new Date(2026, 2, 5, 18) });
  await press(/^TOOLS/);
  expect(currentRoute()).toMatchObject({ name: 'ToolsStackNavigator', params: { screen: 'ExtraScreen' } });
  expect(tracked('Tools card view tapped')).toHaveLength(1);

  jest.setSystemTime(new Date(2026, 2, 11, 23, 59));
  expect(await ExtraToolsCardScheduler.getScheduleExtraToolsCard()).toBe(false);
  // The stored day parses to 12 March at 00:00 local time, so the card is due a minute later,
  // although the tap was only six days and some six hours ago.
  jest.setSystemTime(new Date(2026, 2, 12, 0, 1));
  expect(await ExtraToolsCardScheduler.getScheduleExtraToolsCard()).toBe(true);
});

// Each case breaks one condition of useExtraToolsCardStatus: an account rules the offer out at
// once, and a null synchronossFeature does so when the features are read.
test.each([
  ['with an account', { account: 'cora@example.com' }],
  ['without the backup', { registered: true, features: { synchronossFeature: null } }],
])('there is no tools card %s', async (_, user) => {
  await draw(<DeviceTab device={television} />, user);
  await screen.findByTestId('alerts-row', {}, slow);
  // A card still waiting for its decision would be absent too, so the check comes after pending
  // work.
  await settled(() => undefined);
  expect(screen.queryByText('TOOLS')).toBeNull();
});

test('without a network the tab says so, and what failed meanwhile loads when it is back', async () => {
  // A blank make and nothing else gives a device name of two blanks, and the heading has to fall
  // back to "your device".
  await draw(<DeviceTab device={{ bestMake: ' ' }} />, { registered: true });
  await screen.findByLabelText('What do you need help with?', {}, slow);
  expect(screen.getByText('For your device')).toBeOnTheScreen();
  await settled(phone.goOffline);
  await screen.findByText('Oops');
  jest.useFakeTimers();
  await press('Try Again');
  await pass(1000);
  jest.useRealTimers();
  await settled(phone.goOnline);
  await screen.findByLabelText('What do you need help with?', {}, slow);
});

test('a home device whose content fails offers another try, and live help', async () => {
  await draw(<DeviceTab device={{ ...television, bestModel: 'Test Outage' }} />, { registered: true });
  await screen.findByText(/An issue with loading User Manuals/, {}, slow);
  // Live help is added to the error because the television is a gateway device and its lists
  // failed.
  expect(screen.getByText('Instant tech support')).toBeOnTheScreen();
});

test('the link to the self-help centre opens its page once', async () => {
  await openApp({ registered: true, route: 'CurrentDeviceScreen', params: { action: 'openSelfHelpCentre' } });
  await waitFor(() => expect(currentRoute()?.name).toBe('ContentWebViewScreen'), slow);
  await goBack();
  await screen.findByText('How-To Guides and Troubleshoot', {}, slow);
  // The action was taken off the route when it was answered, so coming back must not open the page
  // again.
  expect(currentRoute()?.name).toBe('CurrentDeviceScreen');
  expect(tracked('Content card tapped')).toHaveLength(1);
});
