/*
 * Checks which cards the stack shows and what a tap on them opens and tracks. A table pairs
 * tenant, features, platform and age of the first protection report with the expected cards; the
 * later tests press cards and compare the calls of navigate and the tracked names. The hooks
 * between the stack and the protection answer run for real, while that answer and the enrolled
 * benefits are mocked. Features and tenant are shared state, so they are reset before each test.
 */
import { act } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { type Features, noFeatures } from '@/config/features/featureTypes';
import { storageKeys } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import { phone } from '@/platform/phone/phone';
import { analytics } from '@/services/analytics/analytics';
import { type ProtectionInfo, useProtectionInfo } from '@/services/protection/protectionInfo';
import { changeFeatures, changeTenant, draw, fireEvent, screen, trackedNames } from '@/testing/app';
import { DashboardCardStack } from './DashboardCardStack';

// Jest lifts these mocks above the imports, so the stack gets them although it is imported higher
// up.
jest.mock('@/services/protection/protectionInfo', () => ({
  useProtectionInfo: jest.fn(),
  useProtectionLoading: () => ({ state: 'Loaded' }),
}));
jest.mock('@/extras/enrolledBenefits', () => ({ getEnrolledBenefits: async () => ({ benefits: [] }) }));

/**
 * Starts from noFeatures, so each call replaces the whole set: a feature that is not named is off
 * again.
 */
const switchOn = (features: Partial<Features>) => changeFeatures({ ...noFeatures, ...features });
const plainTenant = { isProtectionFeatureEnabled: false, isEnrolledBenefitsEnabled: false };
const navigate = jest.fn();

beforeEach(() => {
  changeTenant(plainTenant);
  switchOn({});
  // No answer about the plan by default, so a test that needs an enrolled phone has to set one.
  jest.mocked(useProtectionInfo).mockReturnValue(null);
  navigate.mockClear();
});

/**
 * Returns a function that draws the stack again. It makes a new element each time, since React may
 * skip the render for the very same one, and keeps the scroll position.
 */
async function openCards() {
  const scrollPosition = new Animated.Value(0);
  const cards = () => <DashboardCardStack navigation={{ navigate }} scrollPosition={scrollPosition} />;
  const { rerender } = await draw(cards(), { registered: true });
  return () => rerender(cards());
}

/**
 * Labels come in the order of the tree, so comparing them checks the order of the cards too.
 */
const shownCards = () => screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);

const antivirus = { avastFeature: { appKey: 'key' } };
const wifiSecurity = { avastWifiSecurityFeature: { apiKey: 'key' } };
const report = { protectionReportFeature: { enabledPlatforms: ['ANDROID' as const, 'IOS' as const] } };
const withPlan = { isProtectionFeatureEnabled: true };
const withBenefits = { isEnrolledBenefitsEnabled: true };

const help = 'Device Help';
const plan = ['File a Claim', 'View Your Plan'];
const tools = 'Discover Additional Tools';
const extras = 'Discover Additional Extras';
const protectionReport = 'Protection Report';

interface Situation {
  os?: 'android' | 'ios';
  tenant?: object;
  features?: Partial<Features>;
  /** Since the first protection report. */
  days?: number;
}

// The rows about the report mark its limits. On Android with antivirus, 30 days bring the report
// card, while 29 days, no start date or a missing report feature leave the tools card. On iOS
// antivirus is not enough, but the web shield is. Wi-Fi security alone adds no card, yet together
// with the report feature and 30 days it does, even in place of the extras.
test.each<[Situation, string[]]>([
  [{}, [help]],
  [{ tenant: withPlan }, [help, ...plan]],
  [{ features: wifiSecurity }, [help]],
  [{ features: { speedTestFeature: { speedUrl: 'x', isExternal: null } } }, [help, tools]],
  [{ tenant: withPlan, features: antivirus }, [help, ...plan, tools]],
  [{ tenant: { ...withPlan, ...withBenefits } }, [help, ...plan, extras]],
  [{ os: 'android', features: { ...antivirus, ...report }, days: 29 }, [help, tools]],
  [{ os: 'android', features: { ...antivirus, ...report }, days: 30 }, [help, protectionReport]],
  [{ os: 'android', features: { ...antivirus, ...report } }, [help, tools]],
  [{ os: 'android', features: antivirus, days: 30 }, [help, tools]],
  [{ os: 'ios', features: { ...antivirus, ...report }, days: 30 }, [help, tools]],
  [
    { os: 'ios', features: { ...report, isAvastWebShieldFeatureEnabled: true }, days: 30 },
    [help, protectionReport],
  ],
  [{ tenant: withBenefits, features: { ...wifiSecurity, ...report }, days: 30 }, [help, protectionReport]],
])('%j shows %j', async (situation, expected) => {
  phone.reset(situation.os);
  changeTenant(situation.tenant ?? {});
  switchOn(situation.features ?? {});
  // Without days no start date is stored, which is a case of its own in the table.
  if (situation.days) {
    // For 30 days this goes back 2,592,000,000 ms. The time that passes until the cards read it
    // only adds to the age, so the limit is reached.
    const start = Date.now() - situation.days * 24 * 3600 * 1000;
    await keyValueStore.setItem(storageKeys.protectionReportStartDate, String(start));
  }
  await openCards();
  expect(shownCards()).toEqual(expected);
});

test('cards come and go with the feature set while the screen is open', async () => {
  const drawAgain = await openCards();
  switchOn(antivirus);
  await drawAgain();
  expect(shownCards()).toEqual([help, tools]);
  switchOn({});
  await drawAgain();
  expect(shownCards()).toEqual([help]);
});

/**
 * getByRole throws unless exactly one button has the name, so a tap also proves that the card is
 * there once.
 */
const tap = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * Holds just a part of a full answer, which is why it is cast where the mock returns it.
 */
const enrolled = {
  appInstall: { consumerDevice: { buildType: { friendlyModelName: 'Lumen 5' } } },
  enrollmentStatus: {
    __typename: 'Enrolled',
    firstCoverageDate: '2021-03-14T15:00:00Z',
    policy: { __typename: 'StandardPolicy', deductibles: [{ type: 'SCREEN_DAMAGE' }] },
  },
};

test('for a phone without claims and plan, taps lead to what explains them', async () => {
  changeTenant(withPlan);
  await openCards();
  // The names are read once, before the first tap, and the taps are awaited in turn, so the calls
  // below follow the order of the cards.
  for (const card of shownCards()) await tap(card);
  expect(navigate.mock.calls).toEqual([
    ['DeviceStackNavigator', { screen: 'PostRegistrationScreen' }],
    ['NotEnrolledClaimScreen'],
    ['NotEnrolledProtectionScreen'],
  ]);
  // The claim card adds a single name here, without 'File a claim card tapped', whereas the plan
  // card's tap is reported in addition to the screen.
  expect(trackedNames()).toEqual([
    'Device Help card tapped',
    'Non enrolled file claim screen opened',
    'Protection tapped',
    'Non enrolled protection screen opened',
    'View your plan card tapped',
  ]);
});

test('every tap opens its screen, but is reported once in two seconds, each card for itself', async () => {
  changeTenant(withPlan);
  switchOn({
    ...antivirus,
    claimFilingFeature: {
      claimsUrl: 'https://claims.example',
      integration: 'JKV',
      claimInformationUrl: null,
    },
  });
  jest.mocked(useProtectionInfo).mockReturnValue(enrolled as unknown as ProtectionInfo);
  await openCards();
  // Switched after the drawing, so that the drawing runs on real timers. From here on the taps
  // fall within the two seconds, however slow the machine is.
  jest.useFakeTimers();

  await tap('File a Claim');
  await tap('File a Claim');
  expect(navigate).toHaveBeenCalledTimes(2);
  expect(navigate).toHaveBeenCalledWith('ClaimsPrimer', {
    uri: 'https://claims.example',
    integration: 'JKV',
  });
  const claim = ['Visited file a claim', 'Enrolled file claim screen opened', 'File a claim card tapped'];
  // The second tap adds just the name that belongs to opening the claim; the two names from the
  // report are held back.
  expect(trackedNames()).toEqual([...claim, 'Visited file a claim']);

  jest.mocked(analytics.trackEvent).mockClear();
  await tap('View Your Plan');
  await tap('View Your Plan');
  await tap('Discover Additional Tools');
  expect(navigate).toHaveBeenCalledWith('ProtectionScreen', {
    friendlyModelName: 'Lumen 5',
    policy: enrolled.enrollmentStatus.policy,
  });
  expect(navigate).toHaveBeenCalledWith('ToolsStackNavigator', { screen: 'ExtraScreen' });
  // 'Protection tapped' is tracked by openPlan and so appears for both taps. The tools tap is
  // reported although the plan card's two seconds are still running.
  expect(trackedNames()).toEqual([
    'Protection tapped',
    'Enrolled protection screen opened',
    'View your plan card tapped',
    'Protection tapped',
    'Tools card tapped',
  ]);

  jest.mocked(analytics.trackEvent).mockClear();
  // Once the two seconds are over, one tap gives the full list of names again.
  await act(async () => jest.advanceTimersByTime(2000));
  await tap('File a Claim');
  expect(trackedNames()).toEqual(claim);
});

test('quick taps on the protection report open it once', async () => {
  switchOn({ ...wifiSecurity, ...report });
  // One millisecond after the start of 1970, so the report is far older than 30 days.
  await keyValueStore.setItem(storageKeys.protectionReportStartDate, '1');
  await openCards();
  jest.useFakeTimers();
  for (let taps = 0; taps < 3; taps += 1) await tap(protectionReport);
  // Unlike the claim and plan cards, this one limits the opening itself and not just the report of
  // the tap.
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(trackedNames()).toEqual(['Protection report tapped', 'Tools card tapped']);
  // After four seconds the next tap opens the report again.
  await act(async () => jest.advanceTimersByTime(4000));
  await tap(protectionReport);
  expect(navigate).toHaveBeenCalledTimes(2);
});
