import type { AppFinding, FileFinding, ScanResult } from '@/platform/malwareSdk';
import { hasFields, isListOf, isString } from '@/services/helpers/json';

/** What the scans and the shields have found. One made of notices alone has no counts. */
export interface ScanRecord extends ScanResult {
  appsResult: AppFinding[];
  dirsResult: FileFinding[];
}

export const emptyRecord: ScanRecord = { appsResult: [], dirsResult: [] };

export const isAppFinding = hasFields<AppFinding>({ packageName: isString, appName: isString });
export const isFileFinding = hasFields<FileFinding>({ filePath: isString, fileName: isString });
export const isScanRecord = hasFields<ScanRecord>({
  appsResult: isListOf(isAppFinding),
  dirsResult: isListOf(isFileFinding),
});

export const isOpen = ({ isIgnored }: AppFinding | FileFinding): boolean => isIgnored !== true;

/** A finding is known by its package or its path: another one with the same name is another threat. */
const identityOf = (finding: AppFinding | FileFinding) =>
  'packageName' in finding ? finding.packageName : finding.filePath;

export const ignoring =
  (identities: string[]) =>
  <Finding extends AppFinding | FileFinding>(findings: Finding[]): Finding[] => {
    const ignored = new Set(identities);
    return findings.map((one) => (ignored.has(identityOf(one)) ? { ...one, isIgnored: true } : one));
  };

export const without =
  (identities: string[]) =>
  <Finding extends AppFinding | FileFinding>(findings: Finding[]): Finding[] =>
    findings.filter((one) => !identities.includes(identityOf(one)));

export const including =
  <Finding extends AppFinding | FileFinding>(more: Finding[]) =>
  (findings: Finding[]): Finding[] => [...findings, ...without(findings.map(identityOf))(more)];

const ignoredOf = (findings: (AppFinding | FileFinding)[]) =>
  findings.filter((one) => !isOpen(one)).map(identityOf);

export const withIgnoreChoices = (fresh: ScanRecord, earlier: ScanRecord): ScanRecord => ({
  ...fresh,
  appsResult: ignoring(ignoredOf(earlier.appsResult))(fresh.appsResult),
  dirsResult: ignoring(ignoredOf(earlier.dirsResult))(fresh.dirsResult),
});
