// @system android
import { noFeatures } from '@/config/features/featureTypes';
import { storageKeys } from '@/config/storageKeys';
import { links } from '@/platform/links';
import { phone } from '@/platform/phone/phone';
import { analytics } from '@/services/analytics/analytics';
import { mixpanelAnalyticsTracker } from '@/services/analytics/mixpanelAnalyticsTracker';
import { storePromise } from '@/services/appStore';
import { getFeatures } from '@/services/features/features';
import { sleep } from '@/services/helpers/sleep';
import { storeValue } from '@/services/storage/storedValues';
import { wasLaunchLinkOpened } from '../navigation/openIncomingLinks';
import { startStore } from '../store/store';
import { handleCampaignDeepLink } from './handleCampaignDeepLink';

// Mocked so that each test decides which features are on; unless it says otherwise, these are
// Wi-Fi security and backup.
jest.mock('@/services/features/features');
jest.mock('../navigation/openIncomingLinks');

/**
 * Empty objects are enough to turn a feature on, since only their truthiness is tested.
 */
const wifiFeature = { avastWifiSecurityFeature: {}, synchronossFeature: {} };
/**
 * Handling a link takes several asynchronous steps that `openLink` gives no promise for, so the
 * tests wait a fixed 150 ms. The tests that expect no opening rely on this wait too: if it were
 * too short, they would pass without proving anything.
 */
const settle = () => sleep(150);
/**
 * Shared by the tests and filled by their link listeners, so it is emptied in place before each
 * one.
 */
const opened: string[] = [];

beforeAll(startStore);

beforeEach(async () => {
  phone.reset('android');
  opened.length = 0;
  jest.mocked(getFeatures).mockResolvedValue({ ...noFeatures, ...wifiFeature } as never);
  analytics.setTrackers([mixpanelAnalyticsTracker]);
  const store = await storePromise;
  // Links open nothing on an unregistered phone, as the last test shows, so each test begins with
  // a registration.
  store.dispatch({ type: 'REGISTRATION/INITIALIZE', appInstall: { id: 'install-1' } });
  // Starts the handling before a link arrives. The test of the launch link calls it once more,
  // after it has set that link.
  await handleCampaignDeepLink();
});

/**
 * Sends a link to the running app and returns what the app opened in answer. The listener hears
 * the incoming link as well, so that one is filtered out.
 */
async function arrive(link: string) {
  links.onUrl((url) => opened.push(url));
  phone.openLink(link);
  await settle();
  return opened.filter((url) => url !== link);
}

test('a campaign opens its tool and is reported with its id', async () => {
  expect(await arrive('quenby://features/wireless_network_security?utm=spring&x=1')).toEqual([
    'quenby://home/extras/ExtraScreen/?action=openWifiSecurity',
  ]);
  // The URL is reported without its query; the campaign's id is a property of its own.
  expect(phone.received.analytics).toContainEqual(
    expect.objectContaining({
      name: 'Deep link opened',
      properties: expect.objectContaining({
        Which: 'openWifiSecurity',
        Url: 'quenby://features/wireless_network_security',
        'Campaign Id': 'spring&x',
      }),
    }),
  );
});

const tools = 'home/extras/ExtraScreen/?action=';

// The third column is the reported event and may be left out, which means a deep link. The
// antivirus row needs its query, because the bare link is left to the app's own notices.
test.each([
  ['features/backup', 'home/extras/backup/home'],
  ['features/companion_app', 'home/extras/backup/home/?action=openCompanionApp'],
  ['features/setup_auto_backup', 'home/extras/backup/home/?action=openWhenToBackup'],
  ['features/antivirus?utm=1', `${tools}openAntivirus`],
  ['features/speed_check', `${tools}openSpeedCheck`],
  ['features/protection_report', `${tools}openProtectionReport`],
  ['features/live-help', 'home/dashboard/qb3/dashboard_screen?action=openLiveHelpOverlay'],
  ['shortcuts/speed_check', `${tools}openSpeedCheck`],
  ['shortcuts/wifi_security', `${tools}openWifiSecurity`],
  ['shortcuts/protection_report', `${tools}openProtectionReport`, 'Notification tapped'],
] as string[][])(
  'with every tool set up, %s opens %s',
  async (...[link, target, event = 'Deep link opened']) => {
    const features = { ...wifiFeature, avastFeature: {}, speedTestFeature: {}, protectionReportFeature: {} };
    jest.mocked(getFeatures).mockResolvedValue({ ...noFeatures, ...features } as never);
    // Without this flag the first row would lead to `GetStarted`, and the rows for the companion
    // app and the automatic backup would open nothing.
    await storeValue(storageKeys.BACK_UP_SETUP_COMPLETE, 'true');
    expect(await arrive(`quenby://${link}`)).toEqual([`quenby://${target}`]);
    expect(phone.received.analytics).toContainEqual(expect.objectContaining({ name: event }));
  },
);

// Each row lacks one thing. The speed test isn't among the default features, the background photo
// backup is for iOS while the phone is an Android one, and the companion app has its feature but
// no finished backup setup.
test.each([
  ['of a feature that is off', 'quenby://features/speed_check?utm=1'],
  ['of the other system', 'quenby://features/background_photo_backup'],
  ['before the backup is set up', 'quenby://features/companion_app'],
  ['of another app', 'other://features/wireless_network_security'],
  ['that none knows', 'quenby://features/unknown'],
])('a campaign %s is ignored', async (_, link) => {
  expect(await arrive(link)).toEqual([]);
});

// The columns are the title, the tool, whether the link table has already opened the launch link,
// and how many openings are expected. Wi-Fi security opens again in spite of the table, because
// the table doesn't ask for the location that the scan needs.
test.each([
  ['isn’t opened twice', 'speed_check', true, 0],
  ['is opened where the link table couldn’t', 'speed_check', false, 1],
  ['still asks for the location', 'wireless_network_security', true, 1],
])('the tool of Android’s launch link %s', async (_, tool, wasOpened, openings) => {
  jest
    .mocked(getFeatures)
    .mockResolvedValue({ ...noFeatures, ...wifiFeature, speedTestFeature: {} } as never);
  jest.mocked(wasLaunchLinkOpened).mockReturnValue(wasOpened);
  // Set before the handling starts, because a launch link is there from the beginning and doesn't
  // arrive as an event.
  phone.startedBy({ link: `quenby://features/${tool}?utm=spring` });
  links.onUrl((url) => opened.push(url));
  await handleCampaignDeepLink();
  await settle();
  expect(opened).toHaveLength(openings);
  // The tap is reported in all three cases, even where nothing is opened.
  expect(phone.received.analytics).toContainEqual(expect.objectContaining({ name: 'Deep link opened' }));
});

test('a campaign that needs no feature opens without waiting for the features', async () => {
  // This promise never settles, so a handler that waited for the features would leave the list
  // empty and fail the test.
  jest.mocked(getFeatures).mockReturnValue(new Promise(() => undefined));
  expect(await arrive('quenby://features/self-help')).toEqual([
    'quenby://home/my_devices/qb3/devices?action=openSelfHelpCentre',
  ]);
});

// The addresses have no scheme here. Only the number of openings is checked, not where they lead.
test.each([
  ['a campaign’s bare address', '/features/wireless_network_security', 1],
  ['a campaign’s address', '/features/wireless_network_security?utm=1', 1],
])('in a browser %s', async (_, address, count) => {
  expect(await arrive(address)).toHaveLength(count);
});

// The Wi-Fi feature is on, so only the missing registration can stop this link.
test('nothing opens before the phone is registered', async () => {
  (await storePromise).dispatch({ type: 'REGISTRATION/UNREGISTER' });
  expect(await arrive('quenby://features/wireless_network_security')).toEqual([]);
});
