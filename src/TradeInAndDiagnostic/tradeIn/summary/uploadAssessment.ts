/*
 * Sends the stored results of the latest run to the service, translated into its field names. The
 * session id of the run decides whether anything is sent: it is compared with the id of the last
 * upload and stored as such only after the service has accepted the results. Failures are thrown,
 * which keeps the caller from going on to the offer.
 */
import { DeviceType } from '@/config/deviceKinds';
import type { DeviceConditionAnswersInput } from '@/config/gatewayTypes';
import type { AssessedDevice } from '@/config/routes/tradeIn';
import { ignore } from '@/services/helpers/ignore';
import { PhoneTabletQuestionType, SmartWatchQuestionType } from '../../runner/conditionQuestions';
import { getLastSessionIdUploadedToWQP, setLastSessionIdUploadedToWQP } from '../../runner/testRunStorage';
import { resultFieldOf } from '../../submission/resultFields';
import { submitHardwareTestResults } from '../../submission/submitHardwareTestResults';
import { getPersistedHardwareTestResults, getPersistedSessionId } from '../assessment/storedAssessment';
import { assessedTests, hasPassed, type ResultLists, toResultLists } from './resultLists';

/**
 * Maps a question number, counted from 1, to the fields it answers; the value is a list because
 * one question can cover two fields.
 */
type AnswerFields = Record<string, (keyof DeviceConditionAnswersInput)[]>;

const phoneTabletFields: AnswerFields = {
  [PhoneTabletQuestionType.BATTERY_CONDITION]: ['batteryConditionGood'],
  [PhoneTabletQuestionType.PHYSICAL_CONDITION]: ['physicalConditionGood'],
  [PhoneTabletQuestionType.SCREEN_CONDITION]: ['screenConditionGood'],
  [PhoneTabletQuestionType.ONLY_AUTHORIZED_REPAIR]: ['onlyAuthorizedRepairs'],
};

const watchFields: AnswerFields = {
  [SmartWatchQuestionType.IS_FULLY_FUNCTIONAL]: ['isFullyFunctional'],
  [SmartWatchQuestionType.PHYSICAL_CONDITION]: ['physicalConditionGood'],
  [SmartWatchQuestionType.SCREEN_CONDITION_AND_ONLY_AUTHORIZED_REPAIR]: [
    'onlyAuthorizedRepairs',
    'screenConditionGood',
  ],
  [SmartWatchQuestionType.BATTERY_CONDITION]: ['batteryConditionGood'],
};

function conditionOf({ answers }: ResultLists, isWatch: boolean): DeviceConditionAnswersInput {
  // A watch's isUnpaired isn't asked for but set here, and only if there are answers; without any
  // the condition stays an empty object.
  const condition: DeviceConditionAnswersInput = isWatch && answers.length > 0 ? { isUnpaired: true } : {};
  const fields = isWatch ? watchFields : phoneTabletFields;
  for (const answer of answers) {
    // Stored ids count from 0 and the question numbers from 1: a watch answer with id 2 looks up
    // key 3 and sets both onlyAuthorizedRepairs and screenConditionGood. An id without fields is
    // passed over.
    for (const field of fields[answer.id + 1] ?? []) condition[field] = hasPassed(answer);
  }
  return condition;
}

/**
 * The lists are joined again because the service gets the result code itself, so a skipped test
 * stays apart from a failed one.
 */
const testResultsOf = ({ passed, failed }: ResultLists) =>
  Object.fromEntries(
    [...passed, ...failed]
      .filter(({ id }) => assessedTests.includes(id))
      .map(({ id, resultCode }) => [resultFieldOf(id), resultCode]),
  );

/** Resolves once the service has the latest run, which is sent only once. */
export async function uploadAssessment({
  deviceType,
  deviceIdentityNumber,
  modelIdentifier,
}: AssessedDevice): Promise<void> {
  const uploaded = await getLastSessionIdUploadedToWQP();
  const sessionId = await getPersistedSessionId();
  if (!sessionId) {
    console.error('Persisted Session ID is not set when trying to upload');
    throw new Error('There is no run to upload');
  }
  // Asking again after a failed offer ends here, and the caller goes straight on to the offer.
  if (sessionId === uploaded) return;

  const items = await getPersistedHardwareTestResults();
  if (items.length === 0) throw new Error('There are no results to upload');
  const lists = toResultLists(items);
  const isTaken = await submitHardwareTestResults({
    sessionId,
    deviceIdentityNumber,
    modelIdentifier,
    testResults: testResultsOf(lists),
    deviceConditionAnswers: conditionOf(lists, deviceType === DeviceType.Watch),
  });
  // Thrown before the id is stored, so the next attempt sends the same run again.
  if (!isTaken) throw new Error('The results were refused');
  // Not awaited, and a failed write is ignored: the service already has the results, so the offer
  // needn't wait.
  setLastSessionIdUploadedToWQP(sessionId).catch(ignore);
}
