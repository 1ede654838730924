/*
 * Joins each benefit to what a tap on it does and hands the pairs to the view. Support is dealt
 * with here, in a modal; the other two actions are the caller's.
 */
import { useState } from 'react';
import { DeviceSupportModal } from '@/techSupport/DeviceSupportModal';
import { MyBenefitsView } from './MyBenefitsView';
import { type BenefitKey, getMyBenefits } from './myBenefits';

interface MyBenefitsPresenterProps {
  onOpenProtection: () => void;
  /** Without it the tech services aren't listed. */
  onOpenServices?: () => void;
}

export function MyBenefitsPresenter({ onOpenProtection, onOpenServices }: MyBenefitsPresenterProps) {
  const [isSupportShown, setSupportShown] = useState(false);
  const actions: Record<BenefitKey, (() => void) | undefined> = {
    agent: () => setSupportShown(true),
    protection: onOpenProtection,
    services: onOpenServices,
  };
  // An empty array drops a benefit that has no action, so without `onOpenServices` two of the
  // three remain.
  const benefits = getMyBenefits().flatMap((benefit) => {
    const onPress = actions[benefit.icon];
    return onPress ? [{ ...benefit, onPress }] : [];
  });

  return (
    <>
      <MyBenefitsView benefits={benefits} />
      <DeviceSupportModal visible={isSupportShown} onDismiss={() => setSupportShown(false)} />
    </>
  );
}
