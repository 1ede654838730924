/*
 * Reads the benefits of the user's policy, either fresh from the gateway or from the client's
 * cache, and reduces them to what a card can show. Both readers share one query and one parser.
 * The parser throws on an enrolled answer without a list of benefits: the fresh reader turns that
 * into hasFailed, while the cached one rejects.
 */
import type { enrolledBenefitFragment } from '@/config/gatewayTypes';
import { clientPromise } from '@/services/client/client';
import { EnrolledBenefitsQuery } from './benefits/enrolledBenefits.graphql';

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
  /** The gateway couldn't be asked: there may be benefits all the same. */
  hasFailed?: true;
}

/**
 * Handed out as it is, so callers must not change its list.
 */
const nothing: EnrolledBenefits = { isEnrolled: false, benefits: [] };

type Answer = { policy: { benefits: enrolledBenefitFragment[] | null } | null };

function parseEnrolledBenefits({ policy }: Answer): EnrolledBenefit[] {
  if (!policy?.benefits) throw new Error('The gateway named no benefits of the policy');
  // An entry with a null or empty title is dropped. One with the title 'Support' and no id gets
  // 'Support' as its id.
  return policy.benefits.flatMap(({ title, ...benefit }) =>
    title ? { ...benefit, title, id: benefit.id ?? title } : [],
  );
}

/** Those of the last answer; undefined when there is none. */
export async function getKnownBenefits(): Promise<EnrolledBenefit[] | undefined> {
  const data = (await clientPromise).readQuery({ query: EnrolledBenefitsQuery });
  const status = data?.enrollmentStatus;
  return status?.__typename === 'Enrolled' ? parseEnrolledBenefits(status) : undefined;
}

/** What the user's plan offers besides repairs. It never rejects. */
export async function getEnrolledBenefits(): Promise<EnrolledBenefits> {
  try {
    const client = await clientPromise;
    // The policy network-only skips the cached answer but still stores the new one, which
    // getKnownBenefits reads later.
    const { data } = await client.query({
      query: EnrolledBenefitsQuery,
      context: { realm: 'appInstall' },
      fetchPolicy: 'network-only',
    });
    const status = data?.enrollmentStatus;
    if (status?.__typename !== 'Enrolled') return nothing;
    return { isEnrolled: true, benefits: parseEnrolledBenefits(status) };
  } catch {
    return { ...nothing, hasFailed: true };
  }
}
