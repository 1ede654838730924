/*
 * Collects scans and backups for each install and sums them up over a span of days, and does the
 * same for speed check runs, which are kept elsewhere. Uploads live in one map by install id:
 * uploadsOf hands out the stored lists themselves and keep appends to them, so later reports see
 * the entries. Speed check runs are reached by a token in a request header, which must belong to
 * the asking install.
 */
import { requireInstall } from '../core/access.ts';
import type { Context, Resolvers } from '../core/context.ts';
import { badInput, refusal } from '../core/refusals.ts';
import { lineCaseOf } from '../core/testValues.ts';
import { makeSpeedChecks, tokenHeader } from '../speedCheck/runs.ts';

interface Scan {
  scannableType: string;
  itemsScannedCount?: number | null;
  maliciousItemsCount: number;
  scannedAtInMs: string;
}

/** With the cloud's sizes, which are handed on as they came. */
interface Backup {
  backedUpAtInSec: number;
  isAutoBackup: boolean;
}

/** What each install has uploaded. */
const makeUploads = () => new Map<string, { scans: Scan[]; backups: Backup[] }>();

function uploadsOf(context: Context) {
  const { id } = requireInstall(context);
  const all = context.stateOf(makeUploads);
  const own = all.get(id) ?? { scans: [], backups: [] };
  // A new pair must go into the map before it is returned, or the entries pushed to it would be
  // lost.
  all.set(id, own);
  return own;
}

/**
 * Adds all the entries or none. The list must be one from uploadsOf, not a copy, for the entries
 * to last.
 */
function keep<Entry>(context: Context, list: Entry[], entries: Entry[]) {
  const success = lineCaseOf(requireInstall(context).lineNumber) !== 'changesRefused';
  if (success) list.push(...entries);
  return { success };
}

/**
 * Without a number of days it is 30, so the span starts 30 * 86,400,000 = 2,592,000,000 ms before
 * now.
 */
const startOf = ({ durationInDays }: { durationInDays: number | null }) =>
  Date.now() - (durationInDays ?? 30) * 86_400_000;

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/**
 * The time comes as text and must be digits alone, so '' and '-5' fail. A missing item count
 * passes as zero.
 */
const isSound = ({ scannedAtInMs, maliciousItemsCount, itemsScannedCount }: Scan) =>
  /^\d+$/.test(scannedAtInMs) && maliciousItemsCount >= 0 && (itemsScannedCount ?? 0) >= 0;

function speedRunsOf(context: Context) {
  const { id } = requireInstall(context);
  const token = context.request.headers.get(tokenHeader);
  if (!token) return [];
  const holder = context.stateOf(makeSpeedChecks).holderOf(token);
  // A token that nobody holds gives undefined here, so it is refused like that of another install.
  if (holder?.installId !== id) throw refusal('forbidden', 'This speed check token is not yours.');
  return holder.runs;
}

export const protectionReport: Resolvers = {
  Query: {
    protectionReport(_, { input }, context) {
      const recent = uploadsOf(context).scans.filter((scan) => Number(scan.scannedAtInMs) >= startOf(input));
      // Gives one report for each type asked for, in that order, with zeros for a type without
      // scans.
      const reports = input.scannableTypes.map((scannableType: string) => {
        const scans = recent.filter((scan) => scan.scannableType === scannableType);
        return {
          scannableType,
          maliciousItemsCount: sum(scans.map((scan) => scan.maliciousItemsCount)),
          itemsScannedCount: sum(scans.map((scan) => scan.itemsScannedCount ?? 0)),
        };
      });
      return { reports };
    },
    speedCheckProtectionReport(_, { input }, context) {
      const runs = speedRunsOf(context).filter(({ at }) => at >= startOf(input));
      const speeds = runs.map(({ mbps }) => mbps);
      const onWifi = runs.filter(({ connection }) => connection === 'wifi').length;
      // Without runs this is false and adds nothing to the report; computed, the minimum would be
      // Infinity and the average 0 / 0. Speeds of 10 and 30 give 10, 30 and 20.
      const figures = runs.length > 0 && {
        minSpeed: Math.min(...speeds),
        maxSpeed: Math.max(...speeds),
        avgSpeed: sum(speeds) / speeds.length,
      };
      return {
        report: { numberOfRunsOnWifi: onWifi, numberOfRunsOnMobile: runs.length - onWifi, ...figures },
      };
    },
    secureBackupProtectionReport(_, { input }, context) {
      const { backups } = uploadsOf(context);
      // Backups are timed in seconds, startOf in milliseconds.
      const recent = backups.filter(({ backedUpAtInSec }) => backedUpAtInSec * 1000 >= startOf(input));
      // Taken from all backups, so the last one shows even when totalBackup is 0. toSorted makes a
      // copy, which leaves the stored list in its order of upload.
      const latest = backups.toSorted((one, other) => one.backedUpAtInSec - other.backedUpAtInSec).at(-1);
      return {
        report: {
          ...latest,
          lastBackupAtInSec: latest?.backedUpAtInSec,
          totalBackup: recent.length,
          autoBackup: recent.filter(({ isAutoBackup }) => isAutoBackup).length,
        },
      };
    },
  },
  Mutation: {
    createProtectionReportBulk(_, { input }, context) {
      const { scans } = uploadsOf(context);
      // One unsound scan refuses the whole upload before any of it is stored.
      if (!input.protectionReports.every(isSound))
        throw badInput('A report has a time, and no count below zero.');
      return keep(context, scans, input.protectionReports);
    },
    createProtectionReportSecureBackup: (_, { input }, context) =>
      keep(context, uploadsOf(context).backups, input.secureBackupProtectionReports),
  },
};
