import { useRef, useState } from 'react';
import { localize } from '@/localization/localize';
import { gatewayError } from '@/services/account/authErrors';
import { analytics } from '@/services/analytics/analytics';
import { clientPromise } from '@/services/client/client';
import { showActionError, useNetworkCheckedAction } from '@/ui/alerts/useNetworkCheckedAction';
import { useSignoutAction } from '../signOut/useSignoutAction';
import { DELETE_ACCOUNT } from './deleteAccount.graphql';
import { DeleteAccountCompletedEvent } from './deletionEvents';

const unableToDelete = localize('TITLE')('Unable to Delete Account');
const unableToSignOut = localize('TITLE')('Unable to Sign Out');

type Outcome = 'deleted' | 'refused' | 'unheard';

/** An account that is gone by an `unheard` try is refused as one that the gateway doesn't know any more. */
async function deleteAccount(lastOutcome?: Outcome): Promise<Outcome> {
  const mayBeGone = lastOutcome === 'unheard';
  try {
    const client = await clientPromise;
    const { data } = await client.mutate({
      mutation: DELETE_ACCOUNT,
      variables: { input: {} },
      context: { realm: 'appInstall', isSentOnce: true, endsRegistration: mayBeGone },
      fetchPolicy: 'no-cache',
    });
    return data?.deleteAccount?.success ? 'deleted' : 'refused';
  } catch (error) {
    const refusal = gatewayError(error);
    if (!refusal) return 'unheard';
    return mayBeGone && refusal.code === 'restricted' ? 'deleted' : 'refused';
  }
}

/** An account that `isDeleted` can't be deleted again: only its sign-out may be left to do. */
export function useDeleteAccountAndSignoutAction({
  setShowSpinner,
}: {
  setShowSpinner: (isShown: boolean) => void;
}) {
  const [isDeleted, setDeleted] = useState(false);
  const isRunning = useRef(false);
  const lastOutcome = useRef<Outcome>(undefined);

  const setRunning = (running: boolean) => {
    isRunning.current = running;
    setShowSpinner(running);
  };
  const fail = (description: string) => {
    analytics.trackEvent(DeleteAccountCompletedEvent('Failed'));
    setRunning(false);
    showActionError(description);
  };
  const signOut = useSignoutAction({
    onStart: () => setRunning(true),
    onCertain: () => analytics.trackEvent(DeleteAccountCompletedEvent('Succeeded')),
    onEnd: () => setRunning(false),
    onError: () => fail(unableToSignOut),
  });

  async function action(): Promise<void> {
    if (isRunning.current) return;
    if (!isDeleted) {
      setRunning(true);
      lastOutcome.current = await deleteAccount(lastOutcome.current);
      if (lastOutcome.current !== 'deleted') return fail(unableToDelete);
      setDeleted(true);
    }
    signOut();
  }

  const run = useNetworkCheckedAction({
    action,
    errorDescription: isDeleted ? unableToSignOut : unableToDelete,
  });
  return { run, isDeleted };
}
