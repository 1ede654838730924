/*
 * Translates what the other simulated tools do into the protection report's events. Each entry of
 * `sources` subscribes a listener to one or more signals and returns the functions that end those
 * subscriptions. Records are worked out when a signal fires, so their times and storage figures
 * are those of that moment.
 */
import { cloud } from '../backupSdk/simulatedCloud';
import { backupFinished, bytesOf, type Item, ofTypes } from '../backupSdk/simulatedState';
import type { ScanResult } from '../malwareSdk';
import { events } from '../malwareSdk/simulatedDevice';
import { signal } from '../phone/signal';
import { siteBlocked } from '../webShield/simulated';
import { networkScanned } from '../wifiSecurity/simulatedNetwork';
import type { ProtectionReportEvents, ProtectionReportRecord, SecureBackupRecord } from '.';

/**
 * Takes records that come from no scan, such as that of a blocked site.
 */
export const cachedRecords = signal<ProtectionReportRecord[]>();

function recordsOf(scan: ScanResult): ProtectionReportRecord[] {
  // The cached event is still sent for such a scan, with an empty list.
  if (scan.isCancelledOrError) return [];
  // Undefined figures count as nothing: 120 apps with two findings and no file data give 120 and 2
  // for APPS, 0 and 0 for FILES.
  const record = (scannableType: 'APPS' | 'FILES', itemsScannedCount = 0, found: unknown[] = []) => ({
    itemsScannedCount,
    maliciousItemsCount: found.length,
    scannedAtInMs: String(Date.now()),
    scannableType,
  });
  return [
    record('APPS', scan.apps_scanned, scan.appsResult),
    record('FILES', scan.files_scanned, scan.dirsResult),
  ];
}

function recordOfBackup(isAutoBackup: boolean): SecureBackupRecord {
  const { files, limit } = cloud.get();
  const sizeOf = (category: Item['category']) => bytesOf(ofTypes(files, category));
  return {
    backedUpAtInSec: Math.floor(Date.now() / 1000),
    isAutoBackup,
    usedStorage: bytesOf(files),
    totalStorage: limit,
    photos: sizeOf('PHOTO'),
    videos: sizeOf('VIDEO'),
    music: sizeOf('MUSIC'),
    documents: sizeOf('DOCUMENT'),
  };
}

type End = () => void;

/** What each event is made from: the other stand-ins' own doings. */
export const sources: {
  /**
   * Ties each event's name to its own payload, so a source can't tell the wrong shape.
   */
  [Name in keyof ProtectionReportEvents]: (tell: (payload: ProtectionReportEvents[Name]) => void) => End[];
} = {
  ProtectionReportWifiSecurityScanEvent: (tell) => [
    networkScanned.listen(({ isSecure }) => tell(isSecure ? 'Secure' : 'Vulnerable')),
  ],
  ProtectionReportWebSecurityScanEvent: (tell) => [siteBlocked.listen(tell)],
  // Two signals feed this event, so both ends must be called to silence it.
  ProtectionReportCachedEvent: (tell) => [
    events.SCAN_RESULT_COMPLETE_EVENT.listen((scan) => tell({ protectionReports: recordsOf(scan) })),
    cachedRecords.listen((protectionReports) => tell({ protectionReports })),
  ],
  ProtectionReportAntivirusScanEvent: (tell) => [events.SCAN_RESULT_COMPLETE_EVENT.listen(tell)],
  // The event carries a list, hence the single record in an array.
  ProtectionReportBackupEvent: (tell) => [
    backupFinished.listen(({ isAutomatic }) => tell([recordOfBackup(isAutomatic)])),
  ],
};
