/*
 * Finds the announcements that are due and keeps the state for their modal. The search is
 * asynchronous and starts from an empty list, so nothing is visible until it has an answer. A
 * dismissal tracks and stores each announcement as shown and then takes it off the list, which
 * hides the modal once the list is empty.
 */
import { Whitelabel } from '@/platform/whitelabel';
import type { AnalyticsWrapper } from '@/services/analytics/analytics';
import { getFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import { useAnswer } from '@/services/helpers/useAnswer';
import { getTotalLaunchCount } from '@/services/rating/launchCounts';
import { useFABOverlayContext } from '@/techSupport/FABOverlayContext';
import { FeatureAnnouncementShownEvent } from './announcementEvents';
import { announcementFilter, getAppBranding } from './announcementFilter';
import type { Announcing } from './FeatureAnnouncementModal';
import { activeAnnouncements, type FeatureAnnouncement } from './featureAnnouncements';
import { storeAnnouncementShown, unshownAnnouncements } from './shownAnnouncements';

/** What this install hasn't been told yet. It waits while the support button introduces itself. */
export function useFeatureAnnouncements({
  analytics,
}: {
  analytics: Pick<AnalyticsWrapper, 'trackEvent'>;
}): Announcing {
  const { overlayVisible } = useFABOverlayContext();
  const [announcements, setAnnouncements] = useAnswer<readonly FeatureAnnouncement[]>(dueAnnouncements, []);

  return {
    visible: !overlayVisible && announcements.length > 0,
    announcements,
    // Announcements count as shown when they are dismissed, not when they open. If the app ends
    // before that, they can come again.
    onDismiss(dismissed) {
      for (const announcement of dismissed) {
        analytics.trackEvent(FeatureAnnouncementShownEvent(announcement));
        // Not waited for, and a failed write is dropped: the announcement leaves the list all the
        // same.
        storeAnnouncementShown(announcement).catch(ignore);
      }
      // Matches by id, so the dismissed objects needn't be the ones held here.
      setAnnouncements((all) => all.filter(({ id }) => !dismissed.some((other) => other.id === id)));
    },
  };
}

/** None at the first launch, where everything is new. */
async function dueAnnouncements(): Promise<FeatureAnnouncement[]> {
  // Taken once, so that one moment decides about all expiry dates.
  const currentDate = new Date();
  const unshown = await unshownAnnouncements(activeAnnouncements());
  // With nothing unshown the launch count isn't even read. A count of 1 ends here, and 2 goes on
  // to the filter.
  if (unshown.length === 0 || (await getTotalLaunchCount()) < 2) return [];
  const branding = await getAppBranding();
  const context = { currentDate, branding, features: await getFeatures(), whitelabel: Whitelabel.whitelabel };
  return unshown.filter((announcement) => announcementFilter(announcement, context));
}
