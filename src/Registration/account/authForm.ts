import type { RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { RouteParams } from '@/config/routes';
import type { CarrierConfiguration } from '@/config/tenantTypes';
import { getCarrierId, useCarrier } from '@/services/carrier';
import { type AppNavigation, useAppNavigation } from '@/services/navigation/useAppNavigation';
import { endPendingSignUp, finishAuthentication } from './finishAuthentication';

export type AuthRoute = RouteProp<RouteParams, 'Registration'> | RouteProp<RouteParams, 'SignIn'>;

/** What every form of the two routes gets. */
export interface AuthFormProps {
  phoneNumber?: string;
  navigation: AppNavigation;
  route: AuthRoute;
  /** Leads on once the user is signed in. */
  onSuccess: () => Promise<void>;
}

export function useAuthForm(route: AuthRoute): AuthFormProps {
  const navigation = useAppNavigation();
  const { phoneNumber, onSuccessAction = 'postOnboarding' } = route.params ?? {};
  const onSuccess = () =>
    // Whom a link has led elsewhere meanwhile stays there; only a first run goes on in any case.
    onSuccessAction === 'postOnboarding' || navigation.isFocused()
      ? finishAuthentication(onSuccessAction)
      : endPendingSignUp();
  return { phoneNumber, navigation, route, onSuccess };
}

/** The user's carrier. Nothing until it has been read: the form of another one would flash up. */
export function useStoredCarrier(): CarrierConfiguration | undefined {
  const carrier = useCarrier();
  const [isRead, setRead] = useState(false);
  useEffect(() => {
    const show = () => setRead(true);
    getCarrierId().then(show, show);
  }, []);
  return isRead ? carrier : undefined;
}

/** Which form a carrier needs: accounts live in two places, with one-time codes or without. */
export const formVariant = (
  authProvider: CarrierConfiguration['registration']['authProvider'],
  usesCodes = false,
) => (usesCodes ? (`${authProvider}-mfa` as const) : authProvider);
