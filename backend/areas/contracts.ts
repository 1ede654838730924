/*
 * Looks up the customer by the install's account e-mail and phone number, and lists the home
 * policy's number if that customer has a contract number, otherwise nothing.
 */
import { requireInstall } from '../core/access.ts';
import type { Resolvers } from '../core/context.ts';
import { homePolicy } from '../inventory/policies.ts';

export const contracts: Resolvers = {
  Mutation: {
    refreshAndFetchCasContracts(_, __, context) {
      const { account, lineNumber } = requireInstall(context);
      const customer = context.customers.find({ email: account?.email, lineNumber });
      return { contracts: customer?.contractNumber ? [homePolicy.policyNumber] : [] };
    },
  },
};
