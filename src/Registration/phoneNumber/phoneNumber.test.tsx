/*
 * Takes the phone number form through refusals, a number offered by the phone, the back button and
 * the ways on after success. openForm settles the system and the carrier before the app starts,
 * and submit types a number and presses the button. The outcome is read partly from the screen and
 * partly from the state of the app.
 */
import { phone } from '@/platform/phone/phone';
import { setCarrierId } from '@/services/carrier';
import {
  answer,
  changeTenant,
  currentRoute,
  fireEvent,
  openApp,
  press,
  screen,
  servers,
  settled,
  state,
} from '@/testing/app';

/**
 * The order matters: the phone is reset and the carrier stored first, so that the app already
 * finds both when it opens.
 */
async function openForm(carrier: string, system: 'android' | 'ios' = 'ios') {
  phone.reset(system);
  await setCarrierId(carrier);
  await openApp({ navigator: 'preRegistration', route: 'PhoneNumberRegistration' });
}

async function submit(phoneNumber: string) {
  await fireEvent.changeText(screen.getByTestId('form-field-0'), phoneNumber);
  await press('continue-btn');
}

test('a refused registration says so, keeps the number and can be sent again', async () => {
  await openForm('Arvolt');
  await submit('(202) 555 - 0186');
  expect(screen.getByText('Something went wrong, please try again.')).toBeOnTheScreen();
  expect(screen.getByTestId('form-field-0').props.value).toBe('(202) 555 - 0186');

  // Goes through the same field and button again without reopening the form, which proves that a
  // refusal leaves both usable.
  await submit('(202) 555 - 0143');
  expect(state()).toMatchObject({
    registration: { registered: true, appInstall: { appBrandingKey: 'arvolt' } },
    navigation: { navigator: 'Tabs' },
  });
});

test('a number that the gateway doesn’t take is called invalid', async () => {
  await openForm('Arvolt');
  // The form knows a refused number by the words of this message, so it shows another text here
  // than the general one in the test above.
  servers.answer('createAppInstall', { errors: [{ message: 'Invalid line number' }] });
  await submit('0000000000');
  expect(screen.getByText('Please enter the phone number in a valid format.')).toBeOnTheScreen();
});

test('the back button leads nowhere between the answer of the gateway and the next screen', async () => {
  await openForm('Arvolt', 'android');
  await answer('+12025550143');
  // Holding back this answer stops the flow halfway: the phone already counts as registered while
  // the form is still the current route. That gap is what the back button is tried in.
  const release = servers.hold('getFeatureConfiguration');
  await press('continue-btn');
  expect(state().registration.registered).toBe(true);
  expect(currentRoute().name).toBe('PhoneNumberRegistration');
  expect(phone.pressBack()).toBe(true);
  await settled(release);
  // Once the answer is released the flow runs on to the tabs, so the press hasn't broken it off.
  expect(state().navigation.navigator).toBe('Tabs');
});

test('the phone’s own number fills the form', async () => {
  await openForm('Arvolt', 'android');
  await answer('+12025550143');
  expect(screen.getByTestId('form-field-0').props.value).toBe('+12025550143');
  expect(screen.getByTestId('continue-btn')).toBeEnabled();
});

test('a trade-in goes on with the certification of the phone', async () => {
  // With this flag registerPhone goes to the certification instead of showNextScreen, provided
  // that it has no device lock to offer first.
  changeTenant({ isTradeInAndUpgradeApp: true });
  await openForm('default');
  await submit('2025550143');
  expect(state().navigation.navigator).toBe('DeviceCertification');
});
