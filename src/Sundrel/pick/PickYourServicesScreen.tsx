/*
 * Connects the picking screen to its data: the bundle and selection, the onboarding flag, the
 * saving and the guard against leaving. The presenter gets these as props, and the dialog gets its
 * visibility and both answers from the guard.
 */
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useCartBundle } from '../data/useCartBundle';
import { CoveragesMissing } from '../parts/CoveragesMissing';
import { useFinish, useIsOnboarding } from '../parts/useFinish';
import { LeaveDialog } from './LeaveDialog';
import { PickYourServicesPresenter } from './PickYourServicesPresenter';
import { useLeaveGuard } from './useLeaveGuard';

export function PickYourServicesScreen() {
  const navigation = useAppNavigation();
  const { bundle, selectedCoverages } = useCartBundle();
  const isOnboarding = useIsOnboarding();
  const finish = useFinish();
  const dialog = useLeaveGuard();
  // This return must stay below the hooks, since React needs them to run in the same order on each
  // render, with or without a bundle.
  if (!bundle) return <CoveragesMissing />;
  return (
    <>
      <PickYourServicesPresenter
        bundle={bundle}
        selectedCoverages={selectedCoverages}
        isOnboarding={isOnboarding}
        onReview={() => navigation.push('ReviewSelections', { shouldHideViewServices: true })}
        onFinish={finish}
      />
      <LeaveDialog {...dialog} />
    </>
  );
}
