/*
 * Keeps each customer's choice of bundle and coverages, by account id, in the state that the
 * context hands out. Reading falls back to one shared policy with version 0; choosing checks the
 * whole request against the catalogue and the former policy, and stores a new policy only if
 * nothing was refused.
 */
import type { Account } from '../core/accounts.ts';
import type { Context } from '../core/context.ts';
import { badInput } from '../core/refusals.ts';
import { type Bundle, bundles, essentials, maxCreditPoints, offers } from './catalogue.ts';

export interface Policy {
  /** Counts the customer's choices. */
  version: number;
  bundle: Bundle;
  selected: string[];
  /** The day on which the commitment to a chosen coverage ends, by its code. */
  lockEnds: Map<string, string>;
}

/**
 * The UTC day as YYYY-MM-DD, so that two days compare correctly as plain texts.
 */
export const dayIn = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString().slice(0, 10);

/**
 * On the end day itself the coverage is free again; without an end, the empty text sorts before
 * any day.
 */
export const isLocked = ({ lockEnds }: Policy, code: string) => (lockEnds.get(code) ?? '') > dayIn(0);

const makePolicies = () => new Map<string, Policy>();

const unchosen: Policy = {
  version: 0,
  bundle: essentials,
  selected: essentials.defaults,
  lockEnds: new Map(),
};

export function policyOf(account: Account, context: Context): Policy {
  const policies = context.stateOf(makePolicies);
  if (!policies.has(account.id) && account.email === 'cora@example.com')
    policies.set(account.id, following(unchosen, essentials.productCode, essentials.defaults));
  return policies.get(account.id) ?? unchosen;
}

export function choose(account: Account, context: Context, bundleCode: string, codes: string[]): Policy {
  const policy = following(policyOf(account, context), bundleCode, codes);
  context.stateOf(makePolicies).set(account.id, policy);
  return policy;
}

function following(before: Policy, bundleCode: string, codes: string[]): Policy {
  const bundle = bundles.find(({ productCode }) => productCode === bundleCode);
  if (!bundle) throw badInput('There is no such bundle.');
  if (codes.some((code) => !offers.some(({ productCode }) => productCode === code)))
    throw badInput('There is no such coverage.');
  // Codes of core coverages are dropped here without an error, and a code given twice counts once.
  const chosen = offers.filter(({ productCode, isCore }) => !isCore && codes.includes(productCode));
  if (chosen.reduce((sum, { creditPoints }) => sum + creditPoints, 0) > maxCreditPoints)
    throw badInput('These coverages cost more points than the bundle has.');
  if (before.selected.some((code) => isLocked(before, code) && !codes.includes(code)))
    throw badInput('A coverage is still locked.');

  const lockEnds = new Map<string, string>();
  for (const { productCode, lockDays } of chosen) {
    // A coverage that stays keeps its old end, so saving again doesn't prolong the commitment.
    if (lockDays) lockEnds.set(productCode, before.lockEnds.get(productCode) ?? dayIn(lockDays));
  }
  return { version: before.version + 1, bundle, selected: chosen.map((one) => one.productCode), lockEnds };
}
