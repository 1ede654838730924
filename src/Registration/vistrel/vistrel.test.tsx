import { act, fireEvent, screen } from '@testing-library/react-native';
import { phone } from '@/platform/phone/phone';
import { storePromise } from '@/services/appStore';
import { unregister } from '@/services/client/unregister';
import { getUserIdentification } from '@/services/consent/userIdentification';
import { openOnboarding, startOnboarding } from '@/testing/openOnboarding';

const { servers, settled } = startOnboarding();
const numbersSent = () => servers.sent('updateInvoiceAndVistrelNumbers').map(({ variables }) => variables);
const navigator = async () => (await storePromise).getState().navigation.navigator;

async function submit(vistrelNumber: string, invoiceNumber: string) {
  await fireEvent.changeText(screen.getByTestId('vistrel-number'), vistrelNumber);
  await fireEvent.changeText(screen.getByTestId('invoice-number'), invoiceNumber);
  await fireEvent.press(screen.getByTestId('continue-btn'));
  await settled();
}

beforeEach(async () => {
  phone.reset();
  await act(async () => {
    await unregister();
    await servers.idle();
  });
  servers.requests.splice(0);
  await openOnboarding('GettingStartedScreen');
  await screen.findByTestId('vistrel-number');
});

test('a plan is sent with the region that the user picks', async () => {
  expect(screen.getByTestId('continue-btn')).toBeDisabled();
  await fireEvent.press(screen.getByText('AU'));
  await fireEvent.press(screen.getByText('NZ'));
  await submit('011122273280', '5554443');
  expect(numbersSent()).toEqual([
    { input: { vistrelNumber: 'NZ-011122273280', invoiceNumber: '5554443', region: 'NZ' } },
  ]);
  expect(await getUserIdentification()).toEqual({ countryCode: 'NZ' });
  expect(await navigator()).toBe('ServiceRepairDiagnostic');
});

test('each failure has its own text; the phone is registered once', async () => {
  await submit('000000000000', '5554443');
  expect(screen.getByText('Record not found')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Got it'));

  await submit('011122273280', '0000000');
  expect(screen.getByText('Server Error')).toBeOnTheScreen();
  expect(screen.getByTestId('invoice-number', { includeHiddenElements: true }).props.value).toBe('0000000');

  // The diagnostics need the region, so they wait until it is stored.
  await fireEvent.press(screen.getByText('Got it'));
  phone.fail('RNSecureKeyValueStorage.setString', new Error('Disk error'));
  await submit('011122273280', '5554443');
  expect(screen.getByText('Server Error')).toBeOnTheScreen();
  expect(servers.sent('createAppInstall')).toHaveLength(1);
  expect(await navigator()).not.toBe('ServiceRepairDiagnostic');
});
