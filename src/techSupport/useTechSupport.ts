/*
 * Turns the support SDK's start into a state that screens can draw. The install's key makes a
 * question, its answer picks one of three constant states, and while the answer is yes the SDK's
 * events are forwarded.
 */
import { useEffect, useMemo } from 'react';
import { QuenbySupport, type SupportFeature } from '@/platform/remoteSupport';
import { storePromise } from '@/services/appStore';
import { useFeatures } from '@/services/features/features';
import { forwardEvents } from './sdk/forwardEvents';
import { useIsYes } from './sdk/useIsYes';

export type TechSupportState =
  | { type: 'Starting' }
  | { type: 'Disabled' }
  | { type: 'Enabled'; call: SupportFeature; chat: SupportFeature; remoteSupport: SupportFeature };

const { features } = QuenbySupport;

/**
 * If the store fails to load, the chat still starts, without email or number, as for an
 * unregistered install.
 */
async function startChat(): Promise<unknown> {
  const registration = await storePromise.then(
    (store) => store.getState().registration,
    () => undefined,
  );
  if (!registration?.registered) return features.chat.start(undefined, undefined);
  const email = registration.level === 'user' ? registration.user.email : undefined;
  // Keeps the last ten digits: "+12025550171" becomes "2025550171". A missing or empty number
  // becomes undefined.
  return features.chat.start(email, registration.appInstall.lineNumber?.slice(-10) || undefined);
}

const starting: TechSupportState = { type: 'Starting' };
const disabled: TechSupportState = { type: 'Disabled' };
const enabled: TechSupportState = {
  type: 'Enabled',
  call: { isEnabled: () => features.call.isEnabled(), start: () => features.call.start() },
  chat: { isEnabled: () => features.chat.isEnabled(), start: startChat },
  remoteSupport: features.remoteSupport,
};

/** The ways to an analyst, once the support SDK has accepted the install's key. */
export function useTechSupport(): TechSupportState {
  const apiKey = useFeatures().techSupportFeature?.quenbySupportApiKey;
  // Memoised because a new function counts as a new question, which would initialise the SDK
  // again.
  const initialize = useMemo(
    () => (apiKey ? () => QuenbySupport.initialize({ apiKey }) : undefined),
    [apiKey],
  );
  const initialised = useIsYes(initialize);
  useEffect(() => (initialised ? forwardEvents() : undefined), [initialised]);
  // Undefined means no answer yet and must be told apart before the test below, which would take
  // it for a no.
  if (initialised === undefined) return starting;
  return initialised ? enabled : disabled;
}
