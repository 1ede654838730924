import { useRef } from 'react';
import { showSignInError } from './signIn/showSignInError';
import { useCloudBackupAuthState } from './signIn/useCloudBackupAuthState';

const mostTriesInARow = 3;

/** Draws nothing. Signs in again when the cloud no longer takes the SDK's refresh token. */
export function BackupSignInRenewal(): null {
  const tries = useRef(0);
  const { authenticate } = useCloudBackupAuthState(({ authState, authError }) => {
    if (authState === 'authenticated') tries.current = 0;
    if (authState !== 'invalid_refresh_token') return;
    tries.current = (tries.current + 1) % (mostTriesInARow + 1);
    if (tries.current > 0) void authenticate();
    else showSignInError(authError, authenticate);
  });
  return null;
}
