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

/**
 * The engine may leave a finding's name out: then it goes by its package or its path. Without these nothing can be done
 * about it, and it costs only itself.
 */
export const withNames = <Result extends ScanResult>(result: Result) => ({
  ...result,
  appsResult: (result.appsResult ?? [])
    .filter((app) => isString(app?.packageName))
    .map((app) => ({ ...app, appName: app.appName || app.packageName })),
  dirsResult: (result.dirsResult ?? [])
    .filter((file) => isString(file?.filePath))
    .map((file) => ({ ...file, fileName: file.fileName || file.filePath.replace(/^.*\//, '') })),
});

export const isOpen = ({ isIgnored }: AppFinding | FileFinding): boolean => isIgnored !== true;

/** A finding is known by its package or its path: another one with the same name is another threat. */
const identityOf = (finding: AppFinding | FileFinding) =>
  'packageName' in finding ? finding.packageName : finding.filePath;

const ignoring =
  (identities: string[]) =>
  <Finding extends AppFinding | FileFinding>(findings: Finding[]): Finding[] => {
    const ignored = new Set(identities);
    return findings.map((one) => (ignored.has(identityOf(one)) ? { ...one, isIgnored: true } : one));
  };

const without =
  (identities: string[]) =>
  <Finding extends AppFinding | FileFinding>(findings: Finding[]): Finding[] =>
    findings.filter((one) => !identities.includes(identityOf(one)));

export const including =
  <Finding extends AppFinding | FileFinding>(more: Finding[]) =>
  (findings: Finding[]): Finding[] => [...findings, ...without(findings.map(identityOf))(more)];

export enum ActionType {
  IGNORED_FILE = 'ignored_file',
  DELETE_FILE = 'delete_file',
  IGNORED_APP = 'ignored_app',
  UNINSTALL_APP = 'uninstall_app',
}

export interface ScanAction {
  type: ActionType;
  /** A file's path or an app's package. */
  value: string;
}

export function applyAction(record: ScanRecord, { type, value }: ScanAction): ScanRecord {
  switch (type) {
    case ActionType.IGNORED_FILE:
      return { ...record, dirsResult: ignoring([value])(record.dirsResult) };
    case ActionType.DELETE_FILE:
      return { ...record, dirsResult: without([value])(record.dirsResult) };
    case ActionType.IGNORED_APP:
      return { ...record, appsResult: ignoring([value])(record.appsResult) };
    case ActionType.UNINSTALL_APP:
      return { ...record, appsResult: without([value])(record.appsResult) };
  }
}

const ignoredOf = (findings: (AppFinding | FileFinding)[]) =>
  findings.filter((one) => !isOpen(one)).map(identityOf);

export const withIgnoreChoices = (fresh: ScanRecord, earlier: ScanRecord): ScanRecord => ({
  ...fresh,
  appsResult: ignoring(ignoredOf(earlier.appsResult))(fresh.appsResult),
  dirsResult: ignoring(ignoredOf(earlier.dirsResult))(fresh.dirsResult),
});
