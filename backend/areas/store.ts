/*
 * Ties an install to an invoice once the plan number fits the region. The hardware tests then take
 * their test case from that invoice in place of the phone number.
 */
import { requireInstall } from '../core/access.ts';
import type { Resolvers } from '../core/context.ts';
import { refusal } from '../core/refusals.ts';
import { store as values } from '../core/testValues.ts';

/** The invoice that each install was tied to. */
export const makeInvoices = () => new Map<string, string>();

export const store: Resolvers = {
  Mutation: {
    updateInvoiceAndVistrelNumbers(_, { input: { invoiceNumber, vistrelNumber, region } }, context) {
      const install = requireInstall(context);
      // 'AU-123456' splits into 'AU' and '123456' and passes for region 'AU', but not for 'NZ'.
      // Without a dash the number is '' and fails the test for six digits.
      const [planRegion, planNumber = ''] = vistrelNumber.split('-');
      const isPlan =
        ['AU', 'NZ'].includes(region) && planRegion === region && /^\d{6,}$/.test(planNumber.trim());
      if (!isPlan || planNumber === values.unknownNumber) {
        throw refusal('policy_not_found', 'There is no plan with this number and invoice.');
      }
      if (invoiceNumber === values.refusedInvoice) return { success: false };
      context.stateOf(makeInvoices).set(install.id, invoiceNumber);
      return { success: true };
    },
  },
};
