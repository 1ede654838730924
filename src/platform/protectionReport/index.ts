import { addModuleListener } from '../native/moduleEvents';
import { nativeModule } from '../native/nativeModule';
import { nativeName } from './available';

export interface ProtectionReportRecord {
  /** Absent for web sites. */
  itemsScannedCount?: number;
  maliciousItemsCount: number;
  scannedAtInMs: string;
  scannableType: 'APPS' | 'FILES' | 'NETWORK' | 'WEBSITE';
}

/** One finished backup, and what the cloud held after it, in bytes. */
export interface SecureBackupRecord {
  backedUpAtInSec: number;
  isAutoBackup: boolean;
  usedStorage: number;
  totalStorage: number;
  photos: number;
  videos: number;
  music: number;
  documents: number;
}

/** Every event by the constant that names it, with what it carries. */
export interface ProtectionReportEvents {
  /** "Secure", or what else the scan of a network found. */
  ProtectionReportWifiSecurityScanEvent: string | null;
  /** iPhone: a site was blocked. */
  ProtectionReportWebSecurityScanEvent: { scannedAtInMs: number | string };
  /** Android: what the antivirus did. */
  ProtectionReportCachedEvent: { protectionReports: ProtectionReportRecord[] };
  ProtectionReportBackupEvent: SecureBackupRecord[];
  /** Android: a scan has ended. Its figures come with the cached event. */
  ProtectionReportAntivirusScanEvent: unknown;
}

/** Watches the SDKs of the security tools and the backup, and tells what they did. */
export interface ProtectionReportModule {
  /** The monthly notice; a tap on it opens the link "shortcuts/protection_report". */
  scheduleProtectionReportReminder(): void;
  /** iPhone: tells the sites that were blocked while nobody listened. */
  sendWebShieldProtectionReport(): void;
}

export type AddProtectionReportListener = <Name extends keyof ProtectionReportEvents>(
  name: Name,
  listener: (payload: ProtectionReportEvents[Name]) => void,
) => { remove(): void };

const own = nativeModule<ProtectionReportModule & Record<keyof ProtectionReportEvents, string>>(nativeName);

export const ProtectionReport: ProtectionReportModule = own ?? {
  scheduleProtectionReportReminder: () => undefined,
  sendWebShieldProtectionReport: () => undefined,
};

export const addProtectionReportListener: AddProtectionReportListener = (name, listener) =>
  addModuleListener(nativeName, own?.[name] ?? '', listener);
