/*
 * Asks the gateway for the three reports and gives the screen figures it can add and compare.
 * Counts are made into numbers here, so the cards needn't check them. A missing answer is thrown
 * as an error, which the screen can offer to retry, while null says that this install has no such
 * report.
 */
import { Benefit } from '@/config/benefits';
import { Scannable as ScannableType } from '@/config/schemaEnums';
import { isAndroid } from '@/platform/operatingSystem';
import { getCarrier } from '@/services/carrier';
import { clientPromise } from '@/services/client/client';
import { speedCheckClient } from '@/services/client/speedCheckClient';
import { getFeatures } from '@/services/features/features';
import {
  FetchProtectionReport,
  FetchSecureBackupProtectionReport,
  FetchSpeedCheckProtectionReport,
} from './reports.graphql';

// No request names a duration: the gateway's own is the 30 days that the screen speaks of.
const anew = { context: { realm: 'appInstall' }, fetchPolicy: 'no-cache' } as const;

/**
 * Short names for the enum's values, used both to ask for a type and to look up its figures.
 */
const { APPS, FILES, NETWORK, WEBSITE } = ScannableType;

/**
 * An empty list is an answer and passes; only null, undefined and other falsy values throw.
 */
function given<Answer>(answer: Answer | null | undefined): Answer {
  if (!answer) throw new Error('The gateway sent no report');
  return answer;
}

/** The gateway may send a count as a text, or leave it out. */
const numberOf = (count: unknown): number => Number(count) || 0;

/**
 * Malicious sites belong to the antivirus on Android and to the web shield on iOS, where apps and
 * files aren't asked for at all. With both antivirus and Wi-Fi security, Android asks for APPS,
 * FILES, WEBSITE and NETWORK, in that order.
 */
function getScannableTypeArray(benefits: Benefit[]): ScannableType[] {
  const of = (benefit: Benefit, ...types: ScannableType[]) => (benefits.includes(benefit) ? types : []);
  return isAndroid
    ? [...of(Benefit.ANTIVIRUS, APPS, FILES, WEBSITE), ...of(Benefit.WIFI_SECURITY, NETWORK)]
    : [...of(Benefit.WIFI_SECURITY, NETWORK), ...of(Benefit.WebShield, WEBSITE)];
}

export async function fetchProtectionReport(benefits: Benefit[]) {
  const { data } = await (await clientPromise).query({
    query: FetchProtectionReport,
    variables: { protectionReportInput: { scannableTypes: getScannableTypeArray(benefits) } },
    ...anew,
  });
  // Keyed by type, so the order of the reports doesn't matter. A type that wasn't asked for or
  // wasn't sent is missing from the map and counts as 0; if one came twice, the later would win.
  const reports = new Map(
    given(data?.protectionReport?.reports).map((report) => [report.scannableType, report]),
  );
  const found = (type: ScannableType) => numberOf(reports.get(type)?.maliciousItemsCount);
  const scanned = (type: ScannableType) => numberOf(reports.get(type)?.itemsScannedCount);
  return {
    maliciousAppsCount: found(APPS),
    maliciousFilesCount: found(FILES),
    maliciousSitesCount: found(WEBSITE),
    maliciousNetworksCount: found(NETWORK),
    appsScanned: scanned(APPS),
    filesScanned: scanned(FILES),
    networksScanned: scanned(NETWORK),
  };
}

export async function fetchSpeedCheckProtectionReport() {
  // The feature is checked before the client is made, so an install without speed checks sends
  // nothing.
  if (!(await getFeatures()).speedTestFeature) return null;
  const { data } = await (await speedCheckClient()).query({
    query: FetchSpeedCheckProtectionReport,
    variables: { speedCheckProtectionReportInput: {} },
    ...anew,
  });
  const { report } = given(data?.speedCheckProtectionReport);
  // A null report is passed on as null. Otherwise only the two counts are converted; the speeds
  // keep the form in which they came, null included.
  return (
    report && {
      ...report,
      numberOfRunsOnWifi: numberOf(report.numberOfRunsOnWifi),
      numberOfRunsOnMobile: numberOf(report.numberOfRunsOnMobile),
    }
  );
}

export async function fetchSecureBackupProtectionReport() {
  // The carrier decides here whether there is a backup report, and without one no request goes
  // out.
  if (!(await getCarrier()).showSecureBackupProtectionReport) return null;
  const { data } = await (await clientPromise).query({
    query: FetchSecureBackupProtectionReport,
    variables: { secureBackupProtectionReportInput: {} },
    ...anew,
  });
  const { report } = given(data?.secureBackupProtectionReport);
  return (
    report && {
      ...report,
      totalBackup: numberOf(report.totalBackup),
      autoBackup: numberOf(report.autoBackup),
    }
  );
}

/**
 * What a fetch resolves to, without the null for a report that doesn't exist. The card types
 * follow the functions above, so a field added there appears here too.
 */
type AnswerOf<Fetch extends (...input: never[]) => unknown> = NonNullable<Awaited<ReturnType<Fetch>>>;

export type ProtectionReportCounts = AnswerOf<typeof fetchProtectionReport>;
export type SecureBackupReport = AnswerOf<typeof fetchSecureBackupProtectionReport>;
