import '@/testing/onAndroid';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { noFeatures } from '@/config/features/featureTypes';
import { QuenbySdk } from '@/platform/metricsSdk';
import { phone } from '@/platform/phone/phone';
import { analytics } from '@/services/analytics/analytics';
import { AppBatteryConsumptionAlertScreen } from './AppBatteryConsumptionAlertScreen';
import { AppDataUsageAlertScreen } from './AppDataUsageAlertScreen';

const mockFeatures = { ...noFeatures, isNPSFeatureEnabled: true, isInAppRatingFeatureEnabled: true };
jest.mock('@/services/features/features', () => ({
  useFeatures: () => mockFeatures,
  getFeatures: async () => mockFeatures,
}));

const trackEvent = jest.spyOn(analytics, 'trackEvent');
/** Long enough for the survey to slide in. */
const settled = () => act(() => jest.advanceTimersByTimeAsync(500));

// biome-ignore lint/suspicious/noExplicitAny: each screen has parameters of its own
type Screen = ComponentType<any>;

const open = async (Screen: Screen, params?: object) => {
  await render(<Screen route={{ params }} />);
  await settled();
};

beforeEach(() => {
  phone.reset('android');
  jest.useFakeTimers();
  trackEvent.mockClear();
});
afterEach(() => jest.useRealTimers());

test.each<[string, Screen, object, string, string]>([
  [
    'Streamly has used 23% of your battery within the last half hour.',
    AppBatteryConsumptionAlertScreen,
    { app_name: 'Streamly', percent_drop_by_app: '23' },
    QuenbySdk.AppBatteryConsumptionAlertCode,
    'Battery consumption diagnostic primary action tapped',
  ],
  [
    'Streamly has used 1.23 MB of cellular data within the last 24 hours.',
    AppDataUsageAlertScreen,
    { app_name: 'Streamly', total_mobile_data_usage: '1234567' },
    QuenbySdk.AppDataUsageAlertCode,
    'App data usage diagnostic primary action tapped',
  ],
])(
  '“%s” leads to the settings, the survey and one question for a rating',
  async (text, Screen, data, code, rated) => {
    await open(Screen, data);
    expect(screen.getByText(text)).toBeVisible();
    expect(screen.queryByText(/How likely are you/)).toBeNull();

    await fireEvent.press(screen.getByTestId('action-button'));
    await settled();
    expect(phone.received.opened).toEqual(['app-settings:']);
    expect(screen.getByText(/How likely are you/)).toBeVisible();

    await fireEvent.press(screen.getByTestId('nps-close-btn'));
    await settled();
    expect(screen.queryByText(/How likely are you/)).toBeNull();

    await fireEvent.press(screen.getByTestId('action-button'));
    await settled();
    const tapped = ['Alert primary action tapped', { Alert: code, Action: 'Open settings', Data: data }];
    expect(trackEvent.mock.calls.map(([{ name, extras }]) => [name, extras])).toEqual([
      tapped,
      ['In app rating displayed', { 'Source event': rated }],
      tapped,
    ]);
  },
);

test('shows the app’s own icon once the phone has told it', async () => {
  jest.spyOn(QuenbySdk, 'getPackageIconPngBase64').mockResolvedValueOnce('aWNvbg==');
  await open(AppDataUsageAlertScreen, { app_package_name: 'com.example.streamly' });
  const icon = screen.getByTestId('app-icon', { includeHiddenElements: true });
  expect(icon.props.source).toEqual({ uri: 'data:image/png;base64,aWNvbg==' });
});

test('says what it knows when the data is missing', async () => {
  await open(AppDataUsageAlertScreen);
  expect(screen.getByText(/has used 0 Bytes/)).toBeVisible();
});
