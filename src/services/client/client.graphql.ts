/*
 * Defines the mutation whose answer brings a new access and refresh token.
 */
import { graphql } from '../graphql/graphql';

export const REFRESH_TOKEN = graphql(`
  mutation refreshToken($input: RefreshTokenInput!) {
    refreshToken(input: $input) {
      tokenResponse {
        accessToken
        refreshToken
      }
    }
  }
`);
