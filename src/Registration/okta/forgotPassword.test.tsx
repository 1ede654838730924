// @tenant home
import { goTo, openApp, pass, screen } from '@/testing/app';

jest.mock('@/platform/WebView', () => ({ WebView: () => null }));

test('a password page that never comes can be asked for again', async () => {
  await openApp({ navigator: 'preRegistration', via: 'WelcomeScreen', route: 'SignIn' });
  // Fake timers start only after the app has opened, so the opening itself runs in real time.
  jest.useFakeTimers();
  await goTo('ForgotPasswordWebView', { appBrandingKey: 'qb_home_standard' });
  await pass(30_000);
  expect(screen.getByRole('button', { name: 'Retry' })).toBeOnTheScreen();
});
