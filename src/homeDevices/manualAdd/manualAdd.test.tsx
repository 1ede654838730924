// @tenant quarnHome
import * as rating from '@/services/rating/appRating';
import {
  currentRoute,
  goTo,
  openApp,
  pass,
  press,
  screen,
  sentVariables,
  servers,
  settled,
  tracked,
  trackedExtras,
  type,
} from '@/testing/app';

/**
 * The chooser is opened first so that going back from the manual screen has somewhere to lead.
 * Fake timers start only after the app has opened, and from then on time moves just through
 * `pass`. Returns the spy on the rating request.
 */
async function open() {
  await openApp({ account: 'hana@example.com', route: 'DeviceChooserScreen' });
  await goTo('ManualAddScreen');
  jest.useFakeTimers();
  return jest.spyOn(rating, 'appRating').mockResolvedValue();
}

const enter = (term: string) => type(screen.getByPlaceholderText('Search for a device…'), term);
/**
 * Passes exactly the typing pause of the search hook, so the request leaves.
 */
async function search(term: string) {
  await enter(term);
  await pass(500);
}
/**
 * Short lists bring their cards in with an animation, so time goes by before the checkbox is
 * pressed.
 */
const tick = async (name: string) => {
  await pass(2000);
  await press(screen.getByRole('checkbox', { name }));
};

// The next test opens the app before it asks for fake timers, so it has to find real ones.
afterEach(() => jest.useRealTimers());

test('a supported device is added without a search, once, is new in the list, and leads to a question', async () => {
  const appRating = await open();
  await tick('Google WiFi');
  // Holding the answer keeps the first add under way while the button is pressed a second time;
  // that press must not send another request.
  const release = servers.hold('addConnectedDevices');
  const button = screen.getByText('Add Selected (1)');
  await press(button);
  await press(button);
  await settled(release);

  // The device comes from the carrier's own list, which is shown while nothing is typed.
  expect(servers.sent('searchDevices')).toEqual([]);
  const deviceAttributes = {
    bestType: 'ROUTER',
    bestMake: 'Google',
    bestModel: 'Google WiFi',
    vendor: 'Google',
  };
  expect(sentVariables('addConnectedDevices')).toEqual([
    { input: { devices: [{ deviceAttributes, ownershipAttributes: {} }] } },
  ]);
  expect(trackedExtras('Add device tapped')).toEqual([{ Source: 'Manual', Count: 1 }]);
  expect(currentRoute()?.name).toBe('DeviceChooserScreen');
  await pass(1000);
  expect(screen.getAllByText('NEW')).toHaveLength(1);
  expect(appRating).toHaveBeenCalledTimes(1);
});

test('after a refused add the screen stays with its ticks, and asks for no rating', async () => {
  const appRating = await open();
  await search('TEST');
  await tick('Meshway Test Refused');
  await tick('Meshway Test Outage');
  await press('Add Selected (2)');
  await pass(1000);
  expect(screen.getByText(/An error occurred/)).toBeOnTheScreen();
  expect(appRating).not.toHaveBeenCalled();

  // Once the add went through, a list that fails is no reason to try again.
  servers.answer('ownedConnectedDevices', { errors: [{ message: 'Broken' }] });
  // Both ticks outlived the refusal, so this press takes one away: 2 - 1 leaves "Add Selected
  // (1)".
  await tick('Meshway Test Refused');
  await press('Add Selected (1)');
  expect(currentRoute()?.name).toBe('DeviceChooserScreen');
});

test('a device whose answer was lost is added once', async () => {
  await open();
  await tick('Google WiFi');
  // The request does its work but its answer gets lost, so the app can't tell from the request
  // alone whether the device was added.
  servers.unheard.add('addConnectedDevices');
  await press('Add Selected (1)');
  await pass(1000);
  // The device must be recognised as added without asking a second time, and it must stand in the
  // list just once.
  expect(servers.sent('addConnectedDevices')).toHaveLength(1);
  expect(currentRoute()?.name).toBe('DeviceChooserScreen');
  expect(screen.getAllByText('Google WiFi')).toHaveLength(1);
});

test('a device that got no answer, and isn’t in the list, is a failure, not a second request', async () => {
  await open();
  await tick('Google WiFi');
  // A TypeError is what `fetch` rejects with when the network fails. Here nothing was added
  // either, unlike in the test before.
  servers.answer('addConnectedDevices', () => Promise.reject(new TypeError('fetch failed')));
  await press('Add Selected (1)');
  await pass(1000);
  expect(servers.sent('addConnectedDevices')).toHaveLength(1);
  expect(screen.getByText(/An error occurred/)).toBeOnTheScreen();
});

test('only a pause in typing searches, late answers are dropped, and ticks go with their rows', async () => {
  await open();
  await tick('Google WiFi');
  const release = servers.hold('searchDevices');
  // 300 ms is short of the 500 ms pause, so "Au" is overtaken by "Aurel" and never sent.
  await enter('Au');
  await pass(300);
  await search('Aurel');
  // Clearing the field while the answer is still held brings the supported devices back; the
  // answer then arrives for a search that is over.
  await enter('');
  await settled(release);
  expect(servers.sent('searchDevices')).toMatchObject([{ variables: { searchTerm: 'Aurel' } }]);
  // It is the same list as at the start, but the loading state came in between and cleared the
  // ticks.
  expect(screen.getByRole('checkbox', { name: 'Google WiFi' })).not.toBeChecked();
  // An answer that was dropped isn't counted as a search either.
  expect(tracked('Device search performed')).toEqual([]);
});

test('a failed search can be tried again', async () => {
  await open();
  await search('outage');
  await press('Try Again');
  // A retry goes through the typing pause like any other search.
  await pass(500);
  expect(sentVariables('searchDevices')).toEqual([{ searchTerm: 'outage' }, { searchTerm: 'outage' }]);
});

test('where no name holds the term, live help is offered', async () => {
  await open();
  // Only the vendor holds "toaster". The filter looks at the model, make and friendly name, here
  // null, "Aurel" and null, so the one device found leaves no rows.
  const device = {
    __typename: 'ConnectedDevice',
    id: '1',
    bestMake: 'Aurel',
    bestModel: null,
    vendor: 'Toaster Inc.',
    bestType: null,
    friendlyName: null,
  };
  servers.answer('searchDevices', { data: { connectedDevices: [device] } });
  await search('toaster');
  expect(tracked('Device search performed')).toMatchObject([
    { extras: { 'Search query': 'toaster', 'Results found': false } },
  ]);
  await press('Tech Support');
  expect(tracked('Support option viewed')).toMatchObject([{ extras: { From: 'Add device manually' } }]);
  await screen.findByText('Live tech analysts');
});
