import type { AnalyticsTrackerBase } from './tracker';

/** Something that a user did or saw, named as the analytics services show it. */
export interface AnalyticsEvent {
  name: string;
  extras?: Record<string, unknown>;
  /** Trackers that receive this event besides the standing ones. */
  extraTrackers?: readonly AnalyticsTrackerBase[];
  /** Standing trackers that must not receive it. */
  ignoreTrackers?: readonly AnalyticsTrackerBase[];
  /** The only receivers, whatever the other lists say. */
  overrideTrackers?: readonly AnalyticsTrackerBase[];
}
