/*
 * Takes the active bundle from `useBundles`, puts it into the cart and shows the welcome pages for
 * it. The first bundle to arrive is kept in state, and the presenter gets this kept one, not later
 * results.
 */
import { useEffect, useState } from 'react';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import type { CoverageBundle } from '../data/coverage';
import { CoveragesMissing } from '../parts/CoveragesMissing';
import { useFinish } from '../parts/useFinish';
import { useBundles } from '../useBundles';
import { useCoverageCart } from '../useCoverageCart';
import { WelcomePresenter } from './WelcomePresenter';

export function SundrelWelcomeScreen() {
  const navigation = useAppNavigation();
  const { initializeCart } = useCoverageCart();
  const finish = useFinish();
  const [known] = useBundles({ filter: { isActive: true } });
  const [activeBundle, setActiveBundle] = useState<CoverageBundle>();

  useEffect(() => {
    // Without a dependency list the effect runs after each render. This check lets it fill the
    // cart only once, so a later `known` can't overwrite what the user has chosen.
    if (activeBundle || !known) return;
    setActiveBundle(known);
    initializeCart(known);
  });

  // For the one render between the bundle's arrival and its storing, nothing is shown instead of
  // the notice that coverages are missing.
  if (!activeBundle) return known ? null : <CoveragesMissing />;
  return (
    <WelcomePresenter
      activeBundle={activeBundle}
      // The user may be back from another bundle, which "Keep them" must not save.
      onViewDefaultBundle={() => initializeCart(activeBundle)}
      onCustomizeBundle={() => navigation.navigate('OnboardingQuestionnaire')}
      onCustomizeDefaultBundle={() => navigation.navigate('ReviewSelections')}
      onKeepDefaultBundle={finish}
    />
  );
}
