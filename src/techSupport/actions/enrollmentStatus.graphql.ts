/*
 * Defines a query for the enrollment status that selects only its `__typename`.
 */
import { graphql } from '@/services/graphql/graphql';

export const enrollmentStatusQuery = graphql(`
  query enrollmentStatus {
    enrollmentStatus {
      __typename
    }
  }
`);
