/*
 * Fetches an invitation message from the server and hands it to the system's share sheet. The
 * sharing feature decides whether the row is there and can be pressed, and a press runs the
 * invitation with an overlay for as long as it is busy. A failed query ends in the network alert,
 * a failed sheet in nothing.
 */
import { share } from '@/platform/share';
import { analytics } from '@/services/analytics/analytics';
import { clientPromise } from '@/services/client/client';
import { useFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { showNetworkErrorAlert } from '@/ui/alerts/showNetworkErrorAlert';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { HouseholdShareEvent } from '../list/settingsEvents';
import { GET_ACCOUNT_INVITATION_MESSAGE } from './invitation.graphql';
import { ShareListItem } from './ShareListItem';

const showShareSheet = (message: string) => share.share({ message }).catch(ignore);

/**
 * The tap is tracked before the query, so it counts even when that fails. The no-cache policy asks
 * the server at each press and keeps the message out of Apollo's cache.
 */
async function invite(): Promise<void> {
  analytics.trackEvent(HouseholdShareEvent());
  const client = await clientPromise;
  const { data } = await client.query({
    query: GET_ACCOUNT_INVITATION_MESSAGE,
    context: { realm: 'user' },
    fetchPolicy: 'no-cache',
  });
  const message = data?.accountInvitationLink?.linkMessage;
  // Not awaited, so the invitation counts as done once the sheet has been asked for.
  if (message) void showShareSheet(message);
}

/** The primary user invites the members of the household. */
export function Share() {
  const sharing = useFeatures().accountSharingFeature;
  const [start, isBusy] = useBusyAction(invite, () => showNetworkErrorAlert());
  if (!sharing) return null;
  const { canInviteOthers, remainingShares } = sharing;
  return (
    <>
      <ShareListItem
        sharingEnabled={canInviteOthers}
        remainingShares={remainingShares}
        onPress={canInviteOthers && remainingShares > 0 ? start : undefined}
      />
      <LoadingOverlay visible={isBusy} />
    </>
  );
}
