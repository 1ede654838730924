/*
 * Passes the app's events on to a replaceable set of standing trackers. Before setTrackers, and
 * again after disable, a NullAnalyticsTracker is the only one standing, so callers needn't check
 * whether analytics is on. An event can change its receivers by its own lists, while the other
 * operations go to the standing trackers alone.
 */
import type { AnalyticsEvent } from './events';
import { type AnalyticsTrackerBase, NullAnalyticsTracker } from './tracker';

export class AnalyticsWrapper {
  private trackers: readonly AnalyticsTrackerBase[] = [new NullAnalyticsTracker()];

  setTrackers(trackers: readonly AnalyticsTrackerBase[]): void {
    this.trackers = trackers;
  }

  disable(): void {
    this.trackers = [new NullAnalyticsTracker()];
  }

  trackEvent(event: AnalyticsEvent): void {
    const { extraTrackers = [], ignoreTrackers = [], overrideTrackers } = event;
    // Ignoring removes standing trackers only, so one that is also listed as extra still gets the
    // event once. An override list replaces both, even when it is empty, because `??` falls
    // through only on null or undefined.
    const standing = this.trackers.filter((tracker) => !ignoreTrackers.includes(tracker));
    for (const tracker of overrideTrackers ?? [...standing, ...extraTrackers]) tracker.trackEvent(event);
  }

  identify = (id?: string) => this.all((tracker) => tracker.identify(id));
  updateProperties = () => this.all((tracker) => tracker.updateProperties());
  optOutTracking = () => this.all((tracker) => tracker.optOutTracking());
  optInTracking = () => this.all((tracker) => tracker.optInTracking());
  optInTrackingWithSameDistinctID = () => this.all((tracker) => tracker.optInTrackingWithSameDistinctID());

  /**
   * Starts the operation on all trackers at once. If one rejects, the caller gets that rejection
   * while the others run on.
   */
  private async all(operation: (tracker: AnalyticsTrackerBase) => Promise<void>): Promise<void> {
    await Promise.all(this.trackers.map(operation));
  }
}

/** Where every event of the app goes. It reaches the analytics services once the app has set the trackers. */
export const analytics = new AnalyticsWrapper();

export const useAnalytics = (): AnalyticsWrapper => analytics;
