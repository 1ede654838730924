import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { Provider } from 'react-redux';
import { type Features, noFeatures } from '@/config/features/featureTypes';
import { phone } from '@/platform/phone/phone';
import { analytics } from '@/services/analytics/analytics';
import { useFeatures } from '@/services/features/features';
import { navigationRef } from '@/services/navigation/navigationRef';
import { useProtectionDetails } from '@/services/protection/useProtectionDetails';
import { appRating } from '@/services/rating/appRating';
import { CurrentDeviceScreen } from '../CurrentDeviceScreen';
import { DeviceTabHeader } from './DeviceTabHeader';

jest.mock('@/services/rating/appRating', () => ({ appRating: jest.fn().mockResolvedValue(undefined) }));
jest.mock('@/services/features/features', () => ({ useFeatures: jest.fn() }));
jest.mock('@/services/protection/useProtectionDetails', () => ({
  useProtectionDetails: jest.fn(),
}));

const Stack = createNativeStackNavigator();
const trackEvent = jest.spyOn(analytics, 'trackEvent');

const claimsUrl = 'https://claims.example/file';
const filing: Features['claimFilingFeature'] = { claimsUrl, integration: 'JKV', claimInformationUrl: null };
const tracking: Features['claimTrackingFeature'] = {
  kind: 'ClaimTrackingFeatureEmbeddedUrl',
  embeddedUrl: 'https://claims.example/track',
  integration: 'JKV',
};
const policy = { coverageDocumentsUrl: 'https://a.example', coverageFaqsUrl: 'https://b.example' };

const switchOn = (features: Partial<Features>, hasPlan = false) => {
  jest.mocked(useFeatures).mockReturnValue({ ...noFeatures, ...features });
  jest.mocked(useProtectionDetails).mockReturnValue({
    policy: hasPlan ? policy : null,
    shouldShowCard: hasPlan,
    firstCoverageDate: null,
    friendlyModelName: null,
  });
};

const open = (
  Screen: () => React.ReactNode = CurrentDeviceScreen,
  friendlyModelName: string | null = null,
) => {
  const registration = { registered: true, appInstall: { friendlyModelName } };
  return render(
    <Provider store={configureStore({ reducer: () => ({ registration }) })}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="CurrentDeviceScreen" component={Screen} />
          {['ClaimsPrimer', 'ClaimTracking', 'ProtectionScreen'].map((name) => (
            <Stack.Screen key={name} name={name}>
              {() => null}
            </Stack.Screen>
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
};

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const events = () => trackEvent.mock.calls.map(([{ name }]) => name);

beforeEach(() => {
  phone.reset();
  jest.clearAllMocks();
});

test('without claims there is no header', async () => {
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
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'ProtectionScreen', params: { policy } });
});

test('filing inside the app also counts as a tap on the plan', async () => {
  switchOn({ claimFilingFeature: filing });
  await open();
  await press('File or Track');
  expect(navigationRef.getCurrentRoute()?.name).toBe('ClaimsPrimer');
  expect(events()).toEqual(['Protection item tapped', 'Visited file a claim']);
});

test('filing on the claims site doesn’t', async () => {
  switchOn({ claimFilingFeature: { claimsUrl } });
  await open();
  await press('File or Track');
  expect(events()).toEqual(['Visited file a claim']);
  await waitFor(() => expect(phone.showing).toMatchObject({ kind: 'browser', url: claimsUrl }));
});

test('whoever comes back from a claim is asked for a rating, once', async () => {
  switchOn({ claimTrackingFeature: tracking });
  await open();
  await press('Continue Claim');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'ClaimTracking',
    params: { uri: tracking.embeddedUrl },
  });
  expect(appRating).not.toHaveBeenCalled();
  await act(async () => navigationRef.goBack());
  expect(jest.mocked(appRating).mock.calls).toEqual([[false, 'track a claim', expect.anything()]]);

  await act(async () => navigationRef.navigate('ClaimsPrimer', { uri: '', integration: '' }));
  await act(async () => navigationRef.goBack());
  expect(appRating).toHaveBeenCalledTimes(1);
});

test.each([
  [16, 40],
  [17, 20],
])('after %d points of scrolling the icons are %d wide', async (distance, width) => {
  switchOn({ claimFilingFeature: filing });
  const offset = new Animated.Value(0);
  await open(() => <DeviceTabHeader scrollOffset={offset} />);
  await act(async () => offset.setValue(distance));
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  expect(screen.getByTestId('File or Track icon')).toHaveStyle({ width });
});

test.each([
  ['Nova 9', 'Nova 9'],
  ['', 'Apple iPhone 17'],
  [null, 'Apple iPhone 17'],
])('a phone registered as %j is called %s', async (registered, name) => {
  switchOn({});
  await open(CurrentDeviceScreen, registered);
  await waitFor(() => expect(screen.getByText(`DeviceTab: ${name}`)).toBeVisible());
});
