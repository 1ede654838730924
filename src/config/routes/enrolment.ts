import type { Nested } from './nested';

/** Enrolling further phones, tablets and watches. */
export interface EnrolmentRoutes {
  DiagnosticsViewModalStack: Nested;
  DeviceDiagnosticsModalScreen: undefined;
}
