/*
 * Answers the query and the mutation for a customer's coverages. Both check who asks, then the
 * branding and the contract, before they touch a policy; the policies module checks and stores the
 * choice itself. The query describes the customer's bundle with their own selection and locks, and
 * the other bundles as they are offered.
 */
import { requireAccount, requireInstallOrUser } from '../core/access.ts';
import type { Context, Resolvers } from '../core/context.ts';
import { refusal } from '../core/refusals.ts';
import { lineCaseOf } from '../core/testValues.ts';
import { type Bundle, bundles, maxCreditPoints, type Offer, offers } from './catalogue.ts';
import { pictureAddress } from './pictures.ts';
import { choose, dayIn, isLocked, type Policy, policyOf } from './policies.ts';

/** The programme's one contract; under it every customer has a policy of their own. */
const contract = { contractNumber: '100200300', zipCode: '20500' };

function requireContract({ contractNumber, zipCode }: typeof contract): void {
  if (contractNumber !== contract.contractNumber || zipCode !== contract.zipCode)
    throw refusal('not_found', 'There is no such contract.');
}

/**
 * Gives the lock fields of a coverage, or none if it has no commitment or the customer's has run
 * out. Without a stored end, the lock is the one that choosing today would bring: for Laptop Care
 * 90 days, ending on the day 90 days from now.
 */
function lockOf({ productCode, lockDays }: Offer, policy?: Policy) {
  const end = policy?.lockEnds.get(productCode);
  if (!lockDays || (policy && end && !isLocked(policy, productCode))) return {};
  return { daysCoverageWillBeLocked: lockDays, lockEndDate: end ?? dayIn(lockDays) };
}

/** With a policy, as the customer has chosen; without one, as it is offered. */
const describe = (bundle: Bundle, context: Context, policy?: Policy) => ({
  ...bundle,
  maxCreditPoints,
  productType: 'Bundle',
  categoryImageUrl: pictureAddress(bundle.picture, context),
  coverages: offers
    .map((offer) => ({
      ...offer,
      ...lockOf(offer, policy),
      isCore: Boolean(offer.isCore),
      isSelected: offer.isCore || (policy?.selected ?? bundle.defaults).includes(offer.productCode),
      isDefault: offer.isCore || bundle.defaults.includes(offer.productCode),
      allowChanges: !offer.isCore && !(policy && isLocked(policy, offer.productCode)),
      imageUrl: pictureAddress(offer.picture, context),
      details: {
        header: offer.header,
        benefits: offer.benefits.map((valueStatement) => ({ valueStatement })),
      },
    }))
    // A bundle is summed up by its first coverages.
    .sort((one, other) => Number(other.isDefault) - Number(one.isDefault)),
});

export const coverages: Resolvers = {
  Query: {
    getSundrelCoverages(_, asked, context) {
      const { account, brandingKey, lineNumber } = requireInstallOrUser(context);
      // Another branding gets null here, while the mutation below refuses it with an error.
      if (!account || brandingKey !== 'sundrel') return null;
      requireContract(asked);
      const lineCase = lineCaseOf(lineNumber);
      if (lineCase === 'coveragesFail') throw refusal('unknown', 'The coverages could not be read.');
      const policy = policyOf(account, context);
      // Version 0 is the policy of a customer who hasn't chosen yet. The version also ends the
      // policy id, so each saved choice gives a new id.
      return {
        isInitialState: policy.version === 0,
        policy: {
          ...describe(policy.bundle, context, policy),
          contractId: contract.contractNumber,
          policyId: `${account.id}-${policy.version}`,
          customer: { lineNumber: account.lineNumber, zipCode: contract.zipCode },
        },
        bundles: bundles
          .filter((bundle) => bundle !== policy.bundle && !(bundle.isCustom && lineCase === 'noCustomBundle'))
          .map((bundle) => describe(bundle, context)),
      };
    },
  },
  Mutation: {
    updateSundrelCoverages(_, { input }, context) {
      const account = requireAccount(context);
      const { brandingKey, lineNumber } = requireInstallOrUser(context);
      if (brandingKey !== 'sundrel') throw refusal('not_found', 'There is no such contract.');
      requireContract(input);
      if (lineCaseOf(lineNumber) === 'coveragesRefused')
        throw refusal('unknown', 'The coverages could not be saved.');
      const choices: { productCode: string; isSelected: boolean }[] = input.selectedOptionalCoverages;
      // Coverages sent as not selected count like those left out: the codes are the whole new
      // selection, not a change to the old one.
      const codes = choices.filter(({ isSelected }) => isSelected).map(({ productCode }) => productCode);
      const { version } = choose(account, context, input.chosenProductCode, codes);
      return { newPolicyId: `${account.id}-${version}`, result: 'Success' };
    },
  },
};
