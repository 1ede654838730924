/*
 * Checks that coming back to the foreground restarts the app only if the first language tag
 * differs from the one at loading.
 */
import { reloadAppAsync } from 'expo';
import { getLocales } from 'expo-localization';
import { AppState } from 'react-native';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn() }));
jest.mock('expo-localization', () => ({ getLocales: jest.fn(), getCalendars: () => [{}] }));

test('another language in the phone’s settings starts the app anew', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const speak = (languageTag: string) => jest.mocked(getLocales).mockReturnValue([{ languageTag }] as never);
  speak('en-US');
  // Loaded this late because the module reads the locales and adds its listener while it loads;
  // the spy and the first language must be in place by then.
  require('.');
  const comeBack = () =>
    listen.mock.calls.forEach(([, hear]) => {
      hear('active');
    });
  comeBack();
  expect(reloadAppAsync).not.toHaveBeenCalled();
  speak('es-US');
  comeBack();
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
});
