/*
 * Tests the welcome screen through the whole app: where the start button leads on different phones
 * and tenants, and which pages are reported while scrolling. The macro replacement is tested
 * directly, without a screen.
 */
import { Dimensions } from 'react-native';
import { ConsentFlow } from '@/config/consentTypes';
import type { CarrierConfiguration } from '@/config/tenantTypes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { keyValueStore } from '@/platform/keyValueStore';
import { phone } from '@/platform/phone/phone';
import { analytics } from '@/services/analytics/analytics';
import { NOTIFICATION_PERMISSION_KEY } from '@/services/permissions/notificationPermission';
import { changeTenant, currentRoute, fireEvent, goTo, openApp, press, screen, settled } from '@/testing/app';
import { parseMacros } from './parseMacros';

const { Arvolt, korvel_mobile } = whiteLabelConfiguration.carriers;

/**
 * The app opens on the route without parameters, so a carrier is handed over by a second
 * navigation. Without one, the screen falls back to the stored carrier.
 */
async function openWelcome(carrier?: CarrierConfiguration) {
  await openApp({ navigator: 'preRegistration', route: 'WelcomeScreen' });
  if (carrier) await goTo('WelcomeScreen', { carrier });
  await settled();
}

/**
 * What QB3Buttons passes on for a carrier whose onboarding isn't 'user'.
 */
const consentParams = {
  consentFlow: ConsentFlow.new,
  followUpScreen: 'PhoneNumberRegistration',
  method: 'Register',
};
/**
 * The consent screens get the parameters flat and with a parentRouteName; the row for the
 * permission screen expects them nested and without it.
 */
const consent = (name: string) => ({
  name,
  params: { ...consentParams, parentRouteName: 'ElectronicConsentScreen' },
});

// Each row holds a label, the system, the stored answer about notifications, the tenant's switches
// and the expected route. With null nothing is stored, which stands for a phone that hasn't been
// asked.
test.each([
  ['Android', 'android', null, {}, consent('ConsentScreen')],
  ['an iPhone', 'ios', null, {}, { name: 'PushNotificationPermission', params: { consentParams } }],
  ['an iPhone that was asked before', 'ios', 'not_shown', {}, consent('ConsentScreen')],
  [
    'an iPhone of a tenant that doesn’t ask',
    'ios',
    null,
    { hideNotificationPermissionScreen: true },
    consent('ConsentScreen'),
  ],
  [
    'a tenant with paperless consent',
    'android',
    null,
    { isElectronicConsentEnabled: true },
    consent('ElectronicConsentScreen'),
  ],
] as const)('the start on %s', async (_, system, answer, switches, next) => {
  // The system, the stored answer and the switches all have to be in place before the press,
  // because the start reads them only then.
  phone.reset(system);
  if (answer) await keyValueStore.setItem(NOTIFICATION_PERMISSION_KEY, answer);
  changeTenant(switches);
  await openWelcome(Arvolt);
  await press('LetsGetStarted');
  expect(currentRoute()).toEqual(next);
});

test('partners with accounts lead to the registration', async () => {
  // On Android the start skips the permission screen, so followUpScreen lies at the top level of
  // the parameters.
  phone.reset('android');
  await openWelcome(korvel_mobile);
  await press('LetsGetStarted');
  expect(currentRoute().params).toMatchObject({ followUpScreen: 'Registration' });
});

test('each page that the user reaches is reported once', async () => {
  // Set before the app opens, so that no early event is missed.
  const events = jest.spyOn(analytics, 'trackEvent');
  await openWelcome(Arvolt);
  const { width } = Dimensions.get('window');
  // These offsets round to the pages 0, 0, 1, 1 and 1, so five scroll events may give only two
  // reports.
  for (const page of [0.1, 0.4, 0.6, 1, 0.9]) {
    await fireEvent.scroll(screen.getByTestId('onboarding-carousel'), {
      nativeEvent: { contentOffset: { x: page * width, y: 0 } },
    });
  }
  // Other events pass through the same function, so the swipes are picked out by name.
  const swipes = events.mock.calls.filter(([{ name }]) => name === 'Onboarding swiped');
  expect(swipes.map(([{ extras }]) => extras)).toEqual([{ position: 0 }, { position: 1 }]);
});

test('macros are replaced wherever they stand, by their text as it is', () => {
  // In a replacement string, $& would stand for the matched text and bring {a} back. parseMacros
  // passes a function instead, whose result is inserted literally. The second {a} shows that every
  // occurrence is replaced.
  expect(parseMacros('{a} and {a}', [{ macro: '{a}', text: '$& (care)' }])).toBe('$& (care) and $& (care)');
});
