/*
 * Defines the query for a customer's enrolled benefits. Both policy types spread the same
 * fragment, so their benefits have one shape; other enrollment states yield only `__typename`.
 */
import { graphql } from '@/services/graphql/graphql';

const ENROLLED_BENEFIT = graphql(`
  fragment enrolledBenefit on Benefit {
    title
    description
    iconUrl
    iconSize
    targetUrl
    appIdentifier
    ordinal
    id
  }
`);

/**
 * The fragment must be passed along, as the query spreads it by name.
 */
export const EnrolledBenefitsQuery = graphql(
  `
  query benefits {
    enrollmentStatus {
      __typename
      ... on Enrolled {
        policy {
          ... on StandardPolicy {
            benefits {
              ...enrolledBenefit
            }
          }
          ... on PrPolicy {
            benefits {
              ...enrolledBenefit
            }
          }
        }
      }
    }
  }
`,
  ENROLLED_BENEFIT,
);
