/*
 * Reads a group's temporary run and turns its list of results into a record of result codes by
 * field, together with the session id. It yields undefined when no run is waiting.
 */
import { ResultCode } from '../../hardwareTests';
import type { DiagnosticGroup } from '../../runner/testRun';
import { getTemporaryDeviceDiagnosticTestRun } from '../../runner/testRunStorage';
import { type ResultCodesByField, resultFieldOf } from '../../submission/resultFields';

const codes = { Passed: ResultCode.PASSED, Failed: ResultCode.FAILED, Skipped: ResultCode.SKIPPED };

/** The run that waits for its submission, in the terms of the results service. */
export async function getTemporaryHardwareTestResults({
  diagnosticGroup,
}: {
  diagnosticGroup: DiagnosticGroup;
}) {
  const run = await getTemporaryDeviceDiagnosticTestRun(diagnosticGroup);
  if (!run) return undefined;
  const testResults: ResultCodesByField = {};
  for (const { title, result } of run.testResults) {
    const field = resultFieldOf(title);
    // A test without a field is left out, and a field that occurs twice keeps the later result.
    if (field) testResults[field] = codes[result];
  }
  return { sessionId: run.sessionId, testResults };
}
