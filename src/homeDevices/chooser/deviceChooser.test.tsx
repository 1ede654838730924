// @tenant plenvo
import { phone } from '@/platform/phone/phone';
import {
  currentRoute,
  fireEvent,
  goBack,
  openApp,
  press,
  screen,
  servers,
  settled,
  startApp,
  tracked,
  type,
  waitFor,
  within,
} from '@/testing/app';

const hana = { account: 'hana@example.com' };
const openChooser = () => openApp({ ...hana, route: 'DeviceChooserScreen' });
/**
 * Errors without data: the server has answered, but refuses.
 */
const refusal = { errors: [{ message: 'Refused' }] };
/**
 * Searches inside a single tile, so a name found this way also proves its position.
 */
const tile = (position: number) => within(screen.getByTestId(`device-tile-${position}`));

/**
 * The other fields are null, so the names on the tiles can come only from `friendlyName`. A null
 * id gives `Plug null`.
 */
const listOf = (...ids: (string | null)[]) => ({
  data: {
    ownedConnectedDevices: ids.map((id) => ({
      __typename: 'OwnedConnectedDevice',
      id,
      friendlyName: `Plug ${id}`,
      ...Object.fromEntries(
        ['bestMake', 'bestModel', 'bestName', 'vendor', 'bestType', 'nickname', 'deletable'].map((field) => [
          field,
          null,
        ]),
      ),
    })),
  },
});

/**
 * In the chooser the menu's label ends in the device's name, so callers pass the name shown at
 * that moment, after any earlier rename.
 */
async function rename(menu: string, name: string) {
  await press(menu);
  await press(screen.getByRole('button', { name: 'Rename Device' }));
  await type(screen.getByHintText('Input Text Type'), name);
  await press('Rename');
}

/**
 * `Delete Device` only opens the confirmation; `Delete` confirms it.
 */
async function remove(menu: string) {
  await press(menu);
  await press('Delete Device');
  await press('Delete');
}

// As texts, `10` comes before `2` because `1` sorts before `2`. The device without an id comes
// last.
test('tiles stand in the order of their ids as texts, and open the carousel at their place', async () => {
  await startApp(hana);
  servers.answer('ownedConnectedDevices', listOf(null, '2', '10', '9'));
  await openApp({ route: 'DeviceChooserScreen' });
  for (const [position, id] of ['10', '2', '9', null].entries()) tile(position).getByText(`Plug ${id}`);

  // Without an id there is nothing to name to the server, so the attempt fails with a message and
  // no request goes out.
  await remove('More options, Plug null');
  expect(screen.getByText("Couldn't delete device")).toBeOnTheScreen();
  expect(servers.sent('removeOwnedDevices')).toEqual([]);

  await press(tile(2).getByRole('button', { name: 'Plug 9' }));
  expect(currentRoute()).toMatchObject({ name: 'DeviceCarouselScreen', params: { activeDevice: 2 } });
});

test.each(['DeviceChooserScreen', 'DeviceCarouselScreen'] as const)(
  '%s can ask again for a list that failed',
  async (route) => {
    await startApp(hana);
    servers.cutOff.add('ownedConnectedDevices');
    await openApp({ route });
    // The failure may take a while to show, so this waits up to 8 seconds instead of the library's
    // short default.
    await screen.findByText('Oops', {}, { timeout: 8000 });
    servers.cutOff.clear();
    await press('Try Again');
    expect(screen.getByText('Living room TV')).toBeOnTheScreen();
  },
);

test('the list is asked for again when the network is back', async () => {
  await openChooser();
  await settled(phone.goOffline);
  // The answer changes while the phone is offline. Nothing is tapped afterwards, so `Plug 7` can
  // only come from a request that the returning network set off.
  servers.answer('ownedConnectedDevices', listOf('7'));
  await settled(phone.goOnline);
  tile(0).getByText('Plug 7');
});

test('a name is sent as typed, and blanks alone change nothing', async () => {
  await openChooser();
  await rename('More options, Hallway', '  ');
  await rename('More options, Hallway', ' Stairs ');
  // An array matched this way must also have the same length, so this proves that the two blanks
  // alone sent nothing.
  expect(servers.sent('UpdateDeviceNickname')).toMatchObject([
    { variables: { input: { nickname: ' Stairs ', ownedDeviceId: 100004 } } },
  ]);
  expect(tracked('Device renamed')).toMatchObject([
    { extras: { From: 'Device tab', 'Smart device model': 'Hearthly Dial', 'User device name': ' Stairs ' } },
  ]);
  // Text queries trim by default, so this doesn't tell whether the tile keeps the blanks.
  tile(3).getByText('Stairs');
});

// While the rename is held, another device is deleted. Putting back a saved copy of the whole list
// on failure would revive that device, which the last line rules out.
test('a refused rename takes back only its own change', async () => {
  await openChooser();
  const release = servers.hold('UpdateDeviceNickname');
  await rename('More options, Hallway', 'Broken');
  // The new name shows before the server has answered.
  tile(3).getByText('Broken');
  await remove('More options, Living room TV');
  await settled(release);
  expect(screen.getByText("Couldn't rename device")).toBeOnTheScreen();
  // Hallway has moved from 3 to 2, because the deleted television stood before it.
  tile(2).getByText('Hallway');
  expect(screen.queryByText('Living room TV')).toBeNull();
});

// These answers carry no errors, only null where the result belongs, and still count as failures.
test('a change that isn’t confirmed is none', async () => {
  await openChooser();
  servers.answer('UpdateDeviceNickname', { data: { changeOwnedDeviceNickname: null } });
  servers.answer('removeOwnedDevices', { data: { removeOwnedDevices: null } });
  await rename('More options, Hallway', 'Stairs');
  expect(screen.getByText("Couldn't rename device")).toBeOnTheScreen();
  await remove('More options, Hallway');
  expect(screen.getByText("Couldn't delete device")).toBeOnTheScreen();
  expect(screen.getByText('Hallway')).toBeOnTheScreen();
});

// The reverse case: a delete is held while another device is renamed. The deleted one must return
// to position 1 with its new nickname, and the other must keep its rename.
test('a refused delete takes back only its own change', async () => {
  await openChooser();
  await rename('More options, Living room TV', 'Stubborn');
  const release = servers.hold('removeOwnedDevices');
  await remove('More options, Stubborn');
  expect(screen.queryByText('Stubborn')).toBeNull();
  await rename('More options, Hallway', 'Stairs');
  await settled(release);
  tile(1).getByText('Stubborn');
  tile(3).getByText('Stairs');
  // Pressing the message dismisses it.
  await press("Couldn't delete device");
  expect(screen.queryByText("Couldn't delete device")).toBeNull();
});

// The new list no longer holds the device, so the refusal is taken as a delete that has already
// happened, and no message appears.
test('a delete that is refused because it was done already is one', async () => {
  await openChooser();
  servers.answer('ownedConnectedDevices', listOf('7'));
  servers.answer('removeOwnedDevices', refusal);
  await remove('More options, Hallway');
  expect(screen.queryByText("Couldn't delete device")).toBeNull();
  expect(screen.queryByText('Hallway')).toBeNull();
});

test('the carousel’s menu acts on the device in view, and the view moves back from a deleted last one', async () => {
  // Position 4 is the last, so after the delete the view has to fall back to 3, which is Hallway.
  await openApp({ ...hana, route: 'DeviceCarouselScreen', params: { activeDevice: 4 } });
  await remove('More options');
  expect(tracked('Device deleted')).toMatchObject([
    { extras: { From: 'My devices', 'Smart device model': 'Hearthly Porch Cam' } },
  ]);
  expect(screen.getByRole('button', { name: 'Hallway' })).toBeSelected();
});

// The flag says whether renaming is disabled as well. The first device can still be renamed, which
// leaves one disabled button; the other two cases have two.
test.each([
  ['the first device', listOf('1', '2'), false],
  ['a device without an id', listOf(null), true],
  ['a list that failed', refusal, true],
])('the carousel’s menu deletes nothing with %s', async (_, answer, isRenameDisabled) => {
  await startApp(hana);
  servers.answer('ownedConnectedDevices', answer);
  await openApp({ route: 'DeviceCarouselScreen' });
  await press('More options');
  expect(screen.getAllByRole('button', { disabled: true })).toHaveLength(isRenameDisabled ? 2 : 1);
  expect(screen.getByRole('button', { name: 'Delete Device' })).toBeDisabled();
});

test('the add button is explained once, and the overlay opens its dial also after the user has used it', async () => {
  await openChooser();
  // The overlay waits for the button's width, so the layout event is sent by hand. It comes after
  // the screen has gained focus, which is why the overlay appears only on the way back from the
  // next screen.
  await fireEvent(screen.getByLabelText('Add Devices').parent as never, 'layout', {
    nativeEvent: { layout: { width: 150, height: 56 } },
  });
  await press('Add Devices');
  await press('Add Manually');
  expect(tracked('Device FAB item tapped')).toMatchObject([{ extras: { Which: 'Add manually' } }]);
  await goBack();
  // Pressing the cutout must open the button's actions by itself, as the next press goes straight
  // to one of them.
  await press('overlay-cutout');
  await press('Add Manually');
  expect(currentRoute()?.name).toBe('ManualAddScreen');
  await goBack();
  // The second return brings the focus back again, and this time the overlay must stay away.
  await waitFor(() => expect(screen.queryByText('Add additional devices at any time.')).toBeNull());
});
