// @tenant tolvendVistrel

import { phone } from '@/platform/phone/phone';
import { getUserIdentification } from '@/services/consent/userIdentification';
import {
  currentRoute,
  fireEvent,
  openApp,
  press,
  screen,
  sentVariables,
  servers,
  settled,
  state,
} from '@/testing/app';

/**
 * Compared with an array of one element below, so a second request would fail that test, too.
 */
const numbersSent = () => sentVariables('updateInvoiceAndVistrelNumbers');
const navigator = () => state().navigation.navigator;

/**
 * Leaves the region alone, so a test that needs a certain one has to press it first.
 */
async function submit(vistrelNumber: string, invoiceNumber: string) {
  await fireEvent.changeText(screen.getByTestId('vistrel-number'), vistrelNumber);
  await fireEvent.changeText(screen.getByTestId('invoice-number'), invoiceNumber);
  await press('continue-btn');
}

beforeEach(() => openApp({ consented: true, route: 'GettingStartedScreen' }));

test('a plan is sent with the region that the user picks', async () => {
  expect(screen.getByTestId('continue-btn')).toBeDisabled();
  // Two picks in a row: the later one has to win, in the prefix, in the region field and in what
  // is stored.
  await fireEvent.press(screen.getByText('AU'));
  await fireEvent.press(screen.getByText('NZ'));
  await submit('011122273280', '5554443');
  expect(numbersSent()).toEqual([
    { input: { vistrelNumber: 'NZ-011122273280', invoiceNumber: '5554443', region: 'NZ' } },
  ]);
  expect(await getUserIdentification()).toEqual({ countryCode: 'NZ' });
  expect(navigator()).toBe('ServiceRepairDiagnostic');
});

test('a form that is on its way can be neither left nor changed', async () => {
  // Keeps the answer back until release is called, so the form can be examined while it is being
  // sent.
  const release = servers.hold('updateInvoiceAndVistrelNumbers');
  await submit('011122273280', '0000000');
  expect(screen.queryByTestId('invoice-number')).toBeNull();
  await settled(phone.hardwareBack.press);
  expect(currentRoute().name).toBe('GettingStartedScreen');
  // This invoice number is answered with a failure, so the release ends in an error text and not
  // in the diagnostics.
  await settled(release);
  expect(screen.getByText('Server Error')).toBeOnTheScreen();
});

test('each failure has its own text; the phone is registered once', async () => {
  // Here the plan itself is unknown, which takes the 'planNotFound' path of savePlan.
  await submit('000000000000', '5554443');
  expect(screen.getByText('Record not found')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Got it'));

  await submit('011122273280', '0000000');
  expect(screen.getByText('Server Error')).toBeOnTheScreen();
  // The form lies hidden behind the error, hence includeHiddenElements. What the user typed must
  // survive a failure.
  expect(screen.getByTestId('invoice-number', { includeHiddenElements: true }).props.value).toBe('0000000');

  // The diagnostics need the region, so they wait until it is stored.
  await fireEvent.press(screen.getByText('Got it'));
  // The numbers are good this time, but storing the region fails after the server has accepted
  // them. The rejection turns into 'serverError' before the navigation is reached.
  phone.fail('RNSecureKeyValueStorage.setString', new Error('Disk error'));
  await submit('011122273280', '5554443');
  expect(screen.getByText('Server Error')).toBeOnTheScreen();
  // Three submits, one registration: the flag in the store spares the later two.
  expect(servers.sent('createAppInstall')).toHaveLength(1);
  expect(navigator()).not.toBe('ServiceRepairDiagnostic');
});
