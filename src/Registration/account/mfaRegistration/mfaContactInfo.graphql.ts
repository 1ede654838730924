/*
 * Defines the query with which `retrieveMfaContactMethod` fetches the masked contacts.
 */
import { graphql } from '@/services/graphql/graphql';

export const mfaContactInfo = graphql(`
  query mfaContactInfo($input: MfaContactInfoInput!) {
    mfaContactInfo(input: $input) {
      lineNumber
      email
    }
  }
`);
