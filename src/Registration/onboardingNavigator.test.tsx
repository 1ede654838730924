/*
 * Checks how OnboardingNavigator spreads its initial parameters: some routes start with them and
 * merge later values over them, while others receive none, even when they are the first route
 * shown.
 */
import { ConsentFlow } from '@/config/consentTypes';
import { currentRoute, draw, goTo } from '@/testing/app';
import { OnboardingNavigator } from './OnboardingNavigator';

const start = { consentFlow: ConsentFlow.upgrade, method: 'signIn' };

test('the routes that an app start can lead to begin with what it was given; later values win', async () => {
  await draw(<OnboardingNavigator initialRoute="ConsentScreen" initialParams={start} />);
  expect(currentRoute()).toEqual({ name: 'ConsentScreen', params: start });
  // Here consentFlow is kept from the start, email is added, and method changes from 'signIn' to
  // 'register'. The cast lets these parameters past the route's type.
  await goTo('VerifyUpdatedEmailScreen', { email: 'cora@example.com', method: 'register' } as never);
  expect(currentRoute().params).toEqual({ ...start, email: 'cora@example.com', method: 'register' });
  await goTo('PhoneNumberRegistration');
  expect(currentRoute().params).toBeUndefined();
});

test.each([
  ['WelcomeScreen', 'WelcomeScreen'],
  [undefined, 'CarrierSelectionScreen'],
] as const)('opened at %s it shows %s, which takes nothing from the start', async (initialRoute, name) => {
  // With no initial route the navigator falls back to CarrierSelectionScreen.
  await draw(<OnboardingNavigator initialRoute={initialRoute} initialParams={start} />);
  expect(currentRoute()).toEqual({ name, params: undefined });
});
