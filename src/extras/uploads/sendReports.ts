/*
 * Uploads scan and backup records, and begins the report's period after a success if the feature
 * is on. Single Wi-Fi and web findings are wrapped into lists of one and take the same path as
 * bulk scans; backups have a mutation of their own. An upload without a confirmed success throws,
 * so afterUpload is skipped and the caller learns of it.
 */
import { Scannable as ScannableType } from '@/config/schemaEnums';
import type { ProtectionReportRecord, SecureBackupRecord } from '@/platform/protectionReport';
import { clientPromise } from '@/services/client/client';
import { getFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import { setProtectionReportEnabledDate } from './reminder';
import { SendBulkProtectionReports, SendSecureBackupProtectionReports } from './uploads.graphql';

const context = { realm: 'appInstall' } as const;

async function afterUpload(): Promise<void> {
  // Not awaited, and its failure is ignored: the records have already arrived, so trouble with the
  // date must not make the upload look failed.
  if ((await getFeatures()).protectionReportFeature) setProtectionReportEnabledDate().catch(ignore);
}

async function sendScanningProtectionReport(protectionReports: ProtectionReportRecord[]): Promise<void> {
  const client = await clientPromise;
  const { data } = await client.mutate({
    mutation: SendBulkProtectionReports,
    variables: { input: { protectionReports } },
    context,
  });
  // Missing data, a null result and a false `success` all count as failure.
  if (!data?.createProtectionReportBulk?.success)
    throw new Error('Error in sending scanning protection report');
  await afterUpload();
}

async function sendBackupProtectionReport(
  secureBackupProtectionReports: SecureBackupRecord[],
): Promise<void> {
  const client = await clientPromise;
  const { data } = await client.mutate({
    mutation: SendSecureBackupProtectionReports,
    variables: { input: { secureBackupProtectionReports } },
    context,
  });
  if (!data?.createProtectionReportSecureBackup?.success)
    throw new Error('Error in sending protection report data');
  await afterUpload();
}

export async function sendBulkProtectionReport({
  protectionReports,
}: {
  protectionReports: ProtectionReportRecord[];
}): Promise<void> {
  // An empty list sends nothing, and so doesn't begin the period either.
  if (protectionReports.length > 0) await sendScanningProtectionReport(protectionReports);
}

export async function sendBackupProtectionReportNow(backups: SecureBackupRecord[]): Promise<void> {
  if (backups.length > 0) await sendBackupProtectionReport(backups);
}

const sendProtectionReport = (record: ProtectionReportRecord) =>
  sendBulkProtectionReport({ protectionReports: [record] });

/**
 * One check counts as one scanned item: an insecure network gives 1 malicious of 1, a secure one 0
 * of 1. The time of the call serves as the time of the scan.
 */
export const sendWifiSecurityProtectionReport = (isSecure: boolean) =>
  sendProtectionReport({
    itemsScannedCount: 1,
    maliciousItemsCount: isSecure ? 0 : 1,
    scannedAtInMs: String(Date.now()),
    scannableType: ScannableType.NETWORK,
  });

/**
 * Each call stands for one malicious site. The caller supplies the time, and no number of scanned
 * items is sent.
 */
export const sendWebSecurityProtectionReport = (scannedAtInMs: string) =>
  sendProtectionReport({ maliciousItemsCount: 1, scannedAtInMs, scannableType: ScannableType.WEBSITE });
