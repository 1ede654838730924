import type { Nested } from './nested';

/** Choosing coverages. */
export interface CoverageRoutes {
  SundrelWelcome: undefined;
  OnboardingQuestionnaire: undefined;
  RecommendedBundle: { bundleCategory?: string } | undefined;
  ReviewSelections: { canModifySelections?: boolean; shouldHideViewServices?: boolean } | undefined;
  /** The screen; over the tabs also the navigator that starts with it. */
  PickYourServices: Nested;
  Confirmation: { isOnboardingFlow: boolean };
}
