// @tenant home

import { phone } from '@/platform/phone/phone';
import { openApp, press, screen, servers, settled, startApp, state } from '@/testing/app';
import { selectUserData } from '../selectors';

const open = (carrier: string, account = 'hana@example.com') =>
  openApp({ account, carrier, route: 'MyDevicesScreen' });
const problem = 'We ran into an issue loading your device inventory.';

test('without a policy the screen says where to get a plan', async () => {
  await open('gorVant');
  expect(screen.getByText('You need a plan to add your devices.')).toBeOnTheScreen();
});

// The refresher shows while there is no contract but a refresh is allowed. The refresh brings the
// contract, and the sub-features then hold the claim link.
test('a contract that comes with a refresh loads the inventory, with the plan card’s way to a claim', async () => {
  await open('plimsa');
  await press('Refresh');
  expect(screen.queryByText(problem)).toBeNull();
  expect(selectUserData(state()).subFeatures).toEqual([
    { type: 'FILE_A_CLAIM', url: expect.stringContaining('portal/claims') },
  ]);
});

// The refresh ends without a contract, so the same message must come back with its button, not an
// endless spinner.
test('a refresh that brings no contract can be repeated', async () => {
  await open('plimsa', 'dan@example.com');
  await press('Refresh');
  expect(screen.getByText(problem)).toBeOnTheScreen();
});

/**
 * The two changes settle one after the other, so that the app notices being offline before it is
 * online again.
 */
async function loseTheNetworkForAWhile() {
  await settled(phone.goOffline);
  await settled(() => phone.goOnline());
}

// Both ways to ask again share one test body, because they must end in the same state.
test.each([
  ['can be asked again', () => press('Try Again')],
  ['is asked again once the phone is back online', loseTheNetworkForAWhile],
])('an identity provider that can’t be reached %s', async (_, askAgain) => {
  await startApp({ account: 'hana@example.com', carrier: 'gorVant' });
  servers.cutOff.add('/oauth2');
  await openApp({ route: 'MyDevicesScreen' });
  // Without an answer from the identity provider it isn't known whether there is a plan, so the
  // screen must not yet claim that one is missing.
  expect(screen.queryByText('You need a plan to add your devices.')).toBeNull();
  servers.cutOff.clear();
  await askAgain();
  expect(screen.getByText('You need a plan to add your devices.')).toBeOnTheScreen();
});
