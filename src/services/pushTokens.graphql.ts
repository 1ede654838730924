/*
 * Sends a push token to the gateway; `sendToken` records an upload only when `success` comes back
 * true.
 */
import { graphql } from './graphql/graphql';

export const UPDATE_PUSH_TOKEN_MUTATION = graphql(`
  mutation updatePushToken($input: UpdatePushTokenInput!) {
    updatePushToken(input: $input) {
      success
    }
  }
`);
