import { parseISO } from 'date-fns/parseISO';
import { useState } from 'react';
import type { Features } from '@/config/features/featureTypes';
import type { ProtectionPolicy, StaticPolicy } from '@/config/routes/plan';
import { useCarrier } from '../carrier';
import { useFeatures } from '../features/features';
import { type ProtectionInfo, useProtectionInfo } from './protectionInfo';

interface HeldPolicy {
  policy: ProtectionPolicy | null;
  /** Date and time as a text in local time. */
  firstCoverageDate: string | null;
  friendlyModelName: string | null;
}

export interface ProtectionDetails extends HeldPolicy {
  /** Enough is known of the plan to show it. */
  shouldShowCard: boolean;
}

const nothing: HeldPolicy = { policy: null, firstCoverageDate: null, friendlyModelName: null };

/** The plan that covers this phone. A static one stays while the screen is open, a standard one follows the gateway. */
export function useProtectionDetails(): ProtectionDetails {
  const { staticPolicyFeature } = useFeatures();
  const info = useProtectionInfo(useCarrier().deductibleCopyId);
  const [held, hold] = useState(nothing);
  const found = nextPolicy(held, staticPolicyFeature, info);
  if (found.policy !== held.policy) hold(found);
  return { ...found, shouldShowCard: isWorthShowing(found) };
}

export const isStaticPolicy = (policy: ProtectionPolicy): policy is StaticPolicy =>
  'coverageDocumentsUrl' in policy && policy.coverageDocumentsUrl != null && policy.coverageFaqsUrl != null;

function nextPolicy(
  held: HeldPolicy,
  staticPolicy: Features['staticPolicyFeature'],
  info: ProtectionInfo | null,
): HeldPolicy {
  if (held.policy)
    return isStaticPolicy(held.policy) || !info?.enrollmentStatus ? held : standardPolicyOf(info);
  if (!staticPolicy) return standardPolicyOf(info);
  const { coverageDocumentsUrl, coverageFaqsUrl } = staticPolicy;
  return { ...nothing, policy: { coverageDocumentsUrl, coverageFaqsUrl } };
}

function standardPolicyOf(info: ProtectionInfo | null): HeldPolicy {
  const status = info?.enrollmentStatus;
  if (status?.__typename !== 'Enrolled' || !status.firstCoverageDate) return nothing;
  if (status.policy?.__typename !== 'StandardPolicy' || !status.policy.deductibles) return nothing;
  return {
    policy: status.policy,
    firstCoverageDate: parseISO(status.firstCoverageDate).toString(),
    friendlyModelName: info?.appInstall?.consumerDevice?.buildType?.friendlyModelName ?? null,
  };
}

function isWorthShowing({ policy, firstCoverageDate }: HeldPolicy): boolean {
  if (!policy) return false;
  return isStaticPolicy(policy) || Boolean(policy.deductibles?.length && firstCoverageDate);
}
