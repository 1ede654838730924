/*
 * Leads from the button through the typed confirmation to the deletion, tracking each step.
 * `request` is 0 while nothing is asked.
 */
import { useState } from 'react';
import { analytics } from '@/services/analytics/analytics';
import { confirmationWord, type DeletionPromptProps } from './DeletionPrompt';
import {
  DeleteAccountCompletedEvent,
  DeleteAccountContinuedEvent,
  DeleteAccountStartedEvent,
} from './deletionEvents';
import { useDeleteAccountAndSignoutAction } from './useDeleteAccountAndSignoutAction';

export function useAccountDeletion() {
  const [request, setRequest] = useState(0);
  const { run, isDeleted, isBusy: showSpinner } = useDeleteAccountAndSignoutAction();

  function onPressDeleteAccount(): void {
    // Ignores taps during a running deletion or an open prompt, so the start is tracked once.
    if (showSpinner || request > 0) return;
    analytics.trackEvent(DeleteAccountStartedEvent());
    setRequest(1);
  }

  const prompt: DeletionPromptProps = {
    request,
    onCancel() {
      analytics.trackEvent(DeleteAccountCompletedEvent('Cancelled'));
      setRequest(0);
    },
    onDelete(typed) {
      // A wrong word asks again: with `request` at 1, "delete" makes it 2.
      if (typed !== confirmationWord) return setRequest(request + 1);
      setRequest(0);
      analytics.trackEvent(DeleteAccountContinuedEvent());
      run();
    },
  };

  return { onPressDeleteAccount, onPressSignOut: isDeleted ? run : undefined, showSpinner, prompt };
}
