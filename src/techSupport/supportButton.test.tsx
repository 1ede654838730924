// @system android
import { Text } from 'react-native';
import { noFeatures } from '@/config/features/featureTypes';
import { phone } from '@/platform/phone/phone';
import { emitActiveDevice, resetActiveDevice } from '@/services/devices/activeDevice';
import {
  answer,
  currentRoute,
  draw,
  fireEvent,
  goTo,
  openApp,
  pass,
  press,
  screen,
  sentVariables,
  settled,
  tracked,
  trackedExtras,
  within,
} from '@/testing/app';
import { Together } from '@/ui/loading/Together';
import { Container } from '@/ui/screen/Container';
import { toast } from '@/ui/toasts/toast';
import { useFABOverlayContext } from './FABOverlayContext';

/**
 * An account with this number gets every support option, so the button opens the speed dial
 * instead of acting at once.
 */
const everyOption = { phoneNumber: '2025550134' };
const line = { phoneNumber: { uri: 'tel:+12025550171', formatted: '(202) 555-0171' } };
/**
 * A function, so that each call looks at the screen as it is then. The query gives null where
 * there is no button, which lets tests expect its absence.
 */
const button = () => screen.queryByRole('button', { name: 'Live Support' });

test('several options open a speed dial, in their order, and the first leads to an analyst', async () => {
  await openApp(everyOption);
  await press('Live Support');
  // Only what lies beside the Close button is searched, so buttons of the screen behind the dial
  // stay out of the list.
  const dial = within(screen.getByLabelText('Close').parent as never);
  // Comparing the whole array fixes order and number alike: an option that is added, dropped or
  // moved fails here.
  expect(dial.getAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual([
    'Dismiss',
    'Tech Support',
    'File a Claim',
    'Coverage and Claims',
    'Account and Billing',
    'Close',
  ]);
  await press('Tech Support');
  expect(currentRoute().name).toBe('TechSupportScreen');
  expect(trackedExtras('Tech support FAB tapped')).toEqual([{ From: 'Dashboard' }]);
  expect(trackedExtras('Support option viewed')).toEqual([
    {
      Which: 'Tech support',
      From: 'FAB',
      AvailableSupportOptions: ['Tap to talk', 'Tap to chat', 'Smart device setup'],
    },
  ]);
});

// Without a location the event has no extras at all. Among the devices, with none in view,
// `Device` is still reported, as an empty string.
test.each([
  [undefined, {}],
  ['My devices', { From: 'My devices', Device: '' }],
])('a single option acts at once; at %s the tap is reported as %j', async (location, extras) => {
  // Taking the carrier's line away leaves this customer one option, so the tap leads straight to
  // its screen and no dial opens.
  await draw(<Container location={location} />, {
    registered: true,
    features: { carrierSupportFeature: null },
  });
  await press('Live Support');
  expect(currentRoute().name).toBe('TechSupportStackNavigator');
  expect(trackedExtras('Tech support FAB tapped')).toEqual([extras]);
});

test('a tap among the devices names the one in view', async () => {
  await draw(<Container location="My devices" />, { registered: true });
  // The two names differ on purpose: the report must carry the friendly name, "Speaker 2", and not
  // the nickname.
  await settled(() => emitActiveDevice('1', { nickname: 'Kitchen', friendlyName: 'Speaker 2' }));
  await press('Live Support');
  // The active device lives outside the drawn component. It is reset before the expectation, so
  // that a mismatch there can't leave it set for later tests.
  await settled(resetActiveDevice);
  expect(trackedExtras('Tech support FAB tapped')).toEqual([{ From: 'My devices', Device: 'Speaker 2' }]);
});

// Each row takes away the way to an analyst by another road: no feature but the carrier's line, a
// refused key, or a bundle that lacks the service.
test.each([
  [
    'the carrier’s line alone',
    { features: { ...noFeatures, carrierSupportFeature: { carrierName: 'Nimbrel', ...line } } },
  ],
  ['a key that the SDK refuses', { phoneNumber: '2025550133' }],
  [
    'a bundle without live support',
    { features: { dynamicBundleFeature: { experiment: false, selectedServices: ['backup5'] } } },
  ],
])('there is no button with %s', async (_, start) => {
  // `draw` waits until the app has settled, so a missing button here is not merely one that is
  // still loading.
  await draw(<Container />, { registered: true, ...start });
  expect(button()).toBeNull();
});

test('the link to live help works without a button, once for each opening', async () => {
  await openApp({
    registered: true,
    features: { dynamicBundleFeature: { experiment: false, selectedServices: ['backup5'] } },
  });
  // The screen answers this parameter through the button's handle: it reports the tap, then picks
  // the device option. Exactly one event shows that later renders don't answer the same parameters
  // again.
  await goTo('DashboardScreen', { action: 'openLiveHelpOverlay' });
  expect(currentRoute().name).toBe('TechSupportScreen');
  expect(trackedExtras('Tech support FAB tapped')).toEqual([{ From: 'Dashboard' }]);
});

test('a claim starts from the button', async () => {
  await openApp(everyOption);
  await press('Live Support');
  await press('File a Claim');
  await press('Start My Claim');
  expect(currentRoute().name).toBe('ClaimsPrimer');
});

// The two options differ only in event and number. The dots in the patterns accept whatever
// character separates the parts of the number, such as a space that doesn't break or a hyphen.
describe.each([
  [
    'Account and Billing',
    'Carrier support call tapped',
    'tel:+12025550171',
    /customer service from another device at \(202\).555.0171/,
  ],
  [
    'Coverage and Claims',
    'Claims call tapped',
    'tel:+12025550172',
    /live help from another device at \(202\).555.0172/,
  ],
])('%s', (option, event, uri, fallback) => {
  // Both tests take this path: the dial, the option, then the button that calls.
  async function call() {
    await press('Live Support');
    await press(option);
    await press('Call');
  }

  test('dials its line', async () => {
    await draw(<Container />, everyOption);
    await call();
    // The whole list is compared, so a second link opened by the same tap would fail too.
    expect(phone.received.opened).toEqual([uri]);
    expect(tracked(event)).toHaveLength(1);
  });

  test('shows the number where the device can’t dial', async () => {
    await draw(<Container />, everyOption);
    // The failure is set before the tap, so that opening the `tel:` link rejects and the number
    // has to be shown as text.
    phone.fail('links.openURL', new Error('No phone app'));
    await call();
    expect(phone.showing).toMatchObject({ message: expect.stringMatching(fallback) });
  });
});

// The line's number is already known here, yet the call button is drawn disabled and the text
// tells why.
test('the coverage line waits for the enrolment', async () => {
  await draw(<Container />, { phoneNumber: '2025550104', features: { policySupportFeature: line } });
  await press('Live Support');
  await press('Coverage and Claims');
  expect(screen.getByText(/working on verifying your enrollment/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Call' })).toBeDisabled();
});

// Two buttons are mounted and one is then removed. This catches a handler registered twice, which
// would record consent twice, and a clean-up that takes the remaining button's handler along.
test('agreeing to share is recorded once, also after another screen with a button has closed', async () => {
  const { rerender } = await draw(
    <>
      <Container />
      <Container />
    </>,
    { registered: true },
  );
  await rerender(<Container />);
  for (const [what, choice] of [
    ['Camera', 'Agree'],
    ['Screen', 'Decline'],
    ['Screen', 'Agree'],
  ] as const) {
    // Not awaited, because the question it raises is answered only on the next line.
    void phone.remoteSupport.share(what);
    await answer(choice);
  }
  // Three answers make two records: the declined screen share sends nothing. `toMatchObject` also
  // compares the length of arrays, so a third record would fail.
  expect(sentVariables('recordElectiveConsent')).toMatchObject([
    { input: { consentType: 'LOGMEIN_CAMERA_SHARE_TERMS' } },
    { input: { consentType: 'LOGMEIN_SCREEN_SHARE_TERMS' } },
  ]);
  // The event counts every choice, agreeing or declining, hence three.
  expect(tracked('Logmein terms button tapped')).toHaveLength(3);
});

/**
 * The text inside prints the context's `overlayVisible`, so tests can read as "true" or "false"
 * whether the screen believes itself covered.
 */
const Screen = ({ hasButton = true }) => (
  <Container showFAB={hasButton} location="Dashboard">
    <Text testID="covered">{String(useFABOverlayContext().overlayVisible)}</Text>
  </Container>
);

describe('the coach mark', () => {
  const question = () => screen.queryByText('Need help with your device?');
  // Nothing is measured in a test, so the layout event is fired by hand. Fake timers come first,
  // so that a delay started by the layout runs only as far as `pass` lets it.
  const layOut = () => {
    jest.useFakeTimers();
    return settled(() =>
      fireEvent(button()?.parent as never, 'layout', { nativeEvent: { layout: { width: 150, height: 56 } } }),
    );
  };

  test('opens after the button is measured, and is remembered once it has faded in', async () => {
    await draw(<Screen />, { registered: true });
    await layOut();
    // The mark is absent after 200 ms and there after 260 ms, so it opens between the two. The
    // further 300 ms let it fade in, and only then is the stored record checked.
    await pass(200);
    expect(question()).toBeNull();
    await pass(60);
    expect(question()).toBeOnTheScreen();
    await pass(300);
    expect(phone.keyValueStore.state()).toMatchObject({
      'fab-overlay-shown': 'defer',
      'fab-overlay-dismiss_state': 'shown',
    });
    // The open mark hides the screen behind it from accessibility, and a plain query would not
    // find the text.
    expect(screen.getByTestId('covered', { includeHiddenElements: true })).toHaveTextContent('true');

    // Tapping the cutout counts as a tap on the button, reported as coming from the coach mark.
    // The later tap on the button itself is reported from the dashboard.
    await press('overlay-cutout');
    await press('Close');
    await pass(1000);
    await press('Live Support');
    expect(trackedExtras('Tech support FAB tapped')).toEqual([
      { From: 'Tech support coachmark' },
      { From: 'Dashboard' },
    ]);
    expect(tracked('Coachmark shown')).toHaveLength(1);
    expect(question()).toBeNull();
  });

  test('waits until its screen can be seen', async () => {
    const { rerender } = await draw(
      <Together isLoading>
        <Screen />
      </Together>,
      { registered: true },
    );
    // The button is measured while the screen is still hidden. A full second, far beyond the 260
    // ms that are enough elsewhere, must not open the mark.
    await layOut();
    await pass(1000);
    expect(question()).toBeNull();
    await rerender(
      <Together>
        <Screen />
      </Together>,
    );
    await pass(100);
    await pass(300);
    expect(question()).toBeOnTheScreen();
  });

  test('stays away when it was shown in an earlier run', async () => {
    await draw(<Screen />, { registered: true });
    // Stored after drawing but before the layout: the test passes only if the record is looked up
    // later than the first drawing.
    phone.keyValueStore.put('fab-overlay-shown', 'defer');
    await layOut();
    await pass(1000);
    expect(question()).toBeNull();
  });

  test('waits for a toast that lies on the button', async () => {
    await draw(<Screen />, { registered: true });
    await layOut();
    // The toast comes before any time has passed, hence before the mark could open. Once it is
    // hidden, 300 ms are enough.
    await settled(() => toast.show({ type: 'mfa_code_verified', data: {} }));
    await pass(1000);
    expect(question()).toBeNull();
    await settled(toast.hideAll);
    await pass(300);
    expect(question()).toBeOnTheScreen();
  });

  // The first test puts the opening between 200 and 260 ms. So at 100 ms the button goes while the
  // mark is pending, and at 600 ms while it is open; neither may leave the screen marked as
  // covered.
  test.each([100, 600])('covers nothing after its button has gone at %d ms', async (milliseconds) => {
    const { rerender } = await draw(<Screen />, { registered: true });
    await layOut();
    await pass(milliseconds);
    await rerender(<Screen hasButton={false} />);
    await pass(1000);
    expect(screen.getByTestId('covered')).toHaveTextContent('false');
  });

  test('doesn’t count as open in the home product with phones, which draws none', async () => {
    await draw(<Screen />, {
      registered: true,
      features: { qbhPlusMobileFeature: { eligible: true, subFeatures: [] } as never },
    });
    await layOut();
    await pass(1000);
    // A "true" here would leave the screen covered by a mark that nobody sees.
    expect(screen.getByTestId('covered')).toHaveTextContent('false');
  });
});
