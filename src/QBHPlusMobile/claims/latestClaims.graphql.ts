/*
 * Two queries on the user's claims: a small one that reads only when they last changed, and a full
 * one that brings the list together with that same time.
 */
import { graphql } from '@/services/graphql/graphql';

export const updatedAtQuery = graphql(`
  query getClaimsLastUpdatedAt {
    appInstall {
      user {
        id
        claimsLastUpdatedAt
      }
    }
  }
`);

export const claimsQuery = graphql(`
  query getClaims {
    appInstall {
      user {
        id
        claimsLastUpdatedAt
        claims {
          additionalDetails
          appointmentDate
          appointmentTimeslot
          status
          incidentId
          lastUpdate
          statusMessage
          serviceProvider
        }
      }
    }
  }
`);
