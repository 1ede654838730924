import { useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import type { ParsedPhoneNumber } from '@/config/features/parsers/phoneNumber';
import { useSignedInUser } from '@/services/account/useAppInstall';
import { useIsRegistered } from '@/services/appStore';
import { useLazyFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import { enrollmentStatusQuery } from './enrollmentStatus.graphql';

export interface LiveHelpState {
  type: 'Loaded';
  carrierInfo: { name: string; phoneNumber: ParsedPhoneNumber } | null;
  policySupportInfo: { phoneNumber: ParsedPhoneNumber; isEnrolled: boolean } | null;
}

/** The phone lines beside live help: the carrier's customer care, and coverage and claims. */
export function useLiveHelpState(): LiveHelpState {
  const isRegistered = useIsRegistered();
  const [loadFeatures, features] = useLazyFeatures();
  useEffect(() => {
    if (isRegistered) loadFeatures();
  }, [isRegistered, loadFeatures]);

  const carrier = isRegistered ? features.carrierSupportFeature : null;
  const policy = isRegistered ? features.policySupportFeature : null;
  const isEnrolled = useIsEnrolled(policy !== null);
  return useMemo(
    () => ({
      type: 'Loaded',
      carrierInfo: carrier && { name: carrier.carrierName, phoneNumber: carrier.phoneNumber },
      policySupportInfo: policy && { phoneNumber: policy.phoneNumber, isEnrolled },
    }),
    [carrier, policy, isEnrolled],
  );
}

/** Every screen with a support button would ask, so none does unless the answer decides something. */
function useIsEnrolled(isNeeded: boolean): boolean {
  const { data, refetch } = useQuery(enrollmentStatusQuery, {
    context: { realm: 'appInstall' },
    fetchPolicy: 'cache-and-network',
    nextFetchPolicy: 'cache-first',
    skip: !isNeeded,
  });

  // A plan may be found only by the address that the user has just verified.
  const isVerified = useSignedInUser()?.verified ?? false;
  const askedAsVerified = useRef(isVerified);
  const askAgain = useEffectEvent(() => isNeeded && refetch().catch(ignore));
  useEffect(() => {
    if (askedAsVerified.current !== isVerified) askAgain();
    askedAsVerified.current = isVerified;
  }, [isVerified]);

  return data?.enrollmentStatus?.__typename === 'Enrolled';
}
