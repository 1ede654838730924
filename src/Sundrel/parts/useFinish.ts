import { localize } from '@/localization/localize';
import { useAppDispatch, useAppSelector } from '@/services/appStore';
import { navigationActions } from '@/services/navigation/navigationState';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { showNetworkErrorAlert } from '@/ui/alerts/showNetworkErrorAlert';
import { useCoverageCart } from '../useCoverageCart';

/** The policy leaves its initial state with the first save, but the onboarding lasts until "Done". */
export const useIsOnboarding = (): boolean =>
  useAppSelector(({ navigation }) => navigation.navigator === 'Sundrel');

/**
 * Saves the cart and confirms it. After a failure the screen stays, but a first choice may wait until the next start.
 * Says whether it was saved.
 */
export function useFinish(): () => Promise<boolean> {
  const navigation = useAppNavigation();
  const isOnboardingFlow = useIsOnboarding();
  const dispatch = useAppDispatch();
  const { saveSelections } = useCoverageCart();
  const notNow = { text: localize('BUTTON')('Not Now'), onPress: () => dispatch(navigationActions.tabs({})) };
  return async () => {
    const isSaved = await saveSelections();
    if (isSaved) navigation.navigate('Confirmation', { isOnboardingFlow });
    else showNetworkErrorAlert(...(isOnboardingFlow ? [notNow] : []));
    return isSaved;
  };
}
