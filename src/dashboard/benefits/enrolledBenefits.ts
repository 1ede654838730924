/*
 * Asks the gateway for the benefits of the user's plan. A failed client, a failed query and an
 * account that isn't enrolled all end in the same empty answer, so callers need no error handling.
 */
import { clientPromise } from '@/services/client/client';
import { EnrolledBenefitsQuery } from './enrolledBenefits.graphql';

export interface EnrolledBenefit {
  id: string;
  title: string;
  description: string | null;
  iconUrl: string | null;
  iconSize: string | null;
  targetUrl: string | null;
  appIdentifier: string | null;
  ordinal: number | null;
}

export interface EnrolledBenefits {
  isEnrolled: boolean;
  benefits: EnrolledBenefit[];
}

/**
 * One shared object for all these cases: don't change its list.
 */
const nothing: EnrolledBenefits = { isEnrolled: false, benefits: [] };

/** What the user's plan offers besides repairs. Nobody needs to know when the gateway can't be asked. */
export async function getEnrolledBenefits(): Promise<EnrolledBenefits> {
  try {
    const client = await clientPromise;
    const { data } = await client.query({
      query: EnrolledBenefitsQuery,
      context: { realm: 'appInstall' },
      fetchPolicy: 'network-only',
    });
    const status = data?.enrollmentStatus;
    if (status?.__typename !== 'Enrolled') return nothing;
    // Enrolled without a policy still counts as enrolled, with an empty list.
    return { isEnrolled: true, benefits: status.policy?.benefits ?? [] };
  } catch {
    return nothing;
  }
}
