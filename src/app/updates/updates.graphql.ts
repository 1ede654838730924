/*
 * Asks the gateway which update, if any, applies to this install.
 */
import { graphql } from '@/services/graphql/graphql';

export const minimumVersionQuery = graphql(`
  query minimumVersion($input: MinimumVersionInput!) {
    minimumVersion(input: $input) {
      id
      message
      upgradeType
    }
  }
`);
