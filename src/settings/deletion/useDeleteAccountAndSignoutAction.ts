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

async function deleteAccount(): Promise<{ success: boolean }> {
  try {
    const client = await clientPromise;
    const { data } = await client.mutate({
      mutation: DELETE_ACCOUNT,
      variables: { input: {} },
      context: { realm: 'appInstall', endsRegistration: true },
      fetchPolicy: 'no-cache',
    });
    return { success: data?.deleteAccount?.success ?? false };
  } catch (error) {
    // The account may be gone by an earlier try, whose answer was lost: then the gateway no longer knows this phone.
    return { success: gatewayError(error)?.code === 'restricted' };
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
      const { success } = await deleteAccount();
      if (!success) return fail(unableToDelete);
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
