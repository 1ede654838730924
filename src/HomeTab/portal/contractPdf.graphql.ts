/*
 * Asks for a contract's file content; the contract number is optional.
 */
import { graphql } from '@/services/graphql/graphql';

export const GET_CONTRACT_PDF = graphql(`
  query contractPdf($contractNumber: String) {
    contractPdf(contractNumber: $contractNumber) {
      fileContent
    }
  }
`);
