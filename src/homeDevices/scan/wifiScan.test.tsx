// @tenant plenvo
import { phone } from '@/platform/phone/phone';
import {
  currentRoute,
  draw,
  goTo,
  openApp,
  press,
  screen,
  servers,
  settled,
  state,
  tracked,
} from '@/testing/app';
import { WifiScanPresenter } from './WifiScanPresenter';

const hana = { account: 'hana@example.com' };

// Opened in a navigator of its own, the prompt has nothing behind it, so cancelling has to switch
// to the tabs. The null feature brings up the built-in labels that are pressed here.
test('as the first screen the prompt leads to the scan and back, or on to the tabs', async () => {
  await openApp({ ...hana, navigator: 'wifiScan', features: { scanPromptScreenContentFeature: null } });
  await press('Scan Home Network');
  expect(screen.getByText('0 identified devices | 0 other devices')).toBeOnTheScreen();

  // Losing Wi-Fi opens the dialog over the scan. Its button goes back to the prompt, where the
  // cancel button can then be pressed.
  await settled(() => phone.network.change('cellular'));
  await press('Okay');
  await press('Not Home, Scan Later');
  expect(state().navigation.navigator).toBe('Tabs');
  // One event for each press: coming back from the scan mustn't track anything again.
  expect(tracked('Scan home network tapped')).toHaveLength(1);
  expect(tracked('Do not scan home network tapped')).toHaveLength(1);
});

// The words looked for here aren't among the defaults, so finding them shows that the feature's
// content is in use.
test('above another screen the prompt shows the server’s texts, and goes back', async () => {
  await openApp({ ...hana, route: 'DeviceChooserScreen' });
  await goTo('WifiScanPromptScreen');
  expect(screen.getByText('Know what your plan covers')).toBeOnTheScreen();
  await press('Not now');
  expect(currentRoute()?.name).toBe('DeviceChooserScreen');
});

/**
 * `name` and `bestName` differ, as in 'Lamp' and 'Lamp-1', so the test of adding can tell which
 * one is sent.
 */
const identifiedDevices = ['Lamp', 'Plug', 'Lock'].map((name) => ({
  name,
  node: { bestMake: 'Hearthly', bestModel: name, vendor: 'HTH', bestName: `${name}-1` },
}));

// One device is left unidentified, so the footer would show at 100. Its absence at 99 is due to
// the progress alone.
test('nothing can be added before the scan is complete', async () => {
  await draw(
    <WifiScanPresenter
      progress={99}
      identifiedDevices={identifiedDevices.slice(2)}
      unidentifiedDevices={1}
    />,
    hana,
  );
  expect(screen.getByText('1 identified device | 1 other device')).toBeOnTheScreen();
  expect(screen.queryByText(/Add Selected|Not seeing a device/)).toBeNull();
});

test('the devices that stay ticked are added with their names on the network', async () => {
  await draw(
    <WifiScanPresenter progress={100} identifiedDevices={identifiedDevices} unidentifiedDevices={2} />,
    hana,
  );
  expect(screen.getByText(/There are 2 other devices .* add these and/)).toBeOnTheScreen();
  // All three start ticked, so this press unticks the plug and leaves two to add.
  await press(screen.getByRole('checkbox', { name: 'Plug' }));
  await press('Add Selected (2)');
  expect(servers.sent('addConnectedDevices')[0]?.variables).toMatchObject({
    input: {
      devices: ['Lamp-1', 'Lock-1'].map((bestName) => ({
        deviceAttributes: { vendor: 'HTH' },
        ownershipAttributes: { bestName },
      })),
    },
  });
  // toMatchObject compares the length of arrays, so `{}` stands for a second device whose fields
  // don't matter here, and a third device would fail the test.
  expect(tracked('Add device tapped')[0]?.extras).toMatchObject({
    Source: 'Wi-Fi scan',
    Devices: [{ 'Smart device model': 'Hearthly Lamp', 'User device name': 'Lamp-1' }, {}],
  });
  expect(state().navigation).toMatchObject({ navigator: 'Tabs', initialRoute: 'MyDevicesStackNavigator' });
});
