/*
 * Joins the plan, an access token and a small local status into one object for a screen that
 * offers to send the message. The status goes from unsent to sending, then to sent, or back to
 * unsent on failure so that the user can try again.
 */
import { useState } from 'react';
import { useAppSelector } from '@/services/appStore';
import { sendInvitation } from '@/services/devices/createDiagnosticsUrl';
import { useAnswer } from '@/services/helpers/useAnswer';
import { getAccessToken } from '@/services/okta';
import { selectAreInventoriesSettled, selectUserData } from '../selectors';
import { useContractInfo } from '../useContractInfo';

/** Sends a phone the text message that leads to its tests, once a visit. */
export function useInvite(phoneNumber: string | null) {
  const plan = useAppSelector(selectUserData);
  const areInventoriesSettled = useAppSelector(selectAreInventoriesSettled);
  const [stored] = useAnswer(getAccessToken, undefined);
  // The contract's token wins; the stored one fills in while the former is null or undefined.
  const oktaAccessToken = useContractInfo().accessToken ?? stored?.access_token;
  const [status, setStatus] = useState<'unsent' | 'sending' | 'sent'>('unsent');

  async function onPressResend() {
    if (!oktaAccessToken) return;
    setStatus('sending');
    // Both outcomes are handled here, so a failed request doesn't reject the press handler.
    await sendInvitation(plan, oktaAccessToken, phoneNumber).then(
      () => setStatus('sent'),
      () => setStatus('unsent'),
    );
  }

  return {
    isReady: oktaAccessToken !== undefined && areInventoriesSettled,
    isSending: status === 'sending',
    isSent: status === 'sent',
    onPressResend,
  };
}
