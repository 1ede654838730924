// @tenant home
import { Dimensions } from 'react-native';
import { currentRoute, openApp, press, screen, servers, startApp, state, type } from '@/testing/app';
import { measureViewsAt } from '@/testing/measuring';
import { selectDevices } from '../selectors';

const nicknames = () => selectDevices(state()).devices.map(({ nickName }) => nickName);

const customer = { account: 'hana@example.com', carrier: 'branthe' };
const open = () => openApp({ ...customer, route: 'MyDevicesScreen' });

test('a failed load of the categories says so, and can be repeated', async () => {
  await startApp(customer);
  // Cut off before the screen opens, so that its first load is the one that fails.
  servers.cutOff.add('/inventory/categories');
  await open();
  // The server has to answer again before the retry is pressed, or the retry would fail as well.
  servers.mend();
  await press('Try Again');
  expect(screen.getByText('Laptops')).toBeOnTheScreen();
  expect(screen.queryByText('We couldn’t load your devices.')).toBeNull();
});

test('a quick add moves its category ahead of the default ones, and a second one is refused aloud', async () => {
  await open();
  // Desktops isn't a default category and has no devices yet, so its card is among the secondary
  // ones until they are shown.
  await press('Show All Categories');
  await press('Add Desktop');
  // With one device the category becomes primary and sorts ahead of the defaults. The text is the
  // count, the name and the link run together.
  expect(screen.getAllByRole('button', { name: /Device Details/ })[0]).toHaveTextContent(
    '1DesktopsDevice Details',
  );
  await press('Add Desktop');
  expect(screen.getByText('Something went wrong!')).toBeOnTheScreen();
  expect(currentRoute().name).toBe('MyDevicesScreen');
});

test('a device’s menu stays in the window, and removes it', async () => {
  await open();
  const { width, height } = Dimensions.get('window');
  // Puts the measured button at the window's far corner, so both coordinates have to be clamped.
  measureViewsAt(width, height);
  await press(/^Laptops/);
  await press('Options for Work Laptop');
  // The menu's 146 by 112 plus the margin of 8 gives 154 and 120.
  expect(screen.getByTestId('device-card-contextual-menu')).toHaveStyle({
    left: width - 154,
    top: height - 120,
  });
  await press('Remove Device');
  expect(screen.getByText('You have 0 devices in this category!')).toBeOnTheScreen();
});

test('“Make Changes” opens the device’s form', async () => {
  await open();
  measureViewsAt(300, 300);
  await press(/^Laptops/);
  await press('Options for Work Laptop');
  await press('Make Changes');
  await type('Device Nickname', 'Old Laptop');
  await press('Save');
  expect(nicknames()).toContain('Old Laptop');
});

test('“Add Device” opens the form with the category’s type', async () => {
  await open();
  await press(/^Laptops/);
  await press('Add Device');
  // Typed one after another, as each entry is awaited. No type is chosen here, so LAPT below must
  // come from the category.
  for (const field of ['Brand', 'Model', 'Device Nickname']) await type(field, 'Second');
  await press('Add');
  expect(selectDevices(state()).devices.at(-1)).toMatchObject({
    nickName: 'Second',
    deviceType: { code: 'LAPT' },
  });
});
