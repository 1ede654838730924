/*
 * Sends the invitation for a phone on behalf of two screens, which get back a function that starts
 * it and a flag that it is running. Success and failure are both reported only while the calling
 * screen is in focus.
 */
import { getOrRefreshAccessToken } from '@/services/account/getOrRefreshAccessToken';
import { sendInvitation } from '@/services/devices/createDiagnosticsUrl';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { showGeneralAlert } from '@/ui/alerts/showGeneralAlert';
import { usePlan } from '../link/usePlan';

/** Ten digits and a country code, at the least. */
export const isLongEnough = (mobile: string): boolean => mobile.length > 10;

export function useInvitation(navigation: AppNavigation, mobile: string, onSent: () => void) {
  const waitForPlan = usePlan();
  // Arguments are evaluated from left to right, so the token is requested only after the wait for
  // the plan, which can take seconds.
  async function send() {
    await sendInvitation(await waitForPlan(), await getOrRefreshAccessToken(), mobile);
    // A user who has moved on during the sending isn't pulled to another screen.
    if (navigation.isFocused()) onSent();
  }
  return useBusyAction(send, () => navigation.isFocused() && showGeneralAlert());
}
