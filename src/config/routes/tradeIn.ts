/** Trading a device in. */
export interface TradeInRoutes {
  OnboardingHowToSteps1To3Screen: undefined;
  OnboardingHowToSteps4To5Screen: undefined;
  TradeInRegistration: undefined;
}
