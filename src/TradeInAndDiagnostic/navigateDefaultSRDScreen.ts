/*
 * Picks the first route of the repair diagnostics and dispatches it as a navigation action: the
 * summary of the stored group, or else the choice of issues.
 */
import { storePromise } from '@/services/appStore';
import { ignore } from '@/services/helpers/ignore';
import { navigationActions } from '@/services/navigation/navigationState';
import { type DiagnosticGroup, diagnosticGroups, TestResult } from './runner/testRun';
import { getDiagnosticGroupFromAsyncStore, getPersistedTestResults } from './runner/testRunStorage';

/** Whoever had a problem in the last submitted group comes back to its summary. Unreadable results count as none. */
export async function navigateDefaultSRDScreen(): Promise<void> {
  const store = await storePromise;
  const diagnosticGroup = await groupWithProblem().catch(ignore);
  store.dispatch(
    navigationActions.serviceRepairDiagnostic(
      diagnosticGroup
        ? { initialRoute: 'GroupTestSummaryScreen', initialParams: { diagnosticGroup } }
        : { initialRoute: 'DeviceIssuesScreen' },
    ),
  );
}

async function groupWithProblem(): Promise<DiagnosticGroup | undefined> {
  const stored = await getDiagnosticGroupFromAsyncStore();
  // Looking the stored value up in the known groups turns an unknown one into `undefined`, and no
  // results are read for it.
  const group = diagnosticGroups.find((each) => each === stored);
  const results = group ? await getPersistedTestResults(group) : [];
  // A skipped test counts as a problem too. An empty list has none, so it gives no group.
  return results.some(({ result }) => result !== TestResult.PASSED) ? group : undefined;
}
