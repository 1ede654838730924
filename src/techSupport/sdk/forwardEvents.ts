/*
 * Passes the SDK's events on to analytics and also records a consent with the server when the
 * customer agrees to the terms.
 */
import { QuenbySupport, type SupportEvent } from '@/platform/remoteSupport';
import { analytics } from '@/services/analytics/analytics';
import { clientPromise } from '@/services/client/client';
import { ignore } from '@/services/helpers/ignore';
import {
  LOGMEIN_CAMERA_SHARE_TERMS_CONSENT,
  LOGMEIN_SCREEN_SHARE_TERMS_CONSENT,
  RECORD_ELECTIVE_CONSENT_MUTATION,
} from './electiveConsent.graphql';

const isConsentAgreeEvent = ({ name, extras }: SupportEvent) =>
  name === 'Logmein terms button tapped' && extras?.Action === 'Agree';

async function recordConsent({ extras }: SupportEvent): Promise<void> {
  const consentType =
    extras?.Which === 'Camera share'
      ? LOGMEIN_CAMERA_SHARE_TERMS_CONSENT
      : LOGMEIN_SCREEN_SHARE_TERMS_CONSENT;
  // The time is taken before waiting for the client, so it stays close to the tap.
  const input = { consent: { timestamp: new Date().toISOString() }, consentType };
  const client = await clientPromise;
  await client.mutate({
    mutation: RECORD_ELECTIVE_CONSENT_MUTATION,
    variables: { input },
    context: { realm: 'appInstall' },
    fetchPolicy: 'no-cache',
  });
}

function forward(event: SupportEvent): void {
  // Not awaited, and failures are dropped, so tracking goes ahead either way.
  if (isConsentAgreeEvent(event)) recordConsent(event).catch(ignore);
  analytics.trackEvent(event);
}

let users = 0;

/** The SDK can only drop all its listeners at once, so its users share one. Returns the end of this use. */
export function forwardEvents(): () => void {
  // With two users the first adds the listener and the last to end removes it. Call each returned
  // function once, as every call lowers the count.
  if (++users === 1) QuenbySupport.addEventListener(forward);
  return () => {
    if (--users === 0) QuenbySupport.removeAllEventListeners();
  };
}
