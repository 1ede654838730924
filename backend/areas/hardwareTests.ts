/*
 * Answers whether Find My is on for a device, and keeps the hardware test runs that each install
 * hands in. Both parts use isFirstTime where a test value asks for one outcome at first and
 * another on a repeat. The runs are read back through submissionsOf, which submitting also uses to
 * build the new list.
 */
import { requireInstall } from '../core/access.ts';
import type { Context, Resolvers } from '../core/context.ts';
import { lookUp } from '../core/lookUp.ts';
import { badInput, refusal } from '../core/refusals.ts';
import { lineCaseOf } from '../core/testValues.ts';
import { makeInvoices } from './store.ts';

export interface Submission {
  sessionId: number;
  deviceIdentityNumber?: string;
  modelIdentifier?: string;
  deviceConditionAnswers?: Record<string, boolean>;
  testResults?: Record<string, 'PASSED' | 'FAILED' | 'SKIPPED'>;
}

const makeHardwareTests = () => ({
  /** By install, the latest last. */
  submissions: new Map<string, Submission[]>(),
  asked: new Set<string>(),
});

/** The runs that the asking install has handed in, the latest last. */
export const submissionsOf = (context: Context): Submission[] =>
  context.stateOf(makeHardwareTests).submissions.get(requireInstall(context).id) ?? [];

/**
 * Asking changes the answer: the first call for a subject returns true and records it, later ones
 * return false. The install's id is part of the question, so each install has a first time of its
 * own.
 */
function isFirstTime(context: Context, subject: string): boolean {
  const { asked } = context.stateOf(makeHardwareTests);
  const question = `${requireInstall(context).id} ${subject}`;
  const isFirst = !asked.has(question);
  asked.add(question);
  return isFirst;
}

/** For every other device Find My is off. */
const findMyCases: Record<string, 'on' | 'onAtFirst' | 'unknown' | 'failing'> = {
  '350000010000004': 'on',
  '350000020000002': 'onAtFirst',
  '350000030000000': 'unknown',
  '350000040000008': 'failing',
};

export const hardwareTests: Resolvers = {
  Query: {
    findMyIphone(_, { imei }: { imei: string }, context) {
      requireInstall(context);
      if (!imei.trim()) throw badInput('The device’s number is missing.');
      const testCase = lookUp(findMyCases, imei);
      if (testCase === 'failing') throw refusal('unknown', 'The maker’s service doesn’t answer.');
      // Null stands apart from false, which means off.
      if (testCase === 'unknown') return { fmipEnabled: null };
      // For other cases && stops before isFirstTime, so nothing is recorded. An 'onAtFirst' device
      // reads true once and false from then on.
      return { fmipEnabled: testCase === 'on' || (testCase === 'onAtFirst' && isFirstTime(context, imei)) };
    },
  },
  Mutation: {
    submitHardwareTestResults(_, { input }: { input: Submission }, context) {
      const install = requireInstall(context);
      // A repair customer has an invoice in place of a phone number.
      const lineCase = lineCaseOf(context.stateOf(makeInvoices).get(install.id) ?? install.lineNumber);
      if (lineCase === 'testResultsRefused') return { success: false };
      // The attempt is recorded before the throw, so the same session gets through on its second
      // try, while a new session fails once again.
      if (lineCase === 'testResultsFailOnce' && isFirstTime(context, `session ${input.sessionId}`)) {
        throw refusal('unknown', 'The results service is restarting.');
      }
      // A run handed in again replaces the one of its session and moves to the end: sessions 1 and
      // 2, then 1 again, leave 2 and 1.
      const others = submissionsOf(context).filter(({ sessionId }) => sessionId !== input.sessionId);
      context.stateOf(makeHardwareTests).submissions.set(install.id, [...others, input]);
      return { success: true };
    },
  },
};
