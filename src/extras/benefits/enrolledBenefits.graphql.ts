import { graphql } from '@/services/graphql/graphql';

export const EnrolledBenefitsQuery = graphql(`
  query benefits {
    enrollmentStatus {
      __typename
      ... on Enrolled {
        policy {
          ... on StandardPolicy {
            benefits {
              title
              description
              iconUrl
              iconSize
              targetUrl
              appIdentifier
              ordinal
              id
            }
          }
          ... on PrPolicy {
            benefits {
              title
              description
              iconUrl
              iconSize
              targetUrl
              appIdentifier
              ordinal
              id
            }
          }
        }
      }
    }
  }
`);
