import { act, fireEvent, screen } from '@testing-library/react-native';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { phone } from '@/platform/phone/phone';
import { storePromise } from '@/services/appStore';
import { setCarrierId } from '@/services/carrier';
import { unregister } from '@/services/client/unregister';
import { openOnboarding, startOnboarding } from '@/testing/openOnboarding';

const { servers, settled } = startOnboarding();

const stateOf = async () => (await storePromise).getState();

async function openForm(carrier: string, system: 'android' | 'ios' = 'ios') {
  phone.reset(system);
  await setCarrierId(carrier);
  await openOnboarding('PhoneNumberRegistration');
  await screen.findByTestId('form-field-0');
}

async function submit(phoneNumber: string) {
  await fireEvent.changeText(screen.getByTestId('form-field-0'), phoneNumber);
  await fireEvent.press(screen.getByTestId('continue-btn'));
  await settled();
}

beforeEach(async () => {
  servers.cutOff.clear();
  await act(async () => {
    await unregister();
    await servers.idle();
  });
  servers.requests.splice(0);
});

test('a refused registration says so, keeps the number and can be sent again', async () => {
  await openForm('Arvolt');
  await submit('(202) 555 - 0186');
  expect(screen.getByText('Something went wrong, please try again.')).toBeOnTheScreen();
  expect(screen.getByTestId('form-field-0').props.value).toBe('(202) 555 - 0186');

  await submit('(202) 555 - 0143');
  expect(await stateOf()).toMatchObject({
    registration: { registered: true, appInstall: { appBrandingKey: 'arvolt' } },
    navigation: { navigator: 'Initial' },
  });
});

test('a number that the gateway doesn’t take is called invalid', async () => {
  await openForm('Arvolt');
  const answer = { errors: [{ message: 'Invalid line number' }] };
  const gateway = jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json(answer));
  await submit('0000000000');
  gateway.mockRestore();
  expect(screen.getByText('Please enter the phone number in a valid format.')).toBeOnTheScreen();
});

test('the phone’s own number fills the form', async () => {
  await openForm('Arvolt', 'android');
  await act(async () => phone.press('+12025550143'));
  expect(screen.getByTestId('form-field-0').props.value).toBe('+12025550143');
  expect(screen.getByTestId('continue-btn')).toBeEnabled();
});

test('a trade-in goes on with the certification of the phone', async () => {
  const replaced = jest.replaceProperty(whiteLabelConfiguration, 'isTradeInAndUpgradeApp', true);
  await openForm('default');
  await submit('2025550143');
  expect((await stateOf()).navigation.navigator).toBe('DeviceCertification');
  replaced.restore();
});
