/*
 * Types the live help routes; `TechSupportWebView` must be given its `appointmentUrl`.
 */
import type { Nested } from './nested';

/** Live help. */
export interface TechSupportRoutes {
  TechSupportStackNavigator: Nested;
  TechSupportScreen: undefined;
  TechSupportWebView: { appointmentUrl: string };
}
