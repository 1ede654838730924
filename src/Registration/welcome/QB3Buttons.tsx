/*
 * Offers a single start button. A press is reported, the parameters for the consent are put
 * together, and then the phone's permission state and the tenant's switches decide between the
 * notification permission, the electronic consent and the ordinary consent.
 */
import { View } from 'react-native';
import { ConsentFlow } from '@/config/consentTypes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { useAnalytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { shouldAskForNotifications } from '@/services/permissions/notificationPermission';
import { DarkButton } from '@/ui/buttons/PillButtons';
import type { StartButtonsProps } from './HomeButtons';
import { LetsGetStartedEvent } from './welcomeEvents';

/** For products that a phone number is enough for. */
export function QB3Buttons({ carrier, style }: StartButtonsProps) {
  const navigation = useAppNavigation();
  const analytics = useAnalytics();

  const start = async () => {
    // Read at each press, not when the module loads.
    const { hideNotificationPermissionScreen, isElectronicConsentEnabled } = whiteLabelConfiguration;
    // The carrier decides what follows the consent: the onboarding 'user' leads to Registration,
    // any other to PhoneNumberRegistration.
    const consentParams = {
      consentFlow: ConsentFlow.new,
      followUpScreen: carrier.registration.onboarding === 'user' ? 'Registration' : 'PhoneNumberRegistration',
      method: 'Register',
    } as const;
    // Reported before the wait, so the press counts even if the permission check fails.
    analytics.trackEvent(LetsGetStartedEvent());
    // The check runs before the switch is looked at, so its failure stops the start even for a
    // tenant that hides the permission screen.
    if ((await shouldAskForNotifications()) && !hideNotificationPermissionScreen) {
      navigation.navigate('PushNotificationPermission', { consentParams });
    } else {
      // Both consent screens get the same parentRouteName, whichever is opened; the permission
      // screen above gets the parameters without it.
      navigation.navigate(isElectronicConsentEnabled ? 'ElectronicConsentScreen' : 'ConsentScreen', {
        ...consentParams,
        parentRouteName: 'ElectronicConsentScreen',
      });
    }
  };

  return (
    <View style={style}>
      <DarkButton
        testID="LetsGetStarted"
        title={localize('TITLE')("Let's Get Started!")}
        // What the phone can't read now, the next press may.
        onPress={() => start().catch(ignore)}
      />
    </View>
  );
}
