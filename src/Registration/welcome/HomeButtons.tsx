/*
 * Offers two ways in, as a new user or with an account, and runs both through one function. That
 * packs the choice and the screen to follow into the consent parameters, then opens either the
 * notification permission or the consent.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ConsentFlow } from '@/config/consentTypes';
import type { CarrierConfiguration } from '@/config/tenantTypes';
import { localize } from '@/localization/localize';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { shouldAskForNotifications } from '@/services/permissions/notificationPermission';
import { DarkButton } from '@/ui/buttons/PillButtons';

/**
 * QB3Buttons takes the same props, so WelcomeScreen can render either without knowing which.
 */
export interface StartButtonsProps {
  carrier: CarrierConfiguration;
  style?: StyleProp<ViewStyle>;
}

/** For products that need an account. */
export function HomeButtons({ carrier, style }: StartButtonsProps) {
  const navigation = useAppNavigation();
  const { onboarding } = carrier.registration;

  // If the permission check rejects, nothing navigates: the press handlers drop the error and the
  // user stays here.
  const start = async (method: 'register' | 'signIn', accountScreen: 'Registration' | 'SignIn') => {
    // With the onboarding 'user', each button leads to its own account screen in the end.
    // Otherwise both lead to PhoneNumberRegistration, and only the method tells them apart.
    const consentParams = {
      consentFlow: ConsentFlow.new,
      method,
      followUpScreen: onboarding === 'user' ? accountScreen : 'PhoneNumberRegistration',
    } as const;
    // The permission screen gets the parameters nested under consentParams, the consent screen
    // gets them flat.
    if (await shouldAskForNotifications()) {
      navigation.navigate('PushNotificationPermission', { consentParams });
    } else navigation.navigate('ConsentScreen', consentParams);
  };

  return (
    <View style={style}>
      <DarkButton
        title={localize('BUTTON')('New Users')}
        onPress={() => start('register', 'Registration').catch(ignore)}
      />
      <DarkButton
        secondary
        title={localize('BUTTON')('I Have an Account')}
        onPress={() => start('signIn', 'SignIn').catch(ignore)}
      />
    </View>
  );
}

/** What the phone can't read now, the next press may. */
