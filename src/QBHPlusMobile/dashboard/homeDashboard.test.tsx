// @tenant home

import { type Features, noFeatures } from '@/config/features/featureTypes';
import { storageKeys } from '@/config/storageKeys';
import { SaveUserData } from '@/HomeDeviceInventory/actions';
import type { DiagnosticStatus, Status } from '@/HomeDeviceInventory/records';
import { phone } from '@/platform/phone/phone';
import { getValue, storeValue } from '@/services/storage/storedValues';
import {
  changeFeatures,
  draw,
  fireEvent,
  leaveAndReturn,
  press,
  screen,
  settled,
  startApp,
  tracked,
  trackedExtras,
} from '@/testing/app';
import { useLatestClaims } from '../claims/useLatestClaims';
import { DashboardView } from './DashboardView';
import { GetScreenContent } from './useScreenContent';

jest.mock('@/HomeDeviceInventory/useContractInfo', () => ({ useContractInfo: () => ({}) }));
jest.mock('../claims/useLatestClaims', () => ({ useLatestClaims: jest.fn() }));

const navigate = jest.fn();
const claimAction = jest.fn();
const switchOn = (features: Partial<Features>) => changeFeatures({ ...noFeatures, ...features });

beforeEach(() => {
  switchOn({});
  jest.mocked(useLatestClaims).mockReturnValue([]);
  jest.clearAllMocks();
});

interface Devices {
  gezUvozavDeviceStatus: Status;
  mobileDevices: { diagnosticStatus: DiagnosticStatus }[];
}
const loading: Devices = { gezUvozavDeviceStatus: 'LOADING', mobileDevices: [] };
const enrolled = (...states: Devices['mobileDevices'][number]['diagnosticStatus'][]): Devices => ({
  gezUvozavDeviceStatus: 'SUCCESS',
  mobileDevices: states.map((diagnosticStatus) => ({ diagnosticStatus })),
});

const Content = () => (
  <DashboardView
    {...GetScreenContent({ navigation: { navigate }, claimAction })}
    loading={{ state: 'Loaded' }}
    fabRef={null}
  />
);

async function openDashboard({ gezUvozavDeviceStatus, mobileDevices } = loading) {
  const { store } = await startApp({ registered: true });
  store.dispatch(
    SaveUserData({ ...store.getState().homeDeviceInventory.userData, showEnrolledDevices: true }),
  );
  if (gezUvozavDeviceStatus === 'SUCCESS')
    store.dispatch({ type: 'GET_MOBILE_DEVICES_SUCCESS', payload: mobileDevices });
  await draw(<Content />);
}

const claim = (incidentId: string, daysAgo: number) => ({
  incidentId,
  status: 'open',
  statusMessage: null,
  lastUpdate: new Date(Date.now() - daysAgo * 24 * 3_600_000).toISOString(),
  appointmentDate: null,
  appointmentTimeslot: null,
  serviceProvider: null,
});
const planCards = (sectionHeader: string | null, ...types: string[]) => ({
  planCardsFeature: {
    sectionHeader,
    cards: types.map((type) => ({ type, url: 'https://plan.example/page?a=1', disabled: false })),
  } as Features['planCardsFeature'],
});
const home = { homeFeature: { fingKey: 'key' } };
const inventory = (type: 'NATIVE' | 'ACCOUNT_PAGE') => ({
  deviceInventoryFeature: { type } as Features['deviceInventoryFeature'],
});
const plusMobile = { qbhPlusMobileFeature: { subFeatures: [] } };
const offers = {
  offersFeature: {
    offers: [
      { type: 'A', url: 'https://a.example/' },
      { type: 'B' },
      { type: 'C', url: 'https://c.example/' },
    ],
  },
};

const offer = 'All Of Your Devices Covered Under One Plan';
const addDevices = 'Add your devices';
const notCovered = 'Your mobile phone’s not covered!';
const failedTests = 'Uh-oh. There seems to be a problem.';
const inProgress = 'Your request has been received and is being processed.';
const known = [
  offer,
  addDevices,
  notCovered,
  failedTests,
  inProgress,
  'My Plan',
  'Your plan',
  'Manage My Account',
  'File a Claim',
];
const shown = () =>
  screen
    .queryAllByText(/./)
    .map(({ children }) => children.join(''))
    .filter((text) => known.includes(text));

interface Situation {
  features?: Partial<Features>;
  devices?: Devices;
  /** Since the screen tests had failed too often. */
  lockedHours?: number;
  claims?: ReturnType<typeof claim>[];
}

test.each<[string, Situation, string[]]>([
  ['no features yet', {}, []],
  ['offers with a page', { features: offers }, [offer, offer]],
  ['the app’s own device list', { features: { ...home, ...inventory('NATIVE') } }, [addDevices]],
  ['a device list on the account page', { features: { ...home, ...inventory('ACCOUNT_PAGE') } }, []],
  ['a device list without the home product', { features: inventory('NATIVE') }, []],
  ['enrolled devices that are loading', { features: plusMobile }, []],
  ['no enrolled device', { features: plusMobile, devices: enrolled() }, [notCovered]],
  ['tests without a result', { features: plusMobile, devices: enrolled('PENDING', 'FAILED') }, [notCovered]],
  ['a covered phone', { features: plusMobile, devices: enrolled('FAILED', 'BYPASSED') }, []],
  ['a plan without phones', { devices: enrolled() }, []],
  ['a lock', { features: plusMobile, devices: enrolled(), lockedHours: 23.9 }, [failedTests]],
  ['a lock that is over', { features: plusMobile, devices: enrolled(), lockedHours: 24 }, [notCovered]],
  ['an unknown card alone', { features: planCards('Your Plan', 'SOON') }, []],
  [
    'another header',
    { features: planCards('Your plan', 'VIEW_POLICY_NO_DIALOG') },
    ['Your plan', 'Manage My Account'],
  ],
  [
    'everything',
    {
      features: {
        ...home,
        ...inventory('NATIVE'),
        ...plusMobile,
        ...offers,
        ...planCards('Your Plan', 'FILE_CLAIM', 'SOON', 'VIEW_POLICY_NO_DIALOG'),
      },
      devices: enrolled(),
      claims: [claim('1', 0), claim('2', 8), claim('3', 6.9)],
    },
    [
      offer,
      offer,
      addDevices,
      notCovered,
      inProgress,
      inProgress,
      'My Plan',
      'File a Claim',
      'Manage My Account',
    ],
  ],
])('with %s the dashboard shows its cards in order', async (_, situation, expected) => {
  const { features = {}, devices, lockedHours, claims = [] } = situation;
  switchOn(features);
  jest.mocked(useLatestClaims).mockReturnValue(claims);
  if (lockedHours) {
    await storeValue(storageKeys.timeLimitReached, String(Date.now() - lockedHours * 3_600_000));
    await storeValue(storageKeys.screenTestResults, '[]');
  }
  await openDashboard(devices);
  expect(shown()).toEqual(expected);
  if (lockedHours) {
    const isOver = lockedHours >= 24;
    expect(await getValue(storageKeys.timeLimitReached)).toEqual(isOver ? null : expect.any(String));
    expect(await getValue(storageKeys.screenTestResults)).toBe(isOver ? null : '[]');
  }
});

test('an offer is reported once, however often it is drawn', async () => {
  switchOn(offers);
  await openDashboard();
  await leaveAndReturn();
  await settled(() => changeFeatures({ ...noFeatures, ...offers, ...plusMobile }));
  const reported = trackedExtras('Offer viewed').map((extras) => extras?.Which);
  expect(reported).toEqual([...new Set(reported)]);
  expect(reported).not.toEqual([]);
});

const page = 'https://plan.example/page?a=1';
const inPortal = ['QBHPortal', { uri: 'https://plan.example/page?a=1&isNative=true' }];

test.each<[type: string, label: string, which: string, opens: 'browser' | 'help' | unknown[]]>([
  ['VIEW_POLICY_NO_DIALOG', 'Manage My Account', 'View policy', inPortal],
  ['COVERAGE_FAQS', 'Coverage FAQs', 'Coverage FAQ', 'browser'],
  ['MOVING_GUIDE', 'Moving Guide and Checklist', 'Moving guide', 'browser'],
  ['FILE_CLAIM', 'File a Claim', 'File a claim', inPortal],
  ['FILE_CLAIM_MODAL', 'Need to File a Claim?', 'File a claim modal', 'help'],
  ['TAZBRIN_SMART_SERVICES', 'Tazbrin Smart Services', 'Tazbrin Smart Services', 'browser'],
  [
    'VIEW_MY_BENEFITS',
    'View My Benefits',
    'View My Benefits',
    ['MyBenefitsScreen', { url: page, analyticsIdentifier: 'View My Benefits' }],
  ],
  ['SERVICES', 'Access Tech Services', 'Access Tech Services', inPortal],
  ['DRIMZA_VELQUIN_SMART_HOME', 'Smart Home Products', 'Smart Home Products', 'browser'],
  [
    'DRIMZA_VELQUIN_SMART_HOME_SERVICES',
    'Home Installation Services',
    'Home Installation Services',
    'browser',
  ],
])('the plan card %s leads where it says', async (type, label, which, opens) => {
  switchOn(planCards(null, type));
  await openDashboard();
  await fireEvent.press(screen.getByText(label));
  expect(tracked()).toEqual([{ name: 'Protection plan card tapped', extras: { Which: which } }]);
  expect(navigate.mock.calls).toEqual(Array.isArray(opens) ? [opens] : []);
  expect(claimAction).toHaveBeenCalledTimes(opens === 'help' ? 1 : 0);
  expect(phone.showing).toEqual(
    opens === 'browser' ? expect.objectContaining({ kind: 'browser', url: page }) : undefined,
  );
});

test.each([
  ['Ok', 'Accepted'],
  ['Cancel', 'Denied'],
])('a page with a login of its own opens after a warning: %s', async (button, Result) => {
  switchOn(planCards(null, 'VIEW_POLICY'));
  await openDashboard();
  await press('Manage My Account');
  expect(tracked()).toEqual([]);
  await press(button);
  const isAccepted = Result === 'Accepted';
  expect(tracked()).toEqual([
    { name: 'Open external link requested', extras: { Which: 'View policy', Result } },
    ...(isAccepted ? [{ name: 'Protection plan card tapped', extras: { Which: 'View policy' } }] : []),
  ]);
  expect(phone.showing?.kind).toBe(isAccepted ? 'browser' : undefined);
});

test('the benefits need no page, the portal does', async () => {
  const { planCardsFeature } = planCards(null, 'VIEW_MY_BENEFITS', 'VIEW_POLICY_NO_DIALOG');
  const cards = planCardsFeature?.cards.map((card) => ({ ...card, url: null })) ?? [];
  switchOn({ planCardsFeature: { sectionHeader: null, cards } });
  await openDashboard();
  await press('Manage My Account');
  await fireEvent.press(screen.getByText('View My Benefits'));
  expect(navigate.mock.calls.map(([route]) => route)).toEqual(['MyBenefitsScreen']);
});

test('a disabled card does nothing', async () => {
  const { planCardsFeature } = planCards(null, 'VIEW_POLICY', 'FILE_CLAIM');
  const cards = planCardsFeature?.cards.map((card) => ({ ...card, disabled: true })) ?? [];
  switchOn({ planCardsFeature: { sectionHeader: null, cards } });
  await openDashboard();
  await press('Manage My Account');
  await fireEvent.press(screen.getByText('File a Claim'));
  expect(tracked()).toEqual([]);
  expect(navigate).not.toHaveBeenCalled();
});

test.each<[string, Situation, unknown[]]>([
  [
    addDevices,
    { features: { ...home, ...inventory('NATIVE') } },
    ['MyDevicesStackNavigator', { screen: 'ManualAddScreen', initial: false }],
  ],
  [
    notCovered,
    { features: plusMobile, devices: enrolled() },
    ['DiagnosticsViewModalStack', { screen: 'DeviceDiagnosticsModalScreen' }],
  ],
  [failedTests, { lockedHours: 1 }, ['RepairOptionsScreen']],
  [
    inProgress,
    { claims: [claim('1', 0)] },
    ['HomeClaimDetailScreen', { claim: expect.objectContaining({ incidentId: '1' }) }],
  ],
])('“%s” leads on', async (title, { features = {}, devices, lockedHours, claims = [] }, target) => {
  switchOn(features);
  jest.mocked(useLatestClaims).mockReturnValue(claims);
  if (lockedHours) await storeValue(storageKeys.timeLimitReached, String(Date.now()));
  await openDashboard(devices);
  expect(shown()).toEqual([title]);
  await fireEvent.press(screen.getByRole('button'));
  expect(navigate.mock.calls).toEqual([target]);
});
