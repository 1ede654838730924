/*
 * Runs the device screen in the app's test harness and checks which claim cards appear, where they
 * lead, what is tracked, when a rating is asked for, how the header collapses and what the phone
 * is called. Each test calls switchOn before it draws, directly or through open, because the
 * features and the mocked protection details have to be in place by the first render.
 */
import { act } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { type Features, noFeatures } from '@/config/features/featureTypes';
import { phone } from '@/platform/phone/phone';
import { getAppInstall } from '@/services/features/features';
import { sleep } from '@/services/helpers/sleep';
import { useProtectionDetails } from '@/services/protection/useProtectionDetails';
import { appRating } from '@/services/rating/appRating';
import {
  changeFeatures,
  currentRoute,
  draw,
  goBack,
  goTo,
  press,
  screen,
  startApp,
  trackedNames,
  waitFor,
} from '@/testing/app';
import { CurrentDeviceScreen } from '../CurrentDeviceScreen';
import { DeviceTabHeader } from './DeviceTabHeader';

// Resolves, so that code which awaits or chains on the rating carries on as usual.
jest.mock('@/services/rating/appRating', () => ({ appRating: jest.fn().mockResolvedValue(undefined) }));
// Returns undefined until switchOn gives it a value.
jest.mock('@/services/protection/useProtectionDetails', () => ({
  useProtectionDetails: jest.fn(),
}));

const claimsUrl = 'https://claims.example/file';
/**
 * This form opens a screen inside the app; the test of the claims site passes claimsUrl alone,
 * which leads to the browser instead.
 */
const filing: Features['claimFilingFeature'] = { claimsUrl, integration: 'JKV', claimInformationUrl: null };
const tracking: Features['claimTrackingFeature'] = {
  kind: 'ClaimTrackingFeatureEmbeddedUrl',
  embeddedUrl: 'https://claims.example/track',
  integration: 'JKV',
};
const policy = { coverageDocumentsUrl: 'https://a.example', coverageFaqsUrl: 'https://b.example' };

/**
 * Spreads over noFeatures, so whatever a test doesn't name is off. The plan is switched through
 * the mocked hook, not through the features.
 */
const switchOn = (features: Partial<Features>, hasPlan = false) => {
  changeFeatures({ ...noFeatures, ...features });
  jest.mocked(useProtectionDetails).mockReturnValue({
    policy: hasPlan ? policy : null,
    shouldShowCard: hasPlan,
    firstCoverageDate: null,
    friendlyModelName: null,
  });
};

const open = (element = <CurrentDeviceScreen />) => draw(element, { registered: true });

// Clears the recorded calls but keeps the implementations, so appRating still resolves in every
// test.
beforeEach(() => jest.clearAllMocks());

test('without claims there is no header', async () => {
  // The plan is present here, which shows that it isn't enough to bring up the header.
  switchOn({}, true);
  await open();
  expect(screen.queryByText('Claims and Coverage')).toBeNull();
});

test('the header offers what is switched on', async () => {
  switchOn({ claimTrackingFeature: tracking }, true);
  await open();
  expect(screen.getByRole('button', { name: 'Continue Claim' })).toBeVisible();
  expect(screen.queryByRole('button', { name: 'File or Track' })).toBeNull();
  await press('View Coverage');
  expect(currentRoute()).toMatchObject({ name: 'ProtectionScreen', params: { policy } });
});

test('filing inside the app also counts as a tap on the plan', async () => {
  switchOn({ claimFilingFeature: filing });
  await open();
  await press('File or Track');
  expect(currentRoute().name).toBe('ClaimsPrimer');
  // The whole list is compared, so an extra event or a different order fails too.
  expect(trackedNames()).toEqual(['Protection item tapped', 'Visited file a claim']);
});

test('filing on the claims site doesn’t', async () => {
  switchOn({ claimFilingFeature: { claimsUrl } });
  await open();
  await press('File or Track');
  expect(trackedNames()).toEqual(['Visited file a claim']);
  // The browser opens asynchronously after the press, so this has to wait for it.
  await waitFor(() => expect(phone.showing).toMatchObject({ kind: 'browser', url: claimsUrl }));
});

test('whoever comes back from a claim is asked for a rating, once', async () => {
  switchOn({ claimTrackingFeature: tracking });
  await open();
  await press('Continue Claim');
  expect(currentRoute()).toMatchObject({
    name: 'ClaimTracking',
    params: { uri: tracking.embeddedUrl },
  });
  // Leaving for the claim must not ask yet; only the return does.
  expect(appRating).not.toHaveBeenCalled();
  await goBack();
  expect(jest.mocked(appRating).mock.calls).toEqual([[false, 'track a claim', expect.anything()]]);

  // A second trip, through another claim screen, must leave the count at 1: the first return has
  // used up the request.
  await goTo('ClaimsPrimer', { uri: '', integration: '' });
  await goBack();
  expect(appRating).toHaveBeenCalledTimes(1);
});

// The two distances lie on either side of the limit of 16, which itself still counts as open.
test.each([
  [16, 40],
  [17, 20],
])('after %d points of scrolling the icons are %d wide', async (distance, width) => {
  switchOn({ claimFilingFeature: filing });
  const offset = new Animated.Value(0);
  await open(<DeviceTabHeader scrollOffset={offset} />);
  // The offset's listener sets state in the header, so the change has to happen inside act.
  await act(async () => offset.setValue(distance));
  // Outlasts the longer of the card's transitions, 500 ms, so the width is read at rest and not
  // half-way.
  await act(() => sleep(600));
  expect(screen.getByTestId('File or Track icon')).toHaveStyle({ width });
});

// An empty registered name counts like a missing one, and the model is used instead. 'iPhone 17'
// gets 'Apple' in front, while 'Apple Phone', which already begins with it, doesn't get it twice.
test.each([
  ['Nova 9', 'Nova 9'],
  ['', 'Apple iPhone 17'],
  [null, 'Apple iPhone 17'],
  [null, 'Apple Phone', 'Apple Phone'],
])('a phone registered as %j is called %s', async (registered, name, model = 'iPhone 17') => {
  phone.change({ model });
  switchOn({});
  const { store } = await startApp({ registered: true });
  const install = await getAppInstall();
  // The friendly name comes last, so it replaces any that the spread install brings along.
  store.dispatch({ type: 'REGISTRATION/UPDATE_APP_INSTALL', ...install, friendlyModelName: registered });
  await draw(<CurrentDeviceScreen />);
  await waitFor(() => expect(screen.getByText(`For your ${name}`)).toBeVisible());
});
