import { graphql } from '../graphql/graphql';

export const PROTECTION_INFO = graphql(`
  query protectionInfo($deductibleCopyId: String) {
    appInstall {
      consumerDevice {
        buildType {
          friendlyModelName
        }
      }
    }
    enrollmentStatus {
      __typename
      ... on Enrolled {
        firstCoverageDate
        policy {
          __typename
          ... on StandardPolicy {
            name
            deductibles(copyId: $deductibleCopyId) {
              type
              amount
              friendlyName
              subheader
              description
              disclaimers
            }
            policyDocuments {
              documentName
              date
              documentUrl
            }
            policyFaq
          }
        }
      }
    }
  }
`);
