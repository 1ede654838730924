import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { SecureKeyValueStorage } from '../storage/secureKeyValueStorage';

export const tokenKeys = [
  'APP_ACCESS_TOKEN',
  'APP_REFRESH_TOKEN',
  'USER_ACCESS_TOKEN',
  'USER_REFRESH_TOKEN',
] as const;

export type TokenKey = (typeof tokenKeys)[number];

export const locationForSecureTokens = () =>
  whiteLabelConfiguration.shouldStoreSecureTokensInSharedStorage ? 'shared' : 'default';

export const getSecureToken = (key: TokenKey) =>
  SecureKeyValueStorage.getString(key, locationForSecureTokens());

export const setSecureToken = (key: TokenKey, value: string) =>
  SecureKeyValueStorage.setString(key, value, locationForSecureTokens());

export const removeSecureToken = (key: TokenKey) =>
  SecureKeyValueStorage.removeObject(key, locationForSecureTokens());

/** Rises at the moment at which somebody writes or removes the token. */
export const countTokenWrites = (key: TokenKey) =>
  SecureKeyValueStorage.countWrites(key, locationForSecureTokens());

/** A registration without its tokens is worth nothing, so a write that fails is tried again, unless it is outdated. */
export async function keepSecureToken(key: TokenKey, value: string, tries = 3): Promise<void> {
  const stored = setSecureToken(key, value);
  const writes = countTokenWrites(key);
  try {
    await stored;
  } catch (error) {
    if (tries === 1 || countTokenWrites(key) !== writes) throw error;
    await keepSecureToken(key, value, tries - 1);
  }
}
