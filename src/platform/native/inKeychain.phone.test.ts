/*
 * Checks, with a keychain and settings held in memory, that a record survives a new start and is
 * gone after a reinstall.
 */
import { Platform } from 'react-native';
import { inKeychain } from './inKeychain';

/**
 * Jest lifts the mocks above the imports and lets their factories use outer variables only if the
 * names begin with `mock`.
 */
const mockPhone = { keychain: new Map<string, string>(), settings: {} as Record<string, unknown> };

jest.mock('expo-secure-store', () => ({
  getItem: (key: string) => mockPhone.keychain.get(key) ?? null,
  setItem: (key: string, text: string) => mockPhone.keychain.set(key, text),
}));
jest.mock('react-native/Libraries/Settings/Settings', () => ({
  default: {
    get: (key: string) => mockPhone.settings[key],
    set: (part: object) => Object.assign(mockPhone.settings, part),
  },
}));

/**
 * Each call builds a record with nothing cached, so it must read the mocks again, as a restarted
 * app would.
 */
const afterStart = () => inKeychain('consents', () => ({ isGiven: false }));

function uninstall() {
  // Both systems lose the settings, but only Android its keychain; on an iPhone the old entry
  // stays and is ignored for want of its mark.
  mockPhone.settings = {};
  if (Platform.OS === 'android') mockPhone.keychain.clear();
}

test('a record outlives a restart, but not the install', () => {
  afterStart().change({ isGiven: true });
  expect(afterStart().get()).toEqual({ isGiven: true });

  uninstall();
  expect(afterStart().get()).toEqual({ isGiven: false });
});
