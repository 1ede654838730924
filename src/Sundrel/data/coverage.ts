import type { SundrelCoverageFragmentFragment, SundrelFragmentFragment } from '@/config/gatewayTypes';

export type Entitlement = SundrelFragmentFragment;
export type WireBundle = NonNullable<Entitlement['bundles']>[number];
export type WireCoverage = SundrelCoverageFragmentFragment;

export interface Coverage extends Omit<WireCoverage, 'lockEndDate' | 'details'> {
  productCode: string;
  productName: string;
  creditPoints: number;
  category: string;
  imageUrl: string;
  isCore: boolean;
  isSelected: boolean;
  isDefault: boolean;
  details: { header: string; footer: string | null; benefits: { valueStatement: string | null }[] };
  /** At local midnight. */
  lockEndDate?: Date;
  isInCart: boolean;
}

export interface CoverageBundle extends Omit<WireBundle, 'categories' | 'coverages'> {
  productCode: string;
  productName: string;
  description: string;
  categoryImageUrl: string;
  maxCreditPoints: number;
  isCustom: boolean;
  categories: string[];
  coverages: Coverage[];
  /** It is the customer's policy. */
  isActive: boolean;
}

export interface CoveragePolicySummary {
  contractId: string | null;
  policyId: string | null;
  /** The customer has not chosen yet. */
  isInitialState: boolean;
}

/** Tells of a coverage that has entered or left the cart. */
export type OnCartChange = (coverage: Coverage, kind: 'add' | 'remove') => void;
