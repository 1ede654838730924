import { act, fireEvent, screen } from '@testing-library/react-native';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { cacheYorvaneCustomerInfo, getYorvaneCustomerInfoCache } from '@/services/account/customerInfo';
import { storePromise } from '@/services/appStore';
import { unregister } from '@/services/client/unregister';
import { currentRoute, openRoute, startServices } from '@/testing/openRoute';
import { UserAuthStack } from '../UserAuthStack';

const { servers, press } = startServices();
const { carriers } = whiteLabelConfiguration;
const password = 'Rainy-Day7!';

const fill = async (...texts: string[]) => {
  for (const [position, text] of texts.entries()) {
    if (text) await fireEvent.changeText(screen.getByTestId(`form-field-${position}`), text);
  }
};
const values = () => [0, 1, 2, 3, 4].map((at) => screen.queryByTestId(`form-field-${at}`)?.props.value);
const registrationLevel = async () => {
  const { registration } = (await storePromise).getState();
  return registration.registered ? registration.level : undefined;
};

const useAccountsOn = (authProvider: 'okta' | 'server-core') =>
  jest.replaceProperty(carriers, 'default', {
    ...carriers.default,
    registration: { authProvider, onboarding: 'user' },
  });

beforeEach(async () => {
  servers.isReachable = true;
  await unregister();
  await act(() => servers.idle());
});

test('a refused registration says why, keeps what was typed, and can be sent again', async () => {
  useAccountsOn('okta');
  const customerInfo = { address: {}, lineNumber: null, email: 'mia@example.com', token: 'x' };
  await cacheYorvaneCustomerInfo(customerInfo as never);
  await openRoute(UserAuthStack, 'Registration', { onSuccessAction: 'goBack' });
  const typed = ['Mia', 'Roth', 'cora@example.com', password, '(202) 555-0150'];
  await fill(...typed);
  await press('Create Account');
  expect(screen.getByText('This email already exists. Please login.')).toBeOnTheScreen();
  expect(values()).toEqual(typed);

  await fill('', '', 'mia-roth@example.com');
  await press('Create Account');
  expect(await registrationLevel()).toBe('user');
  expect(currentRoute()?.name).toBe('WelcomeScreen');
  expect(await getYorvaneCustomerInfoCache()).toBeNull();
});

test('what was typed goes along to the sign-in form and back', async () => {
  useAccountsOn('okta');
  await openRoute(UserAuthStack, 'Registration', { onSuccessAction: 'goBack' });
  await fill('Mia', '', 'mia@example.com', 'half a password', '(202) 555-0150');
  await press('I Have An Account');
  expect(currentRoute()).toMatchObject({ name: 'SignIn', params: { onSuccessAction: 'goBack' } });
  await press("I Don't Have An Account");
  expect(values()).toEqual(['Mia', '', 'mia@example.com', 'half a password', '(202) 555-0150']);
});

test('a phone number that can’t be right is not locked', async () => {
  useAccountsOn('okta');
  await openRoute(UserAuthStack, 'SignIn', { phoneNumber: '202' });
  expect(screen.getByTestId('form-field-4').props.editable).not.toBe(false);
  await screen.unmount();
  await openRoute(UserAuthStack, 'SignIn', { phoneNumber: '2025550150' });
  expect(screen.getByTestId('form-field-4').props.editable).toBe(false);
});

test('a phone number that a refused sign-in has used can still be corrected', async () => {
  useAccountsOn('okta');
  await openRoute(UserAuthStack, 'SignIn', undefined);
  await fill('', '', 'cora@example.com', 'Rainy-Day8!', '2025550103');
  await press('Continue');
  expect(screen.getByText('Invalid email or password')).toBeOnTheScreen();
  await press("I Don't Have An Account");
  expect(screen.getByTestId('form-field-4').props.editable).not.toBe(false);
});

test.each([
  ['okta', 2],
  ['server-core', 0],
] as const)(
  'a sign-in at %s that fails without a network says so, and can be sent again',
  async (at, first) => {
    useAccountsOn(at);
    await openRoute(UserAuthStack, 'SignIn', undefined);
    await fill(...Array(first).fill(''), 'cora@example.com ', password, '2025550103');
    servers.isReachable = false;
    await press('Continue');
    expect(screen.getByText('Something went wrong, please try again.')).toBeOnTheScreen();

    servers.isReachable = true;
    await press('Continue');
    expect(await registrationLevel()).toBe('user');
  },
);
