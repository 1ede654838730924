import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { storageKeys } from '@/config/storageKeys';
import { AuthStatus, BackupSdk, type BackupSdkEvents, invalidRefreshTokenCodes } from '@/platform/backupSdk';
import { selectByPlatform } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { useTimeout } from '@/services/helpers/useTimeout';
import { getValue, storeValue } from '@/services/storage/storedValues';
import { getSNCRToken } from '../getSNCRToken';
import { addAuthListener } from '../sdkEvents';

type AuthState = 'loading' | 'authenticated' | 'failure' | 'not_authenticated' | 'invalid_refresh_token';

interface SignIn {
  authState: AuthState;
  /** The SDK's code for this failure; empty without one. */
  authError: string;
}

const invalidRefreshTokenCode = selectByPlatform(invalidRefreshTokenCodes);
const signIn = (authState: AuthState, authError = ''): SignIn => ({ authState, authError });
const atMount = signIn('loading');
/** The SDK need not tell of a cloud that never answers. */
const timeLimit = 30_000;

async function outcomeOf({ status, error }: BackupSdkEvents['AuthEvent']): Promise<SignIn> {
  if (status === AuthStatus.success) {
    return storeValue(storageKeys.backupAuthStatus, 'done').then(
      () => signIn('authenticated'),
      () => signIn('failure', error),
    );
  }
  storeValue(storageKeys.backupAuthStatus, '').catch(ignore);
  return signIn(error === invalidRefreshTokenCode ? 'invalid_refresh_token' : 'failure', error);
}

/**
 * The sign-in to the backup's cloud. Every holder starts signed out and follows every sign-in, whoever began it.
 * `onChange` hears each outcome once, also one that is the same as the last.
 */
export function useCloudBackupAuthState(onChange: (now: SignIn) => void) {
  const [current, setCurrent] = useState(atMount);
  const tell = useEffectEvent(onChange);
  useEffect(() => tell(current), [current]);

  useEffect(() => {
    const subscription = addAuthListener((event) => void outcomeOf(event).then(setCurrent));
    void getValue(storageKeys.backupAuthStatus)
      .catch(ignore)
      .then(() => setCurrent((now) => (now === atMount ? signIn('not_authenticated') : now)));
    return () => subscription.remove();
  }, []);

  useTimeout(current.authState === 'loading', timeLimit, () => setCurrent(signIn('failure')));

  const authenticate = useCallback(async () => {
    const fail = () => setCurrent(signIn('failure'));
    setCurrent(signIn('loading'));
    const token = await getSNCRToken();
    if (token) BackupSdk.authenticate(token).catch(fail);
    else fail();
  }, []);

  return { ...current, authenticate };
}
