import { useNavigationState, usePreventRemove } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { RouteName } from '@/config/routes';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';

/** A code and an address are taken once, so going back leads past them. */
const passedSteps: readonly string[] = [
  'MFAPasswordScreen',
  'OnboardingAddressScreen',
  'MFACodeScreen',
] satisfies RouteName[];

/** Leads back to the last screen that is still of use. The answer goes back the same way and on from there. */
export function useWayBack(): (goOn: () => void) => void {
  const navigation = useAppNavigation();
  const [leaving, setLeaving] = useState<{ goOn?: () => void }>();
  const steps = useNavigationState(({ routes, index }) => {
    const earlier = routes.slice(0, index + 1);
    return index - earlier.findLastIndex(({ name }) => !passedSteps.includes(name));
  });

  usePreventRemove(!leaving, () => setLeaving({}));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the way back is taken once
  useEffect(() => {
    if (!leaving) return;
    navigation.pop(steps);
    leaving.goOn?.();
  }, [leaving]);
  return (goOn) => setLeaving({ goOn });
}
