/*
 * Declares the mutations that upload scan records and backup records. Both select only `success`,
 * which the senders check before they treat an upload as done.
 */
import { graphql } from '@/services/graphql/graphql';

export const SendBulkProtectionReports = graphql(`
  mutation createProtectionReportBulk($input: CreateProtectionReportBulkInput!) {
    createProtectionReportBulk(input: $input) {
      success
    }
  }
`);

export const SendSecureBackupProtectionReports = graphql(`
  mutation createProtectionReportSecureBackup($input: CreateProtectionReportSecureBackupInput!) {
    createProtectionReportSecureBackup(input: $input) {
      success
    }
  }
`);
