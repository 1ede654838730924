/**
 * Evaluates the app's entry as a release with different server settings and checks which way it
 * goes: either `./start` is loaded, or a root component is registered whose message names the
 * setting.
 */
const mockStart = jest.fn();
const mockRegister = jest.fn();
jest.mock('./start', () => mockStart());
jest.mock('expo', () => ({ ...jest.requireActual('expo'), registerRootComponent: mockRegister }));
jest.mock('expo-localization', () => ({
  getLocales: () => [{ languageCode: 'en', regionCode: 'US', languageTag: 'en-US' }],
  getCalendars: () => [],
}));

const secure = { EXPO_PUBLIC_SERVERS: 'https://servers.example' };

test.each([
  { settings: {}, starts: false },
  { settings: { ...secure, EXPO_PUBLIC_SERVER_GATEWAY: 'http://servers.example/graphql' }, starts: false },
  { settings: { ...secure, EXPO_PUBLIC_CONTENT_SERVER: 'http://content.example' }, starts: false },
  { settings: secure, starts: true },
])('a release with $settings starts: $starts', ({ settings, starts }) => {
  // The entry decides while it is being evaluated. Without an empty module registry, `require`
  // would hand later rows the cached module and nothing would run.
  jest.resetModules();
  jest.clearAllMocks();
  Object.assign(globalThis, { __DEV__: false });
  jest.replaceProperty(process, 'env', { ...process.env, ...settings });
  require('./entry');
  jest.restoreAllMocks();

  expect(mockStart).toHaveBeenCalledTimes(starts ? 1 : 0);
  const complaints = mockRegister.mock.calls.map(([root]) => root().props.message);
  expect(complaints).toEqual(starts ? [] : [expect.stringContaining('EXPO_PUBLIC_SERVERS')]);
});
