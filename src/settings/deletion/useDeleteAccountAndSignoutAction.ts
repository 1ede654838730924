/*
 * Deletes the account on the server and then signs the user out, as one busy action. `isDeleted`
 * remembers that the first half is done, so a later run goes straight to the sign-out. Completion
 * is tracked as a success or a failure depending on how far the run gets.
 */
import { useState } from 'react';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { isUnregistered } from '@/services/appStore';
import { clientPromise } from '@/services/client/client';
import { ignore } from '@/services/helpers/ignore';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { showActionError, useNetworkCheckedAction } from '@/ui/alerts/useNetworkCheckedAction';
import { useSignoutAction } from '../signOut/useSignoutAction';
import { DELETE_ACCOUNT } from './deleteAccount.graphql';
import { DeleteAccountCompletedEvent } from './deletionEvents';

const unableToDelete = localize('TITLE')('Unable to Delete Account');
const unableToSignOut = localize('TITLE')('Unable to Sign Out');

/**
 * Resolves to false instead of rejecting, whether the client, the request or the reply failed.
 */
async function deleteAccount(): Promise<boolean> {
  try {
    const client = await clientPromise;
    const { data } = await client.mutate({
      mutation: DELETE_ACCOUNT,
      variables: { input: {} },
      context: { realm: 'appInstall' },
      fetchPolicy: 'no-cache',
    });
    return data?.deleteAccount?.success ?? false;
  } catch {
    return false;
  }
}

/** An account that `isDeleted` can't be deleted again: only its sign-out may be left to do. */
export function useDeleteAccountAndSignoutAction() {
  const [isDeleted, setDeleted] = useState(false);
  const fail = (description: string) => {
    analytics.trackEvent(DeleteAccountCompletedEvent('Failed'));
    showActionError(description);
  };
  const signOut = useSignoutAction({
    onCertain: () => analytics.trackEvent(DeleteAccountCompletedEvent('Succeeded')),
    onError: () => fail(unableToSignOut),
  });

  const [action, isBusy] = useBusyAction(async () => {
    if (!isDeleted) {
      // False may also mean that the account is already gone, so the registration is checked
      // before a failure is reported.
      const success = await deleteAccount();
      // The gateway no longer knows an account that was deleted unheard, and has led to the first run.
      if (isUnregistered()) return;
      if (!success) return fail(unableToDelete);
      // Set before the sign-out starts, so that if it fails the next run doesn't send the deletion
      // again.
      setDeleted(true);
    }
    await signOut();
  }, ignore);

  // The description follows the half that is still to be done.
  const run = useNetworkCheckedAction({
    action,
    errorDescription: isDeleted ? unableToSignOut : unableToDelete,
  });
  return { run, isDeleted, isBusy };
}
