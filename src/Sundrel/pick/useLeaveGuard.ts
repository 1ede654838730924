import { useNavigationState, usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useCoverageCart } from '../useCoverageCart';
import { useSundrelPolicy } from '../useSundrelPolicy';

/** Asks before the user leaves the modification with a cart that isn't saved. */
export function useLeaveGuard() {
  const navigation = useAppNavigation();
  const { selectedCoverages } = useCoverageCart();
  const hasChosen = useSundrelPolicy()?.isInitialState === false;
  const isOnlyRoute = useNavigationState(({ routes }) => routes.length === 1);
  const isJustSaved = useNavigationState(({ routes }) => routes.at(-1)?.name === 'Confirmation');
  const [visible, setVisible] = useState(false);

  // Android's back button leads here from the confirmation: what was saved is no change any more.
  const [atStart, setAtStart] = useState(selectedCoverages);
  if (isJustSaved && atStart !== selectedCoverages) setAtStart(selectedCoverages);
  const hasChanged =
    atStart.length !== selectedCoverages.length ||
    !selectedCoverages.every(({ productCode }) => atStart.some((one) => one.productCode === productCode));

  usePreventRemove(isOnlyRoute && hasChosen && hasChanged && !visible, () => setVisible(true));

  return {
    visible,
    onStay: () => setVisible(false),
    onGoBack() {
      navigation.goBack();
      setVisible(false);
    },
  };
}
