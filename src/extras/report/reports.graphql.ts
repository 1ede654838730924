/*
 * Declares three queries that read report figures: one for scans, one for speed checks and one for
 * backups. Each takes a single input variable and returns only the fields it selects, so a new
 * figure has to be added here before a caller can read it.
 */
import { graphql } from '@/services/graphql/graphql';

/**
 * Selects `reports`, not `report` as the other two do; scannableType tells which kind of item the
 * two counts of an entry belong to.
 */
export const FetchProtectionReport = graphql(`
  query protectionReport($protectionReportInput: ProtectionReportInput!) {
    protectionReport(input: $protectionReportInput) {
      reports {
        scannableType
        maliciousItemsCount
        itemsScannedCount
      }
    }
  }
`);

export const FetchSpeedCheckProtectionReport = graphql(`
  query speedCheckProtectionReport($speedCheckProtectionReportInput: SpeedCheckProtectionReportInput!) {
    speedCheckProtectionReport(input: $speedCheckProtectionReportInput) {
      report {
        minSpeed
        numberOfRunsOnWifi
        numberOfRunsOnMobile
        maxSpeed
        avgSpeed
      }
    }
  }
`);

export const FetchSecureBackupProtectionReport = graphql(`
  query secureBackupProtectionReport($secureBackupProtectionReportInput: SecureBackupProtectionReportInput!) {
    secureBackupProtectionReport(input: $secureBackupProtectionReportInput) {
      report {
        totalBackup
        usedStorage
        autoBackup
        totalStorage
        lastBackupAtInSec
        photos
        videos
        music
        documents
      }
    }
  }
`);
