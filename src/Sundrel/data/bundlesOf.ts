/*
 * Turns the gateway's answer into the bundles that the app works with: gaps get defaults, texts
 * become lists and dates, and each coverage is marked if it is in the cart. A filter then works on
 * two levels: its coverage part thins out the coverages within a bundle, and the rest decides
 * which bundles are returned. Nothing is kept between calls, so a changed cart or answer needs a
 * new call.
 */
import { withDefaults } from '@/services/helpers/withDefaults';
import type { Coverage, CoverageBundle, Entitlement, WireBundle, WireCoverage } from './coverage';

/**
 * The satisfies clause checks the functions but keeps the literal keys, which the filter type uses
 * as the permitted comparisons.
 */
const comparisons = {
  lessThan: (points, value) => points < value,
  lessThanOrEqualTo: (points, value) => points <= value,
  equalTo: (points, value) => points === value,
  greaterThanOrEqualTo: (points, value) => points >= value,
  greaterThan: (points, value) => points > value,
} satisfies Record<string, (points: number, value: number) => boolean>;

/**
 * These lists drive both the filter types and the tests at run time, so a name added here can be
 * filtered by at once.
 */
const coverageFields = ['productCode', 'type', 'category', 'isCore', 'isInCart', 'isSelected'] as const;
const bundleFields = ['isActive', 'productCode', 'isCustom'] as const;

interface CoverageFilter extends Partial<Pick<Coverage, (typeof coverageFields)[number]>> {
  creditPoints?: { comparison: keyof typeof comparisons; value: number };
}

export interface BundleFilter extends Partial<Pick<CoverageBundle, (typeof bundleFields)[number]>> {
  category?: string;
  /** Chooses among a bundle's coverages, never among the bundles. */
  coverage?: CoverageFilter;
}

export const isPresent = <Value>(value: Value | null | undefined): value is Value =>
  value !== null && value !== undefined;

/** A filter that names nothing lets nothing pass. */
const allHold = (verdicts: boolean[]) => verdicts.length > 0 && verdicts.every(Boolean);

/**
 * A field that is null or undefined in the filter asks for nothing, but false does: isCore: false
 * picks the optional coverages.
 */
function coveragePasses(coverage: Coverage, { creditPoints: points, ...filter }: CoverageFilter): boolean {
  return allHold([
    ...coverageFields
      .filter((name) => isPresent(filter[name]))
      .map((name) => filter[name] === coverage[name]),
    ...(points ? [comparisons[points.comparison](coverage.creditPoints, points.value)] : []),
  ]);
}

/**
 * A filter with only a coverage part says nothing about bundles, so no bundle passes. Callers have
 * to name a bundle field too.
 */
function bundlePasses(bundle: CoverageBundle, filter: BundleFilter): boolean {
  return allHold([
    ...bundleFields.filter((name) => isPresent(filter[name])).map((name) => filter[name] === bundle[name]),
    ...(isPresent(filter.category) ? [bundle.categories.includes(filter.category)] : []),
  ]);
}

/** `new Date(text)` would be midnight in Greenwich, which in America is the day before. */
function localDay(text: string | null): Date | undefined {
  if (!text) return undefined;
  const [year, month, day] = text.split('-');
  // Months count from 0, so '2024-03-09' becomes new Date(2024, 2, 9).
  return new Date(Number(year), Number(month) - 1, Number(day));
}

const unknownCoverage = {
  productName: '',
  category: '',
  imageUrl: '',
  isCore: false,
  isSelected: false,
  isDefault: false,
};
const unknownBundle = {
  productCode: '',
  productName: '',
  description: '',
  categoryImageUrl: '',
  maxCreditPoints: 0,
  isCustom: false,
};

/** Without its code or its price a coverage can't be chosen. */
function coverageOf(sent: WireCoverage, cart: readonly Coverage[]): Coverage | [] {
  const { productCode, creditPoints, details } = sent;
  // The empty array disappears in flatMap, which drops the coverage. A price of 0 is kept.
  if (!productCode || creditPoints === null) return [];
  return {
    ...withDefaults(sent, unknownCoverage),
    productCode,
    creditPoints,
    details: { footer: null, ...details, header: details?.header ?? '', benefits: details?.benefits ?? [] },
    lockEndDate: localDay(sent.lockEndDate),
    isInCart: cart.some((chosen) => chosen.productCode === productCode),
  };
}

/** The alternatives in the gateway's order, then the customer's policy. */
export function bundlesOf(
  { bundles, policy }: Entitlement,
  cart: readonly Coverage[],
  filter?: BundleFilter,
): CoverageBundle[] {
  const read = (bundle: WireBundle, isActive: boolean): CoverageBundle => ({
    ...withDefaults(bundle, unknownBundle),
    isActive,
    categories: bundle.categories?.split(';') ?? [],
    coverages: (bundle.coverages ?? [])
      .flatMap((coverage) => coverageOf(coverage, cart))
      .filter((coverage) => !filter?.coverage || coveragePasses(coverage, filter.coverage)),
  });
  // An alternative needs a product code to be offered; the policy is read without this test.
  const alternatives = (bundles ?? []).filter(({ productCode }) => productCode);
  return [
    ...alternatives.map((bundle) => read(bundle, false)),
    ...(policy ? [read(policy, true)] : []),
  ].filter((bundle) => !filter || bundlePasses(bundle, filter));
}
