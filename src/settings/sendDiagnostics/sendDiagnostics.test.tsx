/*
 * Plays a failed send and a successful retry through the opened app.
 */
import { QuenbySdk } from '@/platform/metricsSdk';
import * as rating from '@/services/rating/appRating';
import { openApp, press, screen, tracked, waitFor } from '@/testing/app';

test('a second try is not reported again, and its success asks for a review a little later', async () => {
  await openApp({
    registered: true,
    via: 'SettingsStackNavigator',
    route: 'SendDiagnosticsScreen',
    params: { isTabBarShown: false },
  });
  const appRating = jest.spyOn(rating, 'appRating');
  // Refuses the first upload alone; the retry reaches the real implementation, since spyOn calls
  // through.
  jest.spyOn(QuenbySdk, 'collectAndUploadMetrics').mockRejectedValueOnce(new Error('Offline'));
  await press('Send Diagnostics');
  await screen.findByText(/An error occured/);
  await press('Try Again');
  await screen.findByText(/successfully sent/);
  // There were two sends but one event, because the retry handler doesn't track.
  expect(tracked('Send diagnostics button tapped')).toHaveLength(1);
  // The screen waits 1000 ms before it asks, so the time limit must be longer.
  await waitFor(
    () => expect(appRating.mock.calls).toEqual([[false, 'diagnostics sent', expect.anything()]]),
    { timeout: 3000 },
  );
});
