import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import type { RouteParams } from '../../config/routes';
import type { CarrierConfiguration } from '../../config/tenantTypes';
import { localize } from '../../localization/localize';
import { ConsentFlow } from '../../services/consent/consentTypes';
import { useAppNavigation } from '../../services/navigation/useAppNavigation';
import { DarkButton } from '../../ui/buttons/PillButtons';
import { shouldAskForNotifications } from '../permissions/notificationPermission';

export interface StartButtonsProps {
  carrier: CarrierConfiguration;
  style?: StyleProp<ViewStyle>;
}

/** For products that need an account. */
export function HomeButtons({ carrier, style }: StartButtonsProps) {
  const navigation = useAppNavigation();
  const hasAccounts = carrier.registration.onboarding === 'user';

  const start = async (consentParams: RouteParams['ConsentScreen']) => {
    if (await shouldAskForNotifications()) {
      navigation.navigate('PushNotificationPermission', { consentParams });
    } else navigation.navigate('ConsentScreen', consentParams);
  };
  const register = () =>
    start({
      consentFlow: ConsentFlow.new,
      method: 'register',
      followUpScreen: hasAccounts ? 'Registration' : 'PhoneNumberRegistration',
    });
  const signIn = () =>
    start({
      consentFlow: ConsentFlow.new,
      method: 'signIn',
      followUpScreen: hasAccounts ? 'SignIn' : 'PhoneNumberRegistration',
    });

  return (
    <View style={style}>
      <DarkButton title={localize('BUTTON')('New Users')} onPress={() => register().catch(ignore)} />
      <DarkButton
        secondary
        title={localize('BUTTON')('I Have an Account')}
        onPress={() => signIn().catch(ignore)}
      />
    </View>
  );
}

/** What the phone can't read now, the next press may. */
const ignore = () => undefined;
