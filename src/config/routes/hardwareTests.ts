/** Hardware tests, repair diagnostics and the upgrade certification. */
export interface HardwareTestsRoutes {
  CongratulationsScreen: { showCongratulationsSplash: boolean; animationEnabled: boolean } | undefined;
  ExpiryScreen: undefined;
}
