// @system android

import type { ComponentType } from 'react';
import { QuenbySdk } from '@/platform/metricsSdk';
import { phone } from '@/platform/phone/phone';
import { draw, press, screen, tracked } from '@/testing/app';
import { AppBatteryConsumptionAlertScreen } from './AppBatteryConsumptionAlertScreen';
import { AppDataUsageAlertScreen } from './AppDataUsageAlertScreen';

/**
 * The first test needs both switches, as it expects the survey as well as the rating.
 */
const features = { isNPSFeatureEnabled: true, isInAppRatingFeatureEnabled: true };

// biome-ignore lint/suspicious/noExplicitAny: each screen has parameters of its own
type Screen = ComponentType<any>;

/**
 * Hands over the params as a route would; left out, they stand for an alert that was opened
 * without data.
 */
const open = (Screen: Screen, params?: object) =>
  draw(<Screen route={{ params }} />, { registered: true, features });

// A row holds the expected sentence, the screen, its params, the alert's code and the source event
// of the rating. The figures are given as text, so the rows also cover values that aren't numbers:
// '1234567' has to come out as 1.23 MB.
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
    // The sentence is put together from several parts, so this also checks the spaces between
    // them.
    expect(screen.getByText(text)).toBeVisible();
    // The survey must not show before the button is pressed.
    expect(screen.queryByText(/How likely are you/)).toBeNull();

    await press('action-button');
    // Neither row has a package name, so the press takes the branch without one.
    expect(phone.received.opened).toEqual(['app-settings:']);
    expect(screen.getByText(/How likely are you/)).toBeVisible();

    await press('nps-close-btn');
    expect(screen.queryByText(/How likely are you/)).toBeNull();

    // Pressed again after the survey was closed, to see what a repeated press reports.
    await press('action-button');
    // The data must arrive in the event exactly as the params gave it.
    const tapped = ['Alert primary action tapped', { Alert: code, Action: 'Open settings', Data: data }];
    // The order counts: a press tracks the tap before it asks for the rating. The second press
    // tracks the tap again but adds no second rating event.
    expect(tracked().map(({ name, extras }) => [name, extras])).toEqual([
      tapped,
      ['In app rating displayed', { 'Source event': rated }],
      tapped,
    ]);
  },
);

test('shows the app’s own icon once the phone has told it', async () => {
  // Answers a single call, so the mock doesn't reach into later tests once it is used.
  jest.spyOn(QuenbySdk, 'getPackageIconPngBase64').mockResolvedValueOnce('aWNvbg==');
  await open(AppDataUsageAlertScreen, { app_package_name: 'com.example.streamly' });
  // The icon's frame is hidden from accessibility, and the query would pass over it by default.
  const icon = screen.getByTestId('app-icon', { includeHiddenElements: true });
  expect(icon.props.source).toEqual({ uri: 'data:image/png;base64,aWNvbg==' });
});

test('says what it knows when the data is missing', async () => {
  // No params at all, so neither the name nor the amount is known.
  await open(AppDataUsageAlertScreen);
  expect(screen.getByText(/^An app has used a lot of cellular data/)).toBeVisible();
});

// Only word characters and dots make a package name. The first row passes and gets its own
// settings; a missing name and one with # and ; both end at app.simulated.
test.each([
  ['com.example.streamly', 'package:com.example.streamly'],
  [undefined, 'package:app.simulated'],
  ['a#Intent;end', 'package:app.simulated'],
])('the settings of %s are those of %s', async (app_package_name, data) => {
  await open(AppBatteryConsumptionAlertScreen, { app_package_name });
  await press('action-button');
  // The whole list is compared, so a press must start exactly one intent.
  expect(phone.intentLauncher.started()).toEqual([
    { action: 'android.settings.APPLICATION_DETAILS_SETTINGS', data },
  ]);
});
