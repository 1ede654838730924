/*
 * Runs the deletion through the whole app against simulated servers and a simulated phone. The
 * tests cover the confirmation word, a refusal by the server, a deletion whose reply gets lost,
 * and a sign-out that fails after the deletion. They judge by the requests sent, the alert
 * showing, the events tracked and whether the app is still registered.
 */
import { phone } from '@/platform/phone/phone';
import { analyticsState } from '@/platform/productAnalytics/simulated';
import { analytics } from '@/services/analytics/analytics';
import { mixpanelAnalyticsTracker } from '@/services/analytics/mixpanelAnalyticsTracker';
import {
  answer,
  expectConsole,
  openApp,
  press,
  screen,
  servers,
  settled,
  state,
  tracked,
  type,
} from '@/testing/app';

const open = (start: Parameters<typeof openApp>[0] = { account: 'cora@example.com' }) =>
  openApp({ ...start, via: 'SettingsStackNavigator', route: 'DeleteAccountScreen' } as never);
/**
 * The outcomes in the order they were tracked, so a test can check both their values and their
 * number.
 */
const results = () => tracked('Delete account completed').map(({ extras }) => extras?.Result);

async function confirm(): Promise<void> {
  await press('Delete Account');
  await answer('Delete', 'DELETE');
}

test('only the exact word deletes the account, once, and signs the user out', async () => {
  await open();
  await press('Delete Account');
  await answer('Cancel');
  await press('Delete Account');
  // One word differs in case and the other by a trailing space. Neither is accepted, and after
  // each the prompt must be open again for the next answer.
  for (const word of ['delete', 'DELETE ']) await answer('Delete', word);
  expect(servers.sent('deleteAccount')).toEqual([]);

  analytics.setTrackers([mixpanelAnalyticsTracker]);
  // Read before the deletion, because the completion event has to carry the identity the user had
  // while signed in.
  const { distinctId } = analyticsState.get();
  // Holding the reply keeps the deletion under way, so the next check sees the phone while the app
  // is still waiting.
  const release = servers.hold('deleteAccount');
  await answer('Delete', 'DELETE');
  expect(phone.showing).toBeFalsy();
  await settled(release);
  expect(servers.sent('deleteAccount')).toHaveLength(1);
  // "Cancelled" comes from the first prompt; the two wrong words add no outcome of their own.
  expect(results()).toEqual(['Cancelled', 'Succeeded']);
  expect(phone.received.analytics).toContainEqual(
    expect.objectContaining({ name: 'Delete account completed', distinctId }),
  );
  expect(state().registration.registered).toBe(false);
});

test('Android asks in a dialog of the app, and a refusal is told', async () => {
  await open({ phoneNumber: '2025550118', system: 'android' });
  await press('Delete Account');
  // The dialog's field is found by its accessibility label, which is the message with the word
  // filled in.
  await type(/type DELETE/, 'DELETE');
  await press('Delete');
  expect(phone.showing).toMatchObject({ title: 'Error: Unable to Delete Account' });
  expect(results()).toEqual(['Failed']);
  expect(state().registration.registered).toBe(true);
});

test('an account that was deleted unheard ends the registration at the next try, without a word', async () => {
  await open();
  // The server carries out the deletion but its reply doesn't arrive, so the first try looks like
  // a failure to the app.
  servers.unheard.add('deleteAccount');
  await confirm();
  expect(phone.showing).toMatchObject({ title: 'Error: Unable to Delete Account' });
  servers.unheard.clear();
  await answer('OK');
  await confirm();
  expect(phone.showing).toBeFalsy();
  // The second try finds the account gone and ends unregistered, with no alert.
  expect(state().registration.registered).toBe(false);
});

test('when only the sign-out fails, that is what is offered again', async () => {
  await open();
  expectConsole('logout failed: Error: Busy');
  phone.fail('RNSynchronoss.logout', new Error('Busy'));
  await confirm();
  expect(phone.showing).toMatchObject({ title: 'Error: Unable to Sign Out' });
  await answer('OK');
  expect(screen.queryByText('Delete Account')).toBeNull();
  await press('Sign Out');
  // Still one request: the second press repeated only the sign-out.
  expect(servers.sent('deleteAccount')).toHaveLength(1);
  expect(state().registration.registered).toBe(false);
});
