/*
 * Wraps the code entry with what happens around it: an overlay while the code is checked, then the
 * claim or the error screen. `SMSVerify` reports the outcome, and the navigation is decided here.
 */
import { useState } from 'react';
import { useFeatures } from '@/services/features/features';
import { useFeatureLoading } from '@/services/features/useFeatureLoading';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { launchFileAClaim } from '../launchFileAClaim';
import { ClaimStep } from '../pages/ClaimStep';
import { SMSVerify } from './SMSVerify';
import type { VerificationFailure } from './verification';

export function ClaimsSMSVerify() {
  const navigation = useAppNavigation();
  const { claimFilingFeature } = useFeatures();
  // Tells a user without the feature from one whose features aren't known yet; in the second case
  // they stay on the first screen.
  const { state } = useFeatureLoading();
  const [isChecking, setChecking] = useState(false);

  // The stack is emptied before the claim is launched, so going back from the claim leads to the
  // first screen.
  const goOn = () => {
    setChecking(false);
    if (!navigation.isFocused()) return;
    // The code is used up: no way leads back to it.
    navigation.popToTop();
    if (claimFilingFeature) launchFileAClaim(navigation, claimFilingFeature, 'SMS verification');
    else if (state === 'Loaded') navigation.navigate('NotEnrolledClaimScreen');
  };

  const explain = (type: VerificationFailure) => {
    setChecking(false);
    if (navigation.isFocused()) navigation.navigate('ClaimsSMSErrorScreen', { type });
  };

  return (
    <ClaimStep>
      <SMSVerify onSubmit={() => setChecking(true)} onSuccess={goOn} onFailure={explain} />
      <LoadingOverlay visible={isChecking} />
    </ClaimStep>
  );
}
