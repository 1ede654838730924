/*
 * Uploads a group's waiting run, then moves it from temporary to persistent storage. Expected
 * failures are thrown as SubmissionFailure with a ready-made reason, and submitGroupRun turns
 * whatever is thrown into a 'Failure' outcome and an analytics event. The upload has to come
 * before the move, because a stored run with the same session id is taken as proof that the
 * service has it.
 */
import { analytics } from '@/services/analytics/analytics';
import { getUserIdentification } from '@/services/consent/userIdentification';
import type { DiagnosticGroup } from '../../runner/testRun';
import {
  getPersistedDeviceDiagnosticsTestRun,
  moveTemporaryTestRunToPersistentStorage,
  removeTemporaryDeviceDiagnosticTestRun,
} from '../../runner/testRunStorage';
import { submitHardwareTestResults } from '../../submission/submitHardwareTestResults';
import { DiagnosticsTestsResultsSubmittedEvent } from '../repairEvents';
import { getTemporaryHardwareTestResults } from './getTemporaryHardwareTestResults';

/** Its message is the reason that analytics gets. */
class SubmissionFailure extends Error {}

const detailOf = (error: unknown) => (error instanceof Error ? error.message : JSON.stringify(error));

/**
 * The never return type lets this stand as an expression after ?? or ||, where it narrows the
 * value to what is left.
 */
function fail(reason: string): never {
  throw new SubmissionFailure(reason);
}

/** One attempt to upload the group's waiting run and make it the stored one. Never rejects. */
export async function submitGroupRun(group: DiagnosticGroup, retry: boolean): Promise<'Success' | 'Failure'> {
  const report = (result: 'Success' | 'Failure', reason: string) =>
    analytics.trackEvent(DiagnosticsTestsResultsSubmittedEvent({ result, reason, retry }));
  try {
    // Success is reported for an actual upload only; a retry that merely finishes the move still
    // returns 'Success' but sends no such event.
    if (await uploadUnlessStored(group)) report('Success', '');
    // Also without an upload: an earlier move may have broken off halfway.
    await keep(group).catch((error) =>
      fail(
        `Moving test results from temporary storage to persistent storage failed for the following reason: ${JSON.stringify(detailOf(error))}`,
      ),
    );
    return 'Success';
  } catch (error) {
    // An error of another class comes from an await without its own catch, such as a read of
    // either run, and gets the storage wording.
    report(
      'Failure',
      error instanceof SubmissionFailure
        ? error.message
        : `Reading from storage failed for the following reason: ${detailOf(error)}`,
    );
    return 'Failure';
  }
}

/** False when the service has this run already. */
async function uploadUnlessStored(diagnosticGroup: DiagnosticGroup): Promise<boolean> {
  const run =
    (await getTemporaryHardwareTestResults({ diagnosticGroup })) ??
    fail(
      'sessionId was not received from SDK after hardware tests. Hardware Test SDK may have not been appropriately initialized',
    );
  const stored = await getPersistedDeviceDiagnosticsTestRun(diagnosticGroup);
  // The stored id is converted because === does not coerce: a stored '17' matches a waiting 17 and
  // skips the upload.
  if (Number(stored.sessionId) === run.sessionId) return false;
  if (!(await getUserIdentification())) {
    fail(
      'userIdentity was not found in identity store. Registration may have failed or identity is still being written to storage.',
    );
  }
  const isTaken = await submitHardwareTestResults(run).catch((error) =>
    fail(
      `Uploading test results to the hardware test service has failed for the following reason: ${detailOf(error)}`,
    ),
  );
  // The service can also answer without taking the run, and that counts as a failure just like a
  // rejected call.
  return isTaken || fail('Uploading test results to the hardware test service has failed within the service');
}

async function keep(group: DiagnosticGroup): Promise<void> {
  // The removal waits for the move, so a move that rejects never reaches the deletion below.
  await moveTemporaryTestRunToPersistentStorage(group);
  await removeTemporaryDeviceDiagnosticTestRun(group);
}
