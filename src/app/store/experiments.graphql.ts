/*
 * Asks for the `groupId` of each experiment group, nothing else.
 */
import { graphql } from '../../services/graphql/graphql';

export const ExperimentGroupsQuery = graphql(`
  query experimentGroups {
    experimentGroups {
      groupId
    }
  }
`);
