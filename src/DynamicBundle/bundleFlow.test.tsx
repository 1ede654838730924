/*
 * Plays the service choice through the whole app against simulated servers, from the landing
 * screen to the tools. The phone number given at the start decides the user's group and which
 * requests the server refuses. Most experiment tests begin with `editBundle`, which ends on the
 * screen for editing services; the control group is opened directly on a route instead. Results
 * are checked on the screen, in the navigation state, in the tracked events and in the requests
 * sent.
 */
import { phone } from '@/platform/phone/phone';
import { handleAuthSuccess } from '@/services/account/authSuccess';
import { getFeatures } from '@/services/features/features';
import {
  answer,
  currentRoute,
  openApp,
  press,
  screen,
  servers,
  settled,
  startApp,
  state,
  tracked,
} from '@/testing/app';

/**
 * The first number belongs to the experiment group, the second has its save refused, and the third
 * its backup limit.
 */
const [experiment, saveRefused, limitRefused] = ['2025550190', '2025550136', '2025550137'];

const box = (name: string) => screen.getByRole('checkbox', { name });
const tick = (name: string) => press(box(name));
/**
 * Reads the features and not the screen, so it shows what was really kept after the save.
 */
const selection = async () => (await getFeatures()).dynamicBundleFeature?.selectedServices;

/**
 * Also checks on the way that Next stays disabled until a bundle is ticked. Afterwards the app
 * stands on `ServiceSelectionScreen` with that bundle's services.
 */
async function editBundle(name: string, phoneNumber = experiment): Promise<void> {
  await openApp({ phoneNumber });
  await press('Get Started');
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  await tick(name);
  await press('Next');
}

// The bundle costs 80 credits. Replacing 5 GB by 50 GB raises that to 85, so 15 remain. The VPN
// for five devices goes over the limit and is refused, while the one for two devices takes the
// last 15 and brings the sum to exactly 100.
test('the first run leads through the choice, which keeps its order and may cost exactly 100', async () => {
  await editBundle('Most Popular Bundle');
  await tick('Quenby Cloud (50 GB)');
  expect(box('Quenby Cloud (5 GB)')).not.toBeChecked();
  expect(screen.getByText('15 of 100 credits remaining')).toBeOnTheScreen();

  await tick('Personal VPN by Avast (5 Devices)');
  expect(phone.showing).toMatchObject({ title: 'You have reached credit limit' });
  await answer('OK');
  await tick('Personal VPN by Avast (2 Devices)');
  await press('Activate My Perks');

  // Kept services hold their places, and the new ones follow in the order in which they were
  // ticked. Three events belong to three ticks, so the refused VPN is counted too.
  expect(await selection()).toEqual(['antivirus', 'yvk', 'screen-damage', 'backup50', 'vpn2x']);
  expect(tracked('Service selected')).toHaveLength(3);
  expect(state().navigation.navigator).toBe('Tabs');
});

// The app is opened on the tabs first, so it is the sign-in that brings up the landing screen and
// not the start.
test('a sign-in leads to the choice too', async () => {
  await startApp({ phoneNumber: experiment, account: 'cora@example.com' });
  await openApp({ navigator: 'tabs' });
  await settled(() => handleAuthSuccess('postOnboarding'));
  expect(currentRoute().name).toBe('DynamicBundleLandingScreen');
});

test('a custom bundle starts empty, and a card’s body only tells about its service', async () => {
  await editBundle('Custom Bundle');
  expect(screen.getByRole('button', { name: 'Activate My Perks' })).toBeDisabled();
  // The pattern finds the card by its text, where `tick` would find its checkbox. The missing
  // event proves that reading about a service doesn't select it.
  await press(/Personal Grenvik/);
  expect(screen.getByText('Get expert live support from the pros')).toBeOnTheScreen();
  expect(tracked('Service selected')).toEqual([]);
});

// Each row breaks another step after the button is pressed: the save itself, or the loading of the
// features that follows it. The first needs no action, since its number is refused anyway.
test.each([
  ['the save is refused', saveRefused, () => undefined],
  ['the features don’t come', experiment, () => servers.cutOff.add('getAppInstallInfo')],
  [
    'the features are refused',
    experiment,
    () => servers.answer('getAppInstallInfo', { errors: [{ message: 'No' }] }),
  ],
])('when %s the user can send all again, or choose at the next start', async (_, phoneNumber, fail) => {
  await editBundle('Most Popular Bundle', phoneNumber);
  // Comes after `editBundle`, because the app needs its features to get as far as this screen.
  fail();
  // The count of requests grows with each round, 1 and then 2, which shows that a new try sends
  // the save again and doesn't stop at the failed features.
  for (const times of [1, 2]) {
    await press('Activate My Perks');
    expect(phone.showing).toMatchObject({ title: 'There was a problem' });
    await answer('OK');
    expect(servers.sent('saveSelectedDynamicBundlingServices')).toHaveLength(times);
  }
  expect(currentRoute().name).toBe('ServiceSelectionScreen');
  // The third try fails as well, and this time the other answer leads out to the tabs.
  await press('Activate My Perks');
  await answer('Not Now');
  expect(state().navigation.navigator).toBe('Tabs');
});

// `saveServiceSelections` rejects in this case, as its own test shows, so the flow has to catch
// that and go on.
test('a refused backup limit holds nobody up', async () => {
  await editBundle('Most Popular Bundle', limitRefused);
  await press('Activate My Perks');
  expect(state().navigation.navigator).toBe('Tabs');
});

// The ticked box shows that the saved services were recognised as a bundle. The second round ends
// on the tools screen it started from, and the VPN there opens the dialog for services without a
// screen of their own.
test('the choice can be changed from the tools, and the flow ends there', async () => {
  await editBundle('Most Popular Bundle');
  await press('Activate My Perks');
  await press(/Tools/);
  await press('Customize Services');
  expect(box('Most Popular Bundle')).toBeChecked();
  await press(/Protect Me From Hackers Bundle/);
  await press('View and Edit Selection');
  await press('Activate My Perks');
  expect(currentRoute().name).toBe('ExtraScreen');
  await press(/Personal VPN by Avast/);
  expect(screen.getByText(/activated in 1-2 business days/)).toBeOnTheScreen();
});

describe('the control group', () => {
  // Goes straight to a route in the tools, since this group isn't led through the landing screen.
  const open = (route: 'ExtraScreen' | 'BundleSelectionScreen') =>
    openApp({ registered: true, carrier: 'Fostrin', via: 'ToolsStackNavigator', route });

  test('sees its services, and can’t customise them', async () => {
    await open('ExtraScreen');
    expect(screen.queryByText('Customize Services')).toBeNull();
    await press(/Quenby Cloud \(50 GB\)/);
    expect(currentRoute().name).toBe('GetStarted');
  });

  // The save is held back, so the second press falls into the time when the first is still
  // waiting. The list in the expectation has one entry, so a second save that completed would fail
  // the test.
  test('is offered one bundle, which is saved at once and once only', async () => {
    await open('BundleSelectionScreen');
    expect(screen.getAllByRole('checkbox')).toHaveLength(1);
    await tick('Protect Me From Hackers Bundle');
    const release = servers.hold('saveSelectedDynamicBundlingServices');
    await press('Start Using Selected Services');
    await press('Start Using Selected Services');
    await settled(release);
    expect(tracked('Service selection complete')).toMatchObject([
      { extras: { Bundle: 'Protect Me From Hackers Bundle', Added: [], Removed: [] } },
    ]);
  });
});
