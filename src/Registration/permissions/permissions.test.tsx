/*
 * Presses each button of the notification screen in the opened app and checks what the press
 * leaves behind: the stored value, the next route and the reported event. A row of the table gives
 * the button, the system's prepared answer, the value to be stored, and the origin and result that
 * the event must carry.
 */
import { ConsentFlow } from '@/config/consentTypes';
import { keyValueStore } from '@/platform/keyValueStore';
import { phone } from '@/platform/phone/phone';
import { analytics } from '@/services/analytics/analytics';
import { NOTIFICATION_PERMISSION_KEY } from '@/services/permissions/notificationPermission';
import { currentRoute, goTo, openApp, press } from '@/testing/app';

const consentParams = { consentFlow: ConsentFlow.new, method: 'register' } as const;

// The second row is the telling one: the system refuses, and 'shown' is stored all the same.
test.each([
  ['Allow', 'grant', 'shown', 'Onboarding', 'Granted'],
  ['Allow', 'refuse', 'shown', 'Onboarding', 'Denied'],
  ['Not Now', 'ask', 'not_shown', 'PushNotificationPermissionScreen', 'Not asked'],
] as const)('“%s”, and the system is told to %s', async (button, systemAnswer, stored, from, result) => {
  phone.prepareAnswer('notifications', systemAnswer);
  // The spy is set before the app opens and replaces nothing, so the real method still runs behind
  // it.
  const events = jest.spyOn(analytics, 'trackEvent');
  await openApp({ navigator: 'preRegistration', route: 'WelcomeScreen' });
  await goTo('PushNotificationPermission', { consentParams });
  await press(button);

  expect(await keyValueStore.getItem(NOTIFICATION_PERMISSION_KEY)).toBe(stored);
  expect(currentRoute()).toEqual({
    name: 'ConsentScreen',
    params: { ...consentParams, parentRouteName: 'iOSPushNotificationPermission' },
  });
  expect(events).toHaveBeenCalledWith({
    name: 'Permission requested',
    extras: { Which: 'Push notifications', From: from, Result: result },
  });
});
