/*
 * Asks the gateway for the assertion that signOnToPortal posts.
 */
import { graphql } from '../graphql/graphql';

export const CREATE_SAML_ASSERTION = graphql(`
  mutation createSamlAssertion($input: CreateSamlAssertionInput!) {
    createSamlAssertion(input: $input) {
      samlAssertion
    }
  }
`);
