import type { Nested } from './nested';

/** Choosing coverages. */
export interface CoverageRoutes {
  PickYourServices: Nested;
  ReviewSelections: undefined;
}
