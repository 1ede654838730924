/*
 * Checks by their results how bundlesOf filters and reads dates, and what the reducer lets into
 * the cart. Both parts share three coverages that cost 5, 90 and 10 points. The fixtures hold only
 * the fields that matter here and are cast to the full types.
 */
import { sundrelActions as actions, sundrelReducer } from '../sundrelSlice';
import { type BundleFilter, bundlesOf } from './bundlesOf';
import type { Coverage, CoverageBundle, Entitlement } from './coverage';

const coverage = (productCode: string, creditPoints: number, more = {}) =>
  ({ productCode, creditPoints, isCore: false, isSelected: false, ...more }) as Coverage;

const coverages = [
  coverage('core', 5, { isCore: true, isSelected: true }),
  coverage('saved', 90, { isSelected: true, lockEndDate: '2024-03-09' }),
  coverage('cheap', 10),
];

const entitlement = {
  policy: { productCode: 'mine', categories: 'Home;Work', isCustom: false, coverages },
  bundles: [{ productCode: 'custom', categories: 'Own', isCustom: true, coverages }],
} as unknown as Entitlement;

// The expected text gives each bundle with its coverages after the colon. 'custom:' is a bundle
// whose coverages were all filtered out, while an empty text means that no bundle passed.
test.each<[BundleFilter | undefined, string]>([
  [undefined, 'custom:core,saved,cheap mine:core,saved,cheap'],
  [{ category: 'Work', coverage: { isCore: false } }, 'mine:saved,cheap'],
  [{ category: undefined, coverage: { isCore: false } }, ''],
  [{ isActive: false, coverage: {} }, 'custom:'],
  [{ isCustom: true, coverage: { isInCart: true } }, 'custom:cheap'],
  [
    { isActive: true, coverage: { creditPoints: { comparison: 'lessThanOrEqualTo', value: 10 } } },
    'mine:core,cheap',
  ],
])('the filter %j gives "%s"', (filter, expected) => {
  const found = bundlesOf(entitlement, [coverage('cheap', 10)], filter);
  const told = found.map(
    (one) => `${one.productCode}:${one.coverages.map(({ productCode }) => productCode)}`,
  );
  expect(told.join(' ')).toBe(expected);
});

test('a lock ends at local midnight', () => {
  // The alternatives come before the policy, so this is the custom bundle, and its second coverage
  // is 'saved'.
  expect(bundlesOf(entitlement, [])[0]?.coverages[1]?.lockEndDate).toEqual(new Date(2024, 2, 9));
});

test.each([
  ['what fills the budget exactly', coverage('new', 10), ['saved', 'new']],
  ['nothing beyond it', coverage('new', 11), ['saved']],
  ['nothing twice', coverage('saved', 0), ['saved']],
])('the cart takes %s', (_, added, expected) => {
  // Preloading puts 'saved' into the cart for 90 of the 100 points, so 10 more fit and 11 don't.
  // The core coverage's 5 points aren't counted, or 10 would be too many.
  const bundle = { maxCreditPoints: 100, coverages } as CoverageBundle;
  const cart = [
    actions.setIsSaving(true),
    actions.initializeCart({ bundle, shouldPreload: true }),
    actions.addToCart(added),
  ].reduce(sundrelReducer, sundrelReducer(undefined, actions.clearCart()));
  expect(cart.selectedCoverages.map(({ productCode }) => productCode)).toEqual(expected);
  expect(cart.isSaving).toBe(true);
});
