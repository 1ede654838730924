import { fireEvent, screen } from '@testing-library/react-native';
import { keyValueStore } from '@/platform/keyValueStore';
import { phone } from '@/platform/phone/phone';
import { analytics } from '@/services/analytics/analytics';
import { ConsentFlow } from '@/services/consent/consentTypes';
import { NOTIFICATION_PERMISSION_KEY } from '@/services/permissions/notificationPermission';
import { currentScreen, goTo, openOnboarding, startOnboarding } from '@/testing/openOnboarding';

const { settled } = startOnboarding();
const consentParams = { consentFlow: ConsentFlow.new, method: 'register' } as const;

test.each([
  ['Allow', 'grant', 'shown', 'Onboarding', 'Granted'],
  ['Allow', 'refuse', 'shown', 'Onboarding', 'Denied'],
  ['Not Now', 'ask', 'not_shown', 'PushNotificationPermissionScreen', 'Not asked'],
] as const)('“%s”, and the system is told to %s', async (button, systemAnswer, stored, from, result) => {
  phone.reset('ios');
  phone.prepareAnswer('notifications', systemAnswer);
  const events = jest.spyOn(analytics, 'trackEvent');
  await openOnboarding('WelcomeScreen');
  await goTo('PushNotificationPermission', { consentParams });
  await fireEvent.press(await screen.findByText(button));
  await settled();

  expect(await keyValueStore.getItem(NOTIFICATION_PERMISSION_KEY)).toBe(stored);
  expect(currentScreen()).toEqual({
    name: 'ConsentScreen',
    params: { ...consentParams, parentRouteName: 'iOSPushNotificationPermission' },
  });
  expect(events).toHaveBeenCalledWith({
    name: 'Permission requested',
    extras: { Which: 'Push notifications', From: from, Result: result },
  });
  events.mockRestore();
});
