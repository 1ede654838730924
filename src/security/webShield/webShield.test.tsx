/*
 * Runs the web shield's screen inside the whole app, on a simulated phone whose network and VPN
 * status the tests change. The tests press what a user would press and read what is shown; only
 * the one about timing replaces native calls, to hold back an answer.
 */
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { phone } from '@/platform/phone/phone';
import { WebShield } from '@/platform/webShield';
import { currentRoute, followLinks, goBack, goTo, openApp, press, screen, settled } from '@/testing/app';

async function openShield() {
  await openApp({ registered: true, route: 'WebShieldScreen' });
  // The sheet comes only after its stored flag has been read, so it has to be waited for. Closing
  // it leaves the status and its button to the tests.
  await press(await screen.findByText("Let's Go"));
}

test('connects, explains itself only once, and disconnects also offline', async () => {
  await openShield();
  await press('Connect');
  await goBack();
  await goTo('WebShieldScreen');
  expect(screen.queryByText("Let's Go")).toBeNull();
  // Disconnecting has to work here because the toggle asks for a network only when the shield
  // isn't connected.
  await settled(phone.goOffline);
  await press('Disconnect');
  expect(screen.getByText('Not Connected')).toBeOnTheScreen();
});

test('the button is back when the network is', async () => {
  await openShield();
  await settled(phone.goOffline);
  await press('Connect');
  expect(screen.getByText('No network connection')).toBeOnTheScreen();
  await settled(() => phone.goOnline());
  // A string has to match the whole text, so the title "Not Connected" can't satisfy this.
  expect(screen.getByText('Connect')).toBeOnTheScreen();
});

test('a late first status and a second tap undo nothing', async () => {
  let answerLate = (_status: string) => {};
  // Set up before the screen opens, as the status is read on mount. The promise hands over its
  // resolve at once, so the test can answer whenever it likes.
  jest.spyOn(WebShield, 'getVPNStatus').mockReturnValue(new Promise((resolve) => (answerLate = resolve)));
  const toggle = jest.spyOn(WebShield, 'toggleWebShield').mockResolvedValue();
  await openShield();
  await press('Connect');
  await press('Connect');
  // The second press falls within the 5000 ms in which the hook ignores taps, as no status has
  // come yet.
  expect(toggle).toHaveBeenCalledTimes(1);
  await settled(() => phone.webShield.become('Connected'));
  // This answers the read from the opening, after a newer status has been shown. The turn has
  // moved on since, so the answer is dropped.
  await settled(() => answerLate(WebShield.Disconnected));
  expect(screen.getByText('Disconnect')).toBeOnTheScreen();
});

test('a link to the antivirus, which an iPhone lacks, opens the tools', async () => {
  await openApp({ registered: true });
  await followLinks();
  await settled(() => phone.openLink(`${whiteLabelConfiguration.deepLinkSchema}features/antivirus`));
  expect(currentRoute()?.name).toBe('ExtraScreen');
});
