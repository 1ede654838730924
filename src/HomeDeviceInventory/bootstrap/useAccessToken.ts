import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { refreshAccessToken } from '@/services/account/getOrRefreshAccessToken';
import { useAppSelector } from '@/services/appStore';
import { ignore } from '@/services/helpers/ignore';
import { useAnswer } from '@/services/helpers/useAnswer';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { isRefreshRefused, onSignInSuccess, refreshTokens } from '@/services/okta';

/** A fresh token of the identity provider. Absent until it has come, and where it doesn't. */
export const useAccessToken = (): string | undefined => useAnswer(refreshTokens, undefined)[0]?.access_token;

/**
 * The same for a screen that can't do without: a user whom the provider refuses has to sign in again. Where the
 * provider can't be reached, `hasFailed` is set until `retry`.
 */
export function useManagedAccessToken(navigation: Pick<AppNavigation, 'replace'>) {
  const email = useAppSelector(({ registration }) => {
    if (!registration.registered) return undefined;
    return registration.level === 'user' ? registration.user.email : '';
  });
  const [accessToken, setAccessToken] = useState<string>();
  const [attempt, setAttempt] = useState(0);
  const [failedAttempt, setFailedAttempt] = useState<number>();

  const signInAgain = useEffectEvent((knownEmail: string) =>
    navigation.replace('OktaSignInScreen', {
      email: knownEmail,
      hideBackButton: true,
      onSuccess: (_, form) => form.replace('MyDevicesScreen'),
    }),
  );

  useEffect(() => {
    // Who has just signed out isn't asked to sign in here.
    if (email === undefined) return undefined;
    let isCurrent = true;
    const refresh = async () => {
      const token = await refreshAccessToken();
      if (isCurrent) setAccessToken(token);
    };
    refresh().catch((failure) => {
      if (!isCurrent) return;
      if (isRefreshRefused(failure)) signInAgain(email);
      else setFailedAttempt(attempt);
    });
    const signIns = onSignInSuccess(() => void refresh().catch(ignore));
    return () => {
      isCurrent = false;
      signIns.remove();
    };
  }, [email, attempt]);

  const retry = useCallback(() => setAttempt((last) => last + 1), []);
  return { accessToken, hasFailed: !accessToken && failedAttempt === attempt, retry };
}
