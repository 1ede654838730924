import type { Coverage, CoverageBundle, Entitlement, WireBundle } from './coverage';

const comparisons = {
  lessThan: (points, value) => points < value,
  lessThanOrEqualTo: (points, value) => points <= value,
  equalTo: (points, value) => points === value,
  greaterThanOrEqualTo: (points, value) => points >= value,
  greaterThan: (points, value) => points > value,
} satisfies Record<string, (points: number, value: number) => boolean>;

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

function coveragePasses(coverage: Coverage, { creditPoints: points, ...filter }: CoverageFilter): boolean {
  return allHold([
    ...coverageFields
      .filter((name) => isPresent(filter[name]))
      .map((name) => filter[name] === coverage[name]),
    ...(points ? [comparisons[points.comparison](coverage.creditPoints, points.value)] : []),
  ]);
}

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
  return new Date(Number(year), Number(month) - 1, Number(day));
}

/** The alternatives in the gateway's order, then the customer's policy. */
export function bundlesOf(
  { bundles, policy }: Entitlement,
  cart: readonly Coverage[],
  filter?: BundleFilter,
): CoverageBundle[] {
  const read = (bundle: WireBundle, isActive: boolean): CoverageBundle => ({
    ...bundle,
    isActive,
    categories: bundle.categories.split(';'),
    coverages: bundle.coverages
      .map((coverage) => ({
        ...coverage,
        lockEndDate: localDay(coverage.lockEndDate),
        isInCart: cart.some(({ productCode }) => productCode === coverage.productCode),
      }))
      .filter((coverage) => !filter?.coverage || coveragePasses(coverage, filter.coverage)),
  });
  const { contractId: _contract, policyId: _policy, ...active } = policy;
  return [...bundles.map((bundle) => read(bundle, false)), read(active, true)].filter(
    (bundle) => !filter || bundlePasses(bundle, filter),
  );
}
