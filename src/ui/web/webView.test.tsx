/*
 * Takes WebViewScreen through loading, failure, retry and sign-on with a plain View in place of
 * the web view. The tests fire the events that a web view would send, and PageFrame then shows,
 * hides or removes the page. Scripts and steps back end in two shared mocks, which keep their
 * calls from test to test unless they are cleared. Tests that depend on the time limit switch to
 * fake timers before they render and back at the end.
 */
import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type Ref, useImperativeHandle } from 'react';
import { View } from 'react-native';
import { phone } from '@/platform/phone/phone';
import type { WebViewHandle } from '@/platform/WebView';
import { formatTokens } from '@/services/account/tokenStorage';
import { WebViewScreen } from './WebViewScreen';

const mockInject = jest.fn();
const mockGoBack = jest.fn();
/**
 * The props land on the View, where fireEvent finds the handlers. The handle offers just the two
 * methods that the screen calls.
 */
const mockView = ({ ref, ...props }: { ref: Ref<Pick<WebViewHandle, 'injectJavaScript' | 'goBack'>> }) => {
  useImperativeHandle(ref, () => ({ injectJavaScript: mockInject, goBack: mockGoBack }));
  return <View {...props} />;
};
// Jest lifts this call above the imports, so mockView may not exist yet when the factory runs. The
// inner function looks it up only when it renders.
jest.mock('@/platform/WebView', () => ({
  WebView: (props: Parameters<typeof mockView>[0]) => mockView(props),
}));
jest.mock('../loading/LoadingSpinner', () => ({ ScreenSpinner: () => null }));

/**
 * The claims are the middle one of three parts, where they can be read back; the signature is just
 * a word.
 */
const tokenWith = (claims: object) => `e30.${btoa(JSON.stringify(claims))}.signature`;
/**
 * The expiry differs from the one in the ID token, 7 against 8, so a mix-up of the two would show
 * in the result below.
 */
const accessClaims = { iss: 'https://id.example', exp: 7, scp: ['openid'], cid: 'app' };
const idClaims = { iss: 'https://id.example', exp: 8, ver: 1 };
jest.mock('@/services/okta', () => ({
  refreshTokens: async () => undefined,
  getAccessToken: async () => ({ access_token: tokenWith(accessClaims) }),
  getIdToken: async () => ({ id_token: tokenWith(idClaims) }),
}));

const params = { uri: 'https://portal.example/account', hideLabel: true };
const route = { params };
const page = () => screen.findByTestId('web-view');

beforeEach(() => mockInject.mockClear());

test('a page that doesn’t load can be tried again', async () => {
  const onError = jest.fn();
  await render(<WebViewScreen route={route} onError={onError} />, { wrapper: SafeAreaProviderCompat });
  const failure = { url: params.uri, code: -1009, description: 'Offline' };
  // No page has loaded yet, so the failure comes without a way back and the frame removes the view
  // instead of hiding it.
  await fireEvent(await page(), 'error', { nativeEvent: failure });
  expect(onError).toHaveBeenCalledWith('Offline', -1009);
  expect(screen.getByText('Please try again.')).toBeOnTheScreen();
  expect(screen.queryByTestId('web-view')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect((await page()).props.source).toEqual({ uri: params.uri });
});

test.each([
  ['android', 'renderProcessGone'],
  ['ios', 'contentProcessDidTerminate'],
] as const)('a page that %s has ended in the background is loaded anew', async (os, event) => {
  phone.reset(os);
  await render(<WebViewScreen route={route} />, { wrapper: SafeAreaProviderCompat });
  const view = await page();
  // After three loads an ordinary error would keep the view on either system. An ended page must
  // still lose it, because only a new view can show it again.
  for (let loads = 0; loads < 3; loads += 1) {
    await fireEvent(view, 'load', { nativeEvent: { url: params.uri } });
  }
  await fireEvent(view, event);
  expect(screen.queryByTestId('web-view')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(await page()).toBeVisible();
});

test.each(['android', 'ios'] as const)('on %s a page is kept when its next step fails', async (os) => {
  phone.reset(os);
  mockGoBack.mockClear();
  jest.useFakeTimers();
  await render(<WebViewScreen route={route} />, { wrapper: SafeAreaProviderCompat });
  const view = await page();
  // Android says it of the page that fails, too.
  for (let loads = 0; loads < 2; loads += 1) {
    // Two loads exceed the limit on both systems, 1 on Android and 0 on iOS, so the next error
    // keeps the view.
    await fireEvent(view, 'load', { nativeEvent: { url: params.uri } });
  }
  await fireEvent(view, 'error', { nativeEvent: { url: params.uri, code: -2, description: 'Offline' } });
  // Hidden but still mounted, which is why the same element can be checked again after the retry.
  expect(view).not.toBeVisible();
  await fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(view).toBeVisible();
  // On iOS the earlier page is still in the view and only has to be shown. Android has to step
  // back to it.
  expect(mockGoBack).toHaveBeenCalledTimes(os === 'android' ? 1 : 0);
  // Android may have no page to go back to, and doesn't say so.
  await act(() => jest.advanceTimersByTime(30_000));
  // The mocked step back brings no load event, so on Android the silence reaches its limit. The
  // page count was set to 0 by the retry, and this second failure removes the view. On iOS the
  // page already counts as shown and no limit runs.
  expect(screen.queryByText('Retry') !== null).toBe(os === 'android');
  expect(screen.queryByTestId('web-view') === null).toBe(os === 'android');
  jest.useRealTimers();
});

test.each([
  ['never answers is given up', undefined],
  ['comes slowly is waited for', ['loadProgress', { progress: 0.4 }]],
  ['has loaded stays', ['load', { url: params.uri }]],
] as const)('a page that %s', async (_, sign) => {
  jest.useFakeTimers();
  const onError = jest.fn();
  await render(<WebViewScreen route={route} onError={onError} />, { wrapper: SafeAreaProviderCompat });
  // One second short of the limit of 30,000 ms. The sign, if there is one, comes now, and the next
  // second completes the limit counted from the start.
  await act(() => jest.advanceTimersByTime(29_000));
  const view = screen.getByTestId('web-view');
  if (sign) await fireEvent(view, sign[0], { nativeEvent: sign[1] });
  await act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Retry') === null).toBe(Boolean(sign));
  expect(onError).toHaveBeenCalledTimes(sign ? 0 : 1);
  jest.useRealTimers();
});

test('only the site that was asked for gets the user’s tokens, and not for ever', async () => {
  await render(<WebViewScreen route={route} ssoMethod="tokens" />, { wrapper: SafeAreaProviderCompat });
  const load = async (url: string) => fireEvent(await page(), 'load', { nativeEvent: { url } });
  // The name begins like the one asked for, but the origin is another. This load uses up none of
  // the five scripts, as they are counted after the origin check.
  await load('https://portal.example.evil.example/');
  expect(mockInject).not.toHaveBeenCalled();
  // Seven loads of the right site, of which the last two get no script.
  for (let loads = 0; loads < 7; loads += 1) await load('https://portal.example/login');
  expect(mockInject).toHaveBeenCalledTimes(5);

  const setItem = jest.fn();
  // Runs the injected script with a window of its own, so that what it stores can be read here.
  new Function('window', mockInject.mock.lastCall?.[0])({ localStorage: { setItem } });
  const [key, stored] = setItem.mock.lastCall ?? [];
  expect(key).toBe('okta-token-storage');
  // The ID token has no scp or cid of its own: its scopes and clientId are expected from the
  // access token's claims.
  expect(JSON.parse(stored)).toEqual({
    access_token: {
      accessToken: tokenWith(accessClaims),
      claims: accessClaims,
      expiresAt: 7,
      tokenType: 'Bearer',
      scopes: ['openid'],
      authorizeUrl: 'https://id.example/oauth2/v1/authorize',
      userinfoUrl: 'https://id.example/oauth2/v1/userinfo',
    },
    id_token: {
      idToken: tokenWith(idClaims),
      claims: idClaims,
      expiresAt: 8,
      scopes: ['openid'],
      authorizeUrl: 'https://id.example/oauth2/v1/authorize',
      issuer: 'https://id.example',
      clientId: 'app',
    },
  });
});

test('a page without https gets no tokens, even when it was asked for', async () => {
  const uri = 'http://portal.example/account';
  await render(<WebViewScreen route={{ params: { uri } }} ssoMethod="tokens" />, {
    wrapper: SafeAreaProviderCompat,
  });
  // The address is the very one asked for, so the origins match and it is the scheme alone that
  // withholds the script.
  await fireEvent(await page(), 'load', { nativeEvent: { url: uri } });
  expect(mockInject).not.toHaveBeenCalled();
});

test('an issuer that is an authorisation server itself keeps its address', () => {
  const issuer = 'https://id.example/oauth2/default';
  const { access_token } = formatTokens(tokenWith({ ...accessClaims, iss: issuer }), tokenWith(idClaims));
  expect(access_token.userinfoUrl).toBe(`${issuer}/v1/userinfo`);
});
