/*
 * Asks only for ids, which are all that is compared.
 */
import { graphql } from '../graphql/graphql';

export const ExperimentGroupsQuery = graphql(`
  query experimentGroups {
    experimentGroups {
      groupId
    }
  }
`);
