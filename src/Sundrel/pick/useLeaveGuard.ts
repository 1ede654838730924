import { useNavigationState, usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useCoverageCart } from '../useCoverageCart';
import { useSundrelPolicy } from '../useSundrelPolicy';

/** Asks before the user leaves the modification with a cart that isn't saved, and then drops the changes. */
export function useLeaveGuard() {
  const navigation = useAppNavigation();
  const { bundle, selectedCoverages, initializeCart } = useCoverageCart();
  const hasChosen = useSundrelPolicy()?.isInitialState === false;
  const isOnlyRoute = useNavigationState(({ routes }) => routes.length === 1);
  const isJustSaved = useNavigationState(({ routes }) => routes.at(-1)?.name === 'Confirmation');
  const [visible, setVisible] = useState(false);

  // Android's back button leads here from the confirmation: what was saved is no change any more.
  const [atStart, setAtStart] = useState(selectedCoverages);
  if (isJustSaved && atStart !== selectedCoverages) setAtStart(selectedCoverages);
  const wasChosen = ({ productCode }: { productCode: string }) =>
    atStart.some((one) => one.productCode === productCode);
  const hasChanged = atStart.length !== selectedCoverages.length || !selectedCoverages.every(wasChosen);

  usePreventRemove(isOnlyRoute && hasChosen && hasChanged && !visible, () => setVisible(true));

  const dropChanges = useEffectEvent(() => {
    if (!bundle) return;
    initializeCart({
      ...bundle,
      coverages: bundle.coverages.map((one) => ({ ...one, isSelected: wasChosen(one) })),
    });
  });
  // While the dialog shows, every way back leaves.
  useEffect(() => {
    if (visible) return navigation.addListener('beforeRemove', () => dropChanges());
  }, [visible, navigation]);

  return {
    visible,
    onStay: () => setVisible(false),
    onGoBack() {
      navigation.goBack();
      setVisible(false);
    },
  };
}
