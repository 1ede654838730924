/*
 * Tells the presenter when the screen's transition has ended, and decides by the route's
 * onboarding flag where its button leads.
 */
import { useEffect, useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { isBrowser } from '@/platform/operatingSystem';
import { useAppDispatch } from '@/services/appStore';
import { navigationActions } from '@/services/navigation/navigationState';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { ConfirmationPresenter } from './ConfirmationPresenter';

export function ConfirmationScreen({ route, navigation: stack }: ScreenProps<'Confirmation'>) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  // In a browser screens don't slide in.
  const [hasArrived, setArrived] = useState(isBrowser);
  // The listener's own unsubscribe function is returned, so the effect's cleanup removes it.
  useEffect(() => stack.addListener('transitionEnd', () => setArrived(true)), [stack]);

  const onDone = () => {
    if (!route.params.isOnboardingFlow) return navigation.navigate('DefaultTabNavigator');
    // The stack returns to its first screen before the tabs take over.
    navigation.popToTop();
    dispatch(navigationActions.tabs({}));
  };
  return <ConfirmationPresenter hasArrived={hasArrived} onDone={onDone} />;
}
