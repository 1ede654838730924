/*
 * Keeps the version numbers of the legal documents by tenant and hands them out in the form of
 * `LegalVersions`, together with the key they were found under.
 */
import type { LegalVersions } from './tenantTypes';

/** The current version of each tenant's documents. A raised number makes the app ask for consent again. */
const legalVersions = {
  quenby_mobile: { terms: 1, privacy: 2 },
  smart_support: { terms: 1, privacy: 3 },
  hobrin: { terms: 1, privacy: 2 },
  quenby_home: { terms: 1, privacy: 3 },
  korvel_grenvik: { terms: 1, privacy: 1 },
  velquin: { terms: 1, privacy: 3 },
  yelto_next: { terms: 1, privacy: 1 },
  QJVZ_protect: { terms: 1, privacy: 2 },
  tarsko: { terms: 1, privacy: 2 },
  tolvend_skelvo_plus: { terms: 1, privacy: 2 },
  plenvo_duzo_dadtect: { terms: 1, privacy: 1 },
  cel_vani: { terms: 1, privacy: 1 },
  brelvin_trade_in: { terms: 1, privacy: 2, analytics: 1 },
  ulmora_mobile_care: { terms: 1, privacy: 1 },
  tarsko_fendric: { terms: 1, privacy: 1 },
  tolvend_vistrel: { terms: 1, privacy: 1 },
  ulmora_total_device_protect: { terms: 1, privacy: 1 },
} satisfies Record<string, { terms: number; privacy: number; analytics?: number }>;

/**
 * These are the exact keys above, because `satisfies` checks the table without widening it to any
 * string. A new tenant's entry extends this type by itself.
 */
export type LegalKey = keyof typeof legalVersions;

export function legalInfo(legalKey: LegalKey): LegalVersions & { legalKey: LegalKey } {
  // The wider type makes `analytics` readable for every tenant. Only `brelvin_trade_in` has one;
  // for the others its version is undefined.
  const versions: { terms: number; privacy: number; analytics?: number } = legalVersions[legalKey];
  return {
    legalKey,
    terms: { version: versions.terms },
    privacy: { version: versions.privacy },
    analytics: { version: versions.analytics },
  };
}
