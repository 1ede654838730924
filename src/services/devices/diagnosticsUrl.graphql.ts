/*
 * Asks the gateway for a diagnostics address; the input carries the user's token.
 */
import { graphql } from '../graphql/graphql';

export const CREATE_WEB_DIAGNOSTICS_URL = graphql(`
  mutation CreateWebDiagnosticsUrl($input: CreateWebDiagnosticsUrlInput!) {
    createWebDiagnosticsUrl(input: $input) {
      diagnosticsUrl
    }
  }
`);
