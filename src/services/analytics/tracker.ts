import type { AnalyticsEvent } from './events';

/** One analytics service. Tracking an event never fails and is never waited for. */
export abstract class AnalyticsTrackerBase {
  abstract trackEvent(event: AnalyticsEvent): void;
  /** Sends what is known about the user and the install, read afresh. */
  abstract updateProperties(): Promise<void>;
  abstract optOutTracking(): Promise<void>;
  abstract optInTracking(): Promise<void>;
  /** Goes on under the identity from before the opt-out. */
  abstract optInTrackingWithSameDistinctID(): Promise<void>;
  abstract identify(id?: string): Promise<void>;
}

export class NullAnalyticsTracker extends AnalyticsTrackerBase {
  trackEvent(): void {}
  async updateProperties(): Promise<void> {}
  async optOutTracking(): Promise<void> {}
  async optInTracking(): Promise<void> {}
  async optInTrackingWithSameDistinctID(): Promise<void> {}
  async identify(): Promise<void> {}
}
