/*
 * Checks the greeting's time of day, then opens the app on the dashboard to test the link to the
 * paperless consent and the offer of trainings. Each of those tests calls offer before
 * openDashboard, so the feature is set by the time the screen is drawn.
 */
import type { Features } from '@/config/features/featureTypes';
import { phone } from '@/platform/phone/phone';
import { analytics } from '@/services/analytics/analytics';
import { changeFeatures, currentRoute, goTo, openApp, press, screen } from '@/testing/app';
import { dayTimeAt } from './greeting/greeting';

// The hours lie on both sides of each border: the afternoon starts at 12, the evening at 16.
test.each([
  [0, 'morning'],
  [11, 'morning'],
  [12, 'afternoon'],
  [15, 'afternoon'],
  [16, 'evening'],
  [23, 'evening'],
])('at %d o’clock it is %s', (hour, dayTime) => {
  expect(dayTimeAt(hour)).toBe(dayTime);
});

/**
 * The account decides who is invited, since the screen reads that from the registration.
 */
const openDashboard = ({ whitelisted = false, action }: { whitelisted?: boolean; action?: string }) =>
  openApp({
    account: whitelisted ? 'trainee@example.com' : 'cora@example.com',
    route: 'DashboardScreen',
    params: { action },
  });

/**
 * Without a list the feature becomes null, which also clears what an earlier test has set.
 */
const offer = (trainings?: { title: string; link: string }[]) => {
  const quillorTrainingFeature: Features['quillorTrainingFeature'] = trainings ? { trainings } : null;
  changeFeatures({ quillorTrainingFeature });
};
const phoneTraining = { title: 'Your phone', link: 'https://training.example/phone' };
const photoTraining = { title: 'Photos', link: 'https://training.example/photos' };
const card = 'Korvel Quillor';

test('a link opens the paperless consent in the settings, each time that it is opened', async () => {
  offer();
  await openDashboard({ action: 'openEConsent' });
  expect(currentRoute().name).toBe('ElectronicConsentScreen');
  // Coming back without the action must stay on the dashboard; only new parameters that carry it
  // lead away again.
  await goTo('DashboardScreen');
  expect(currentRoute().name).toBe('DashboardScreen');
  await goTo('DashboardScreen', { action: 'openEConsent' });
  expect(currentRoute().name).toBe('ElectronicConsentScreen');
});

// The card needs both an invited user and trainings: each row has one and lacks the other.
test.each([
  ['a user who isn’t invited', [phoneTraining], false],
  ['an invited user where there are none', undefined, true],
])('no training shows to %s', async (_, trainings, whitelisted) => {
  offer(trainings);
  await openDashboard({ whitelisted });
  expect(screen.queryByText(card)).toBeNull();
});

test('a single training opens in the browser at once', async () => {
  offer([phoneTraining]);
  await openDashboard({ whitelisted: true });
  await press(card);
  expect(phone.showing).toMatchObject({ kind: 'browser', url: phoneTraining.link });
  // The route hasn't changed, so no list came in between.
  expect(currentRoute().name).toBe('DashboardScreen');
});

test('several trainings stand in a list', async () => {
  const trackEvent = jest.spyOn(analytics, 'trackEvent');
  offer([phoneTraining, photoTraining]);
  await openDashboard({ whitelisted: true });
  await press(card);
  await press('Photos');
  expect(phone.showing).toMatchObject({ kind: 'browser', url: photoTraining.link });
  // Only the last two events count here, as others may be tracked while the app opens.
  expect(trackEvent.mock.calls.slice(-2)).toEqual([
    [{ name: 'Quillor card tapped' }],
    [{ name: 'Quillor screen - URL tapped', extras: { url: photoTraining.link, title: 'Photos' } }],
  ]);
});
