export type DiagnosticGroupName = 'Audio' | 'Battery' | 'Camera' | 'Connectivity' | 'Display';

interface OfGroup {
  diagnosticGroup: DiagnosticGroupName;
}

/** The verdicts of both screen tests, as result codes of the hardware-test SDK. */
export interface ScreenTestResult {
  touchScreen: number;
  screenCrack: number;
  /** In milliseconds; it tells results apart. */
  time: number;
}

/** Hardware tests, repair diagnostics and the upgrade certification. */
export interface HardwareTestsRoutes {
  DeviceIssuesScreen: Record<string, never> | undefined;
  StartGroupTestScreen: OfGroup;
  GroupTestSummarySubmissionScreen: OfGroup;
  GroupTestSummaryScreen: OfGroup;

  HardwareTestResultScreen: { results: ScreenTestResult };

  UpgradeOverviewScreen: undefined;
  NavigationPlaceholderScreen: undefined;
  ResultScreen: undefined;
  ImeiCollectionScreen: undefined;
  /** The override, an `FMIPStatus`, stands in for the server's answer: for the developer menu, never for a link. */
  FindMyIPhoneScreen: { fmipStatusCheckOverride?: 0 | 1 | 2 } | undefined;
  CongratulationsScreen: { showCongratulationsSplash?: boolean; animationEnabled?: boolean } | undefined;
  IPadRejectionScreen: undefined;
  ExpiryScreen: undefined;

  QBHardwareTests: undefined;
  Mock_Imei_Screen: undefined;
}
