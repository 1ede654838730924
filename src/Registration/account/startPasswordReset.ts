import { analytics } from '@/services/analytics/analytics';
import { getCarrier } from '@/services/carrier';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { PasswordResetInitiated } from './passwordResetEvents';

/** Opens the first screen of one of the two ways to a new password. */
export async function startPasswordReset(
  navigation: AppNavigation,
  firstScreen: 'PasswordResetEmailSubmissionScreen' | 'PWResetIntro',
): Promise<void> {
  analytics.trackEvent(PasswordResetInitiated());
  const { appBrandingKey } = await getCarrier();
  navigation.navigate(firstScreen, { appBrandingKey });
}
