import type { ApolloClient } from '@apollo/client';
import { storageKeys } from '@/config/storageKeys';
import { BackupWidget } from '@/platform/backupWidget';
import { keyValueStore } from '@/platform/keyValueStore';
import { isAndroid } from '@/platform/operatingSystem';
import { forgetTokens, revokeLeftTokens, revokeTokens } from '../account/revokeTokens';
import { unregister } from '../client/unregister';
import { clearConsent, propogateNeededConsentInformationToNative } from '../consent/consents';
import { ignore } from '../helpers/ignore';
import { withTimeLimit } from '../helpers/withTimeLimit';
import { begunEnding, type Ending, loadTeardown, runEnding, type SdkStopper } from './ending';
import { forgetStoredUser } from './forgetStoredUser';
import { clearLocalStorage, inTurn } from './registrationStorage';

/**
 * Takes the phone back to where it was before the registration. It rejects only while nothing is wiped yet; from
 * then on every step runs, and one that fails is tried again at the next start. `onCertain` is called in between,
 * while analytics still knows the user.
 */
export const logout = (client: ApolloClient, onCertain?: () => void): Promise<void> =>
  runEnding('signOut', async () => {
    const { beforeWipe, afterWipe } = await loadTeardown();
    await begunEnding.write('signOut');
    try {
      for (const { stop } of beforeWipe) await withTimeLimit(stop());
    } catch (error) {
      await begunEnding.remove();
      throw error;
    }
    onCertain?.();
    await finish([
      { name: 'answers of the gateway', stop: () => client.clearStore() },
      ...wipe,
      { name: 'tokens', stop: revokeTokens },
      // The effect of the action removes the stored registration, in its turn.
      { name: 'registration', stop: () => unregister().then(() => inTurn(async () => undefined)) },
      // The screen behind the sign-out may have stored more until then.
      storedUser,
      ...limited(afterWipe),
    ]);
  });

/** The registration has ended without a sign-out: consents and the phone's settings stay, the user doesn't. */
export async function forgetUser(): Promise<void> {
  const { atOnce, beforeWipe, afterWipe } = await loadTeardown();
  startAll(atOnce);
  await finish([
    { name: 'tokens', stop: forgetTokens },
    // Before the slow steps: the next user may be answering the first run already.
    storedUser,
    ...limited(beforeWipe),
    ...limited(afterWipe),
  ]);
}

/** Does again what an earlier run has begun. It runs before the store reads the registration. */
export async function finishEnding(ending: Ending): Promise<void> {
  const { atOnce, beforeWipe, afterWipe } = await loadTeardown();
  startAll(atOnce);
  await finish([
    ...limited(beforeWipe),
    ...(ending === 'signOut' ? wipe : [storedUser]),
    { name: 'tokens', stop: ending === 'signOut' ? revokeLeftTokens : forgetTokens },
    { name: 'registration', stop: clearLocalStorage },
    ...limited(afterWipe),
  ]);
}

export function startAll(steps: readonly SdkStopper[]): void {
  for (const { stop } of steps) stop().catch(ignore);
}

const storedUser: SdkStopper = { name: 'stored values of the user', stop: forgetStoredUser };

const wipe: readonly SdkStopper[] = [
  {
    name: 'stored values',
    async stop() {
      const keys = await keyValueStore.getAllKeys();
      await keyValueStore.multiRemove(keys.filter((key) => key !== storageKeys.begunEnding));
      if (isAndroid) BackupWidget.refreshStorageAndTimestampWidget().catch(ignore);
    },
  },
  { name: 'consents', stop: clearConsent },
  { name: 'needed consents', stop: propogateNeededConsentInformationToNative },
];

/** An SDK that was never started may not answer at all. */
const limited = (steps: readonly SdkStopper[]): SdkStopper[] =>
  steps.map(({ name, stop }) => ({ name, stop: () => withTimeLimit(stop()) }));

async function finish(steps: readonly SdkStopper[]): Promise<void> {
  let isComplete = true;
  for (const { name, stop } of steps) {
    try {
      await stop();
    } catch (error) {
      console.error(`End of the registration, ${name}: ${error}`);
      isComplete = false;
    }
  }
  if (isComplete) await begunEnding.remove();
}
