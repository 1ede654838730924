import { useAppSelector } from '@/services/appStore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { showNetworkErrorAlert } from '@/ui/alerts/showNetworkErrorAlert';
import { useCoverageCart } from '../useCoverageCart';

/** The policy leaves its initial state with the first save, but the onboarding lasts until "Done". */
export const useIsOnboarding = (): boolean =>
  useAppSelector(({ navigation }) => navigation.navigator === 'Sundrel');

/** Saves the cart and confirms it; after a failure the screen stays. Says which it was. */
export function useFinish(): () => Promise<boolean> {
  const navigation = useAppNavigation();
  const isOnboardingFlow = useIsOnboarding();
  const { saveSelections } = useCoverageCart();
  return async () => {
    const isSaved = await saveSelections();
    if (isSaved) navigation.navigate('Confirmation', { isOnboardingFlow });
    else showNetworkErrorAlert();
    return isSaved;
  };
}
