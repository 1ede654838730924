// @tenant home
import { noFeatures } from '@/config/features/featureTypes';
import { storageKeys } from '@/config/storageKeys';
import { useAnalytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { storeValue } from '@/services/storage/storedValues';
import * as coachMark from '@/techSupport/FABOverlayContext';
import { draw, pass, press, screen, startApp, tracked } from '@/testing/app';
import { announcementFilter } from './announcementFilter';
import { FeatureAnnouncementModal } from './FeatureAnnouncementModal';
import { activeAnnouncements, type FeatureAnnouncement } from './featureAnnouncements';
import { clearAnnouncementsShown, storeAnnouncementShown, unshownAnnouncements } from './shownAnnouncements';
import { useFeatureAnnouncements } from './useFeatureAnnouncements';

// Turns `activeAnnouncements` into a mock function, whose answer `open` sets.
jest.mock('./featureAnnouncements');

/**
 * Passes the filter as it stands; the tests change single fields of it.
 */
const plain: FeatureAnnouncement = {
  id: 'a',
  title: 'New',
  body: 'Look',
  excludedBrandings: [],
  includedWhitelabels: ['home'],
};
const onPress = jest.fn();
/**
 * Both titles begin with "New", so one pattern can tell whether either is on screen.
 */
const withAction = { ...plain, id: 'b', title: 'Newer', buttonInfo: { title: 'Show me', onPress } };
/**
 * A fixed time in UTC, so that the expiry rows don't depend on the day or the time zone of the
 * run.
 */
const now = new Date('2026-03-01T00:00:00Z');

// Each row changes one field of an announcement that otherwise passes. An undefined answer from
// the feature test counts as a yes. An expiry equal to the current time is already over, as the
// comparison is strict, and "soon" makes an invalid date, which compares as false.
test.each<[Partial<FeatureAnnouncement>, boolean]>([
  [{}, true],
  [{ includedWhitelabels: [] }, false],
  [{ excludedBrandings: ['partner'] }, false],
  [{ featureFilter: () => undefined }, true],
  [{ featureFilter: ({ homeFeature }) => homeFeature !== null }, false],
  [{ expirationDate: '2026-03-02' }, true],
  [{ expirationDate: now }, false],
  [{ expirationDate: 'soon' }, false],
])('an announcement with %p is shown: %s', (change, isShown) => {
  const context = { features: noFeatures, whitelabel: 'home', branding: 'partner', currentDate: now };
  expect(announcementFilter({ ...plain, ...change }, context)).toBe(isShown);
});

/**
 * Joins the hook to the modal just as the dashboard does, but without the rest of that screen.
 */
const Announcements = () => (
  <FeatureAnnouncementModal
    {...useFeatureAnnouncements({ analytics: useAnalytics() })}
    navigation={useAppNavigation()}
  />
);

/**
 * Prepares the stored state before it draws, since the hook looks for due announcements when it
 * mounts. The defaults let both announcements through: a second launch, no overlay and nothing
 * seen.
 */
async function open({ launches = 2, overlayVisible = false, seen = [] as FeatureAnnouncement[] } = {}) {
  jest.mocked(activeAnnouncements).mockReturnValue([plain, withAction]);
  jest
    .spyOn(coachMark, 'useFABOverlayContext')
    .mockReturnValue({ ...coachMark.defaultOverlayContext, overlayVisible });
  await startApp({ registered: true });
  await storeValue(storageKeys.TOTAL_LAUNCH_COUNT_KEY, String(launches));
  await Promise.all(seen.map(storeAnnouncementShown));
  // Faked only after the app has started and the storage is written, so that this work still runs
  // on real timers.
  jest.useFakeTimers();
  await draw(<Announcements />);
  // Well past the modal's opening delay of 250, so an absent dialog isn't merely a late one.
  await pass(500);
}

// Three separate reasons to stay closed: a launch count below 2, an overlay that holds the dialog
// back, and no announcement left to tell.
test.each([{ launches: 1 }, { overlayVisible: true }, { seen: [plain, withAction] }])(
  'nothing opens with %j',
  async (situation) => {
    await open(situation);
    expect(screen.queryByText(/^New/)).toBeNull();
  },
);

test('an action closes them all for good, and then runs', async () => {
  await open();
  await press('Show me');
  // The tap comes first, because the item tracks it before it dismisses. One shown event for each
  // announcement follows, in list order, also for the one whose button wasn't tapped.
  expect(tracked().filter(({ name }) => name.startsWith('Feature'))).toEqual([
    { name: 'Feature announcement action tapped', extras: { Which: 'b' } },
    { name: 'Feature announcement shown', extras: { Which: 'a', HasAction: false } },
    { name: 'Feature announcement shown', extras: { Which: 'b', HasAction: true } },
  ]);
  expect(screen.queryByText(/^New/)).toBeNull();
  // The dialog is gone, but the action still waits for its own delay of 250.
  expect(onPress).not.toHaveBeenCalled();
  await pass(250);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(await unshownAnnouncements([plain, withAction])).toEqual([]);
  // Clearing takes back just the flag of the announcement given, so the other one stays away.
  await clearAnnouncementsShown([plain]);
  expect(await unshownAnnouncements([plain, withAction])).toEqual([plain]);
});
