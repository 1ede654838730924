import { reportedShieldNames } from '../antivirusEvents';
import { findings } from '../findings';
import { isOpen } from '../scanRecord';
import { getShieldStates, unusedShields } from '../shieldStates';

export type SCAN_STATE = 'READY' | 'SCANNING' | 'COMPLETE' | 'DEFECT';

export interface ScanSummary {
  /** Malware, and the shields that are neither on nor ignored. */
  detectedIssue: number;
  malwareIssues: number;
  totalFilesScanned: number;
  issuesList: string[];
}

export const noSummary: ScanSummary = {
  detectedIssue: 0,
  malwareIssues: 0,
  totalFilesScanned: 0,
  issuesList: [],
};

/** Absent when what is stored holds neither a finished scan nor malware: then nobody knows that all is well. */
export async function readSummary(): Promise<ScanSummary | undefined> {
  const [record, shieldStates] = await Promise.all([findings.getScanResult(), getShieldStates()]);
  const malware = [
    ...record.dirsResult.filter(isOpen).map(({ fileName }) => fileName),
    ...record.appsResult.filter(isOpen).map(({ appName }) => appName),
  ];
  const isOfScan = (record.isCancelledOrError ?? record.apps_scanned ?? record.files_scanned) !== undefined;
  if (!isOfScan && malware.length === 0) return undefined;

  const issuesList = [
    ...malware,
    ...unusedShields(shieldStates).map((shield) => reportedShieldNames[shield]),
  ];
  return {
    detectedIssue: issuesList.length,
    malwareIssues: malware.length,
    totalFilesScanned: (record.apps_scanned ?? 0) + (record.files_scanned ?? 0),
    issuesList,
  };
}
