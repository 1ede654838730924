/*
 * Keeps the claims of each owner, the newest first, and gives them to the `User` type. An owner's
 * list is made when it is first needed, from the seed if the owner is an e-mail address, and is
 * then kept. So filed claims stay, and the seed's dates are worked out once.
 */
import { randomInt } from 'node:crypto';
import type { Records, Resolvers } from '../core/context.ts';
import type { Claim as SeedClaim } from '../seed.ts';

export interface Claim extends Omit<SeedClaim, 'updatedDaysAgo' | 'appointmentInDays'> {
  lastUpdate: string;
  appointmentDate?: string;
}

const day = 24 * 60 * 60 * 1000;

/**
 * Turns the seed's counts of days into times around the moment of the call: 2 days ago is now
 * minus 172800000 ms. An `appointmentInDays` of 0 leaves the date out, as a missing one does.
 */
function fromSeed({ updatedDaysAgo, appointmentInDays, ...claim }: SeedClaim): Claim {
  const now = Date.now();
  return {
    ...claim,
    lastUpdate: new Date(now - updatedDaysAgo * day).toISOString(),
    ...(appointmentInDays && {
      appointmentDate: new Date(now + appointmentInDays * day).toISOString().slice(0, 10),
    }),
  };
}

export interface Claims {
  /** The claims of an account's e-mail address or of an install's id, the newest first. */
  of: (owner: string) => Claim[];
  file: (owner: string, details: string) => Claim;
}

export function makeClaims({ customers }: Records): Claims {
  const all = new Map<string, Claim[]>();

  function of(owner: string): Claim[] {
    const seeded = owner.includes('@') ? (customers.find({ email: owner })?.claims ?? []) : [];
    const claims = all.get(owner) ?? seeded.map(fromSeed);
    // The stored array itself is returned, and `file` relies on this: its `unshift` changes the
    // kept list.
    all.set(owner, claims);
    return claims;
  }

  return {
    of,
    file(owner, details) {
      const claim: Claim = {
        incidentId: String(randomInt(5_600_000, 9_999_999)),
        status: 'submitted',
        statusMessage: 'We have received your claim.',
        lastUpdate: new Date().toISOString(),
        additionalDetails: details,
      };
      of(owner).unshift(claim);
      return claim;
    },
  };
}

export const claims: Resolvers = {
  User: {
    claims: ({ email }: { email: string }, _, { stateOf }) => stateOf(makeClaims).of(email),
    // ISO times in UTC sort as text in the order of time, so the last is the latest. `map` makes a
    // new array, so sorting it doesn't disturb the kept list.
    claimsLastUpdatedAt: ({ email }: { email: string }, _, { stateOf }) =>
      stateOf(makeClaims)
        .of(email)
        .map((claim) => claim.lastUpdate)
        .sort()
        .at(-1) ?? null,
  },
};
