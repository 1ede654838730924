/*
 * Holds the mutation document for the plan's numbers, which asks for nothing back but the success
 * flag.
 */
import { graphql } from '@/services/graphql/graphql';

export const UPDATE_INVOICE_AND_VISTREL = graphql(`
  mutation updateInvoiceAndVistrelNumbers($input: UpdateInvoiceAndVistrelNumbersInput!) {
    updateInvoiceAndVistrelNumbers(input: $input) {
      success
    }
  }
`);
