/*
 * Asks over GraphQL for this phone's model, enrollment and policy, and describes the answer in
 * types. The hook at the end runs the query through Apollo and hands the result to components.
 * Nothing derives the types from the query, so a field that is added to one must be added to the
 * other.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import type { DeductibleType } from '../../services/schemaEnums';

export interface Deductible {
  type: DeductibleType;
  amount: string | null;
  friendlyName: string | null;
  subheader: string | null;
  description: string | null;
  disclaimers: string[] | null;
}

export interface PolicyDocument {
  documentName: string;
  date: string | null;
  documentUrl: string;
}

export interface StandardPolicy {
  __typename: 'StandardPolicy';
  name: string | null;
  /**
   * Both the list and its single entries can be null.
   */
  deductibles: (Deductible | null)[] | null;
  policyDocuments: PolicyDocument[] | null;
  policyFaq: string | null;
}

export interface ProtectionInfo {
  appInstall: { consumerDevice: { buildType: { friendlyModelName: string | null } | null } | null } | null;
  enrollmentStatus:
    | {
        __typename: 'Enrolled';
        firstCoverageDate: string | null;
        /**
         * The query selects fields of StandardPolicy alone, so check __typename before reading
         * them.
         */
        policy: StandardPolicy | { __typename: 'PrPolicy' } | null;
      }
    | { __typename: 'NotEnrolled' }
    | null;
}

/**
 * The types rely on __typename, which is not selected here because Apollo Client adds it to the
 * query.
 */
const PROTECTION_INFO: TypedDocumentNode<ProtectionInfo, { deductibleCopyId?: string }> = gql`
  query protectionInfo($deductibleCopyId: String) {
    appInstall {
      consumerDevice {
        buildType {
          friendlyModelName
        }
      }
    }
    enrollmentStatus {
      ... on Enrolled {
        firstCoverageDate
        policy {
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
`;

/** The latest answer about the plan of this phone; null before the first. A failure keeps the earlier one. */
export function useProtectionInfo(deductibleCopyId?: string): ProtectionInfo | null {
  // A cached answer is returned first and the network's answer follows in a later render.
  const { data, previousData } = useQuery(PROTECTION_INFO, {
    variables: { deductibleCopyId },
    context: { realm: 'appInstall' },
    fetchPolicy: 'cache-and-network',
  });
  // New variables can leave data undefined until their answer comes. Until then the caller gets
  // the answer for the earlier deductibleCopyId.
  return (data ?? previousData ?? null) as ProtectionInfo | null;
}
