/*
 * Turns a claim into the props of a dashboard card. The status alone picks message and icon,
 * through the same isClosed test and the same in-progress text that the detail screen uses, so
 * card and screen agree about a claim.
 */
import Hourglass from 'lucide-react-native/icons/hourglass';
import type { ReactNode } from 'react';
import type { HomeClaim } from '@/config/routes/plan';
import { localize } from '@/localization/localize';
import { ClaimsInfoIcon } from '@/ui/icons/ClaimsInfoIcon';
import { lineIcon } from '@/ui/icons/icon';
import type { ThemeRecord } from '@/ui/theme/themes';
import { inProgressMessage } from './claimStatus/claimViewProps';
import { isClosed } from './claimStatus/homeClaim';

const label = localize('LABEL');
const InProgressIcon = lineIcon(Hourglass);

/** A card among the notifications of the home dashboard. */
export interface ClaimCard {
  surtitle: string;
  title: string;
  description: string;
  contentStyle: 'dark';
  icon: ReactNode;
  onPress: () => void;
}

export function mapClaimToProps(
  claim: HomeClaim,
  theme: ThemeRecord,
  onPress: (claim: HomeClaim) => void,
): ClaimCard {
  const { message, icon } = claimStatusContent(claim.status, theme);
  // An incidentId of '123' gives 'CLAIM #123'; an empty one leaves the bare label, without a
  // dangling '#'.
  return {
    surtitle: claim.incidentId ? `${label('CLAIM')} #${claim.incidentId}` : label('CLAIM'),
    title: message,
    description: label('Tap here for more information.'),
    contentStyle: 'dark',
    icon,
    // The whole claim goes back to the caller, not just its id, as the detail screen reads the
    // claim itself from its params.
    onPress: () => onPress(claim),
  };
}

/**
 * Whatever isn't closed counts as in progress, unknown statuses included.
 */
const claimStatusContent = (status: string, { colors }: ThemeRecord) =>
  isClosed({ status })
    ? { message: label('Your claim is closed.'), icon: <ClaimsInfoIcon fill={colors.primary} /> }
    : { message: inProgressMessage, icon: <InProgressIcon width={32} height={32} fill={colors.darkGray} /> };
