import type { SundrelCoverageFragmentFragment, SundrelFragmentFragment } from '@/config/gatewayTypes';

export type Entitlement = SundrelFragmentFragment;
export type WireBundle = Entitlement['bundles'][number];
type WireCoverage = SundrelCoverageFragmentFragment;

export interface Coverage extends Omit<WireCoverage, 'lockEndDate'> {
  /** At local midnight. */
  lockEndDate?: Date;
  isInCart: boolean;
}

export interface CoverageBundle extends Omit<WireBundle, 'categories' | 'coverages'> {
  categories: string[];
  coverages: Coverage[];
  /** It is the customer's policy. */
  isActive: boolean;
}

export interface CoveragePolicySummary extends Pick<Entitlement['policy'], 'contractId' | 'policyId'> {
  /** The customer has not chosen yet. */
  isInitialState: boolean;
}

/** Tells of a coverage that has entered or left the cart. */
export type OnCartChange = (coverage: Coverage, kind: 'add' | 'remove') => void;
