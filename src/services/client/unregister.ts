import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { type AppStore, storePromise } from '../appStore';
import { navigationActions } from '../navigation/navigationState';
import { isSigningOut, signInSettled } from '../registration/ending';
import { tokenGeneration } from './realmTokens';
import type { SentUnder, TokenRealm } from './tokenRealm';

/** Leads to the first run of the tenant. A sign-out does that itself, once its last step is done. */
function endRegistration(store: AppStore): void {
  store.dispatch({ type: 'REGISTRATION/UNREGISTER' });
  if (isSigningOut()) return;
  const { preRegistration, initial } = navigationActions;
  store.dispatch(whiteLabelConfiguration.carrierSelection ? preRegistration({}) : initial({}));
}

/** Ends the registration of this install. What belongs to it is removed by the effects of the action. */
export async function unregister(): Promise<void> {
  endRegistration(await storePromise);
}

/** Ends the registration that a request was sent under, if it is still the one of now. */
export async function unregisterSentUnder(
  realm: TokenRealm | undefined,
  sentUnder: SentUnder | undefined,
): Promise<void> {
  const store = await storePromise;
  await signInSettled();
  // A sign-out ends it in its own time.
  if (!store.getState().registration.registered || isSigningOut()) return;
  if (sentUnder && sentUnder.generation !== tokenGeneration(realm)) return;
  endRegistration(store);
}
