/*
 * Walks a new customer's sign-up from the confirmed contacts to the password, sign-in or a fresh
 * start, against the test gateway. Each test gets its customer from startSignUp, which fetches a
 * real token through a one-time code, and most of them open the contact screen with it. Caching
 * the customer is a separate step, taken by the tests that look at what a restart would find.
 */
import type { CustomerInfoCache } from '@/config/customer';
import { customerContactInfo } from '@/services/account/customerContactInfo';
import {
  cacheYorvaneCustomerInfo,
  getPendingSignUp,
  getYorvaneCustomerInfoCache,
} from '@/services/account/customerInfo';
import { sendMFACode, verifyMFAVerificationCode } from '@/services/account/oneTimeCodes';
import { currentRoute, fireEvent, openApp, press, screen, servers, startApp, within } from '@/testing/app';
import { toast } from '@/ui/toasts/toast';

const overWelcome = { navigator: 'preRegistration', via: 'WelcomeScreen' } as const;

/** What a right one-time code has brought. */
async function startSignUp(email: string, code = '123456'): Promise<CustomerInfoCache> {
  // The code is requested before it is checked, and the token from the check is what fetches the
  // contacts.
  await sendMFACode({ email, method: 'EMAIL' });
  const check = await verifyMFAVerificationCode({ code, type: 'EMAIL', contactInfo: { email } });
  const token = (check.success && check.data) || '';
  return { ...(await customerContactInfo(token)), token };
}

/**
 * The contact screen opens with WelcomeScreen on the way to it, the screen that an expired sign-up
 * is expected to end on.
 */
const openContact = (customerInfo: CustomerInfoCache) =>
  openApp({ ...overWelcome, route: 'OnboardingContactInfoScreen', params: { customerInfo } });

const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(`${label} textfield.`), text);
/**
 * The search stays within one card, as both cards carry an EDIT text.
 */
const edit = (card: string) => fireEvent.press(within(screen.getByTestId(card)).getByText('EDIT'));

beforeEach(() => startApp());

test('contacts on file lead over the address to the password, and a restart has nothing to go on with', async () => {
  const customerInfo = await startSignUp('noaddress@example.com');
  // Cached up front, so that the checks below can tell when the entry goes.
  await cacheYorvaneCustomerInfo(customerInfo);
  await openContact(customerInfo);
  await edit('ConfirmLineNumberCard');
  await type('Mobile Number', '(202) 555-0177');
  await press('Save');
  await press('Confirm');
  // The mode is 'input' because this customer's address has a part that is null.
  expect(currentRoute()).toMatchObject({ name: 'OnboardingAddressScreen', params: { mode: 'input' } });

  await type('Address Line 1', '1 Quay');
  await type('City', 'Dover');
  await type('State', 'NH');
  await type('Zip Code/Postal Code', '0382');
  await press('Continue');
  expect(screen.getByText('Please check the ZIP code.')).toBeOnTheScreen();
  // A refused ZIP code must not cost the customer the sign-up: the entry stays until the address
  // has gone through, and is gone once the password screen is open.
  expect(await getYorvaneCustomerInfoCache()).toEqual(customerInfo);

  await type('Zip Code/Postal Code', '03820');
  await press('Continue');
  expect(currentRoute()).toMatchObject({
    name: 'MFAPasswordScreen',
    params: { email: 'noaddress@example.com', lineNumber: '2025550177' },
  });
  expect(await getYorvaneCustomerInfoCache()).toBeNull();
});

test('a changed e-mail address is proved first', async () => {
  await openContact(await startSignUp('mia@example.com'));
  await edit('ConfirmEmailCard');
  await type('Email', 'mia@');
  await press('Save');
  expect(screen.getByText('Please enter the email in a valid format.')).toBeOnTheScreen();
  // The spaces are trimmed before the check of the format. The capital M alone makes the address
  // differ from the one on file, so Confirm leads to the verification.
  await type('Email', ' Mia@example.com ');
  await press('Save');
  await press('Confirm');
  expect(currentRoute().name).toBe('VerifyUpdatedEmailScreen');
  await press('Send Code');
  expect(currentRoute()).toMatchObject({
    name: 'MFACodeScreen',
    params: { authMode: 'registrationEmailUpdate', email: 'Mia@example.com' },
  });
});

test('an e-mail address with an account offers to sign in, a lost connection another try', async () => {
  await openContact(await startSignUp('cora@example.com'));
  // Cut off after startSignUp, which needs the gateway for its token.
  servers.isReachable = false;
  await press('Confirm');
  expect(screen.getByText(/check your connection/)).toBeOnTheScreen();
  servers.isReachable = true;
  // The same button works again after the failure, with no need to reopen the screen.
  await press('Confirm');
  expect(screen.getByText('This email already exists. Please login.')).toBeOnTheScreen();
  await press('Sign In');
  expect(currentRoute()).toMatchObject({ name: 'SignIn', params: { email: 'cora@example.com' } });
});

test('whether a sign-up can go on after a restart is up to the gateway, and not to the phone’s clock', async () => {
  // By the clock, this token has run out.
  const customerInfo = await startSignUp('mia@example.com', '555555');
  await cacheYorvaneCustomerInfo(customerInfo);
  expect(await getPendingSignUp()).toEqual(customerInfo);
  // One added character makes the token one that the gateway doesn't accept, so there is nothing
  // left to resume.
  await cacheYorvaneCustomerInfo({ ...customerInfo, token: `${customerInfo.token}x` });
  expect(await getPendingSignUp()).toBeNull();
  servers.isReachable = false;
  // The altered token is still cached, yet without an answer from the gateway the sign-up is kept:
  // a lost connection doesn't count as a refusal.
  expect(await getPendingSignUp()).not.toBeNull();
});

test.each([
  ['says so', {}],
  ['refuses its token', { errors: [{ message: 'Unauthorised', extensions: { code: 'invalid_token' } }] }],
])('an expired sign-up starts anew when the gateway %s', async (_, refusal) => {
  const say = jest.spyOn(toast, 'show');
  const customerInfo = await startSignUp('mia@example.com', '555555');
  await cacheYorvaneCustomerInfo(customerInfo);
  // The second row replaces the gateway's answer to the address update; the first relies on the
  // token that the code 555555 brought.
  if ('errors' in refusal) servers.answer('updateCustomerInfo', refusal);
  await openContact(customerInfo);
  // The first Confirm leaves the contact screen, the second belongs to the address screen, where
  // the expiry comes to light.
  await press('Confirm');
  await press('Confirm');
  // The customer is told once, and the cached entry goes too, so a restart can't lead back into
  // the expired sign-up.
  expect(say).toHaveBeenCalledTimes(1);
  expect(currentRoute().name).toBe('WelcomeScreen');
  expect(await getYorvaneCustomerInfoCache()).toBeNull();
});
