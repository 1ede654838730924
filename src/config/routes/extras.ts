/** The tools screen, speed check and protection report. */
export interface ExtrasRoutes {
  ExtraScreen: undefined;
  SpeedTestScreen: undefined;
  ProtectionReportScreen: undefined;
}
