import { phone } from '@/platform/phone/phone';
import { ConsentFlow } from '@/services/consent/consentTypes';
import { currentScreen, goTo, openOnboarding, startOnboarding } from '@/testing/openOnboarding';

startOnboarding();
beforeEach(() => phone.reset());

const start = { consentFlow: ConsentFlow.upgrade, method: 'signIn' };

test('the routes that an app start can lead to begin with what it was given; later values win', async () => {
  await openOnboarding('ConsentScreen', start);
  expect(currentScreen()).toEqual({ name: 'ConsentScreen', params: start });
  await goTo('VerifyUpdatedEmailScreen', { email: 'cora@example.com', method: 'register' } as never);
  expect(currentScreen().params).toEqual({ ...start, email: 'cora@example.com', method: 'register' });
  await goTo('PhoneNumberRegistration');
  expect(currentScreen().params).toBeUndefined();
});

test.each([
  ['WelcomeScreen', 'WelcomeScreen'],
  [undefined, 'CarrierSelectionScreen'],
] as const)('opened at %s it shows %s, which takes nothing from the start', async (initialRoute, name) => {
  await openOnboarding(initialRoute, start);
  expect(currentScreen()).toEqual({ name, params: undefined });
});
