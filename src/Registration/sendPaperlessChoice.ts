import { analytics } from '@/services/analytics/analytics';
import type { StartedInstall } from '@/services/registration/startSteps';
import { miskelConsent } from './miskelConsent';
import { MiskelEconsentPersistance } from './miskelEconsentPersistance';
import {
  AuthorizedAccountHolderTappedEvent,
  UnAuthorizedAccountHolderTappedEvent,
} from './paperless/paperlessEvents';

/** The choice was made before the gateway knew this phone. */
export async function sendPaperlessChoice({ lineNumber }: StartedInstall): Promise<void> {
  const level = await MiskelEconsentPersistance.getMiseklEconsentLevel();
  if (!(await miskelConsent(lineNumber ?? ''))) return;
  if (level === 'MobileNumber') analytics.trackEvent(UnAuthorizedAccountHolderTappedEvent());
  if (level === 'Account') analytics.trackEvent(AuthorizedAccountHolderTappedEvent());
}

/** Tries again what the gateway didn't get, or didn't take. */
export async function resendPaperlessChoice({ lineNumber }: StartedInstall): Promise<void> {
  if (await MiskelEconsentPersistance.isUnsent()) await miskelConsent(lineNumber ?? '');
}
