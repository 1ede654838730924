/*
 * Builds the routes of a repair diagnosis: naming the issue, starting its tests, the summary and
 * its submission. Components and fixed titles are made once at module load, while the function
 * only places the caller's parameters.
 */
import { localize } from '@/localization/localize';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';
import { oneWay } from './parts/oneWay';
import { getLocalizedDiagnosticGroupName } from './repair/groupNames';
import type { DiagnosticGroup } from './runner/testRun';

const title = localize('TITLE');
/**
 * Shared by the summary and its submission, so both carry the same title and the same one-way
 * options.
 */
const summaryOptions = { title: title('Device Summary'), ...oneWay };

const DeviceIssuesScreen = lazyScreen(
  () => import('./repair/issues/DeviceIssuesScreen'),
  'DeviceIssuesScreen',
);
const StartGroupTestScreen = lazyScreen(
  () => import('./repair/start/StartGroupTestScreen'),
  'StartGroupTestScreen',
);
const GroupTestSummaryScreen = lazyScreen(
  () => import('./repair/summary/GroupTestSummaryScreen'),
  'GroupTestSummaryScreen',
);
const GroupTestSummarySubmissionScreen = lazyScreen(
  () => import('./repair/submit/GroupTestSummarySubmissionScreen'),
  'GroupTestSummarySubmissionScreen',
);

/** From the issue that the user names, through its tests, to the summary. */
export const ServiceRepairDiagnosticStack = (initialParams?: {
  /**
   * Reaches `GroupTestSummaryScreen` alone. The start screen needs its group from whoever
   * navigates there.
   */
  diagnosticGroup?: DiagnosticGroup;
}): RouteGroup => [
  { name: 'DeviceIssuesScreen', component: DeviceIssuesScreen, options: { title: title('Device Issues') } },
  {
    name: 'StartGroupTestScreen',
    component: StartGroupTestScreen,
    // Worked out per visit, as the title names the group under test. The route has no initial
    // parameters here, so opening it without any would throw on `route.params`.
    options: ({ route }) => ({ title: getLocalizedDiagnosticGroupName(route.params.diagnosticGroup, true) }),
  },
  {
    name: 'GroupTestSummaryScreen',
    component: GroupTestSummaryScreen,
    options: summaryOptions,
    initialParams,
  },
  {
    name: 'GroupTestSummarySubmissionScreen',
    component: GroupTestSummarySubmissionScreen,
    options: summaryOptions,
  },
];
