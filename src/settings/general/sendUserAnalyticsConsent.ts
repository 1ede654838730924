import { LegalType } from '@/config/consentTypes';
import { intercomAnalyticsTracker } from '@/services/analytics/intercomAnalyticsTracker';
import { storePromise } from '@/services/appStore';
import { clientPromise } from '@/services/client/client';
import { persistence } from '@/services/consent/consentPersistence';
import { ignore } from '@/services/helpers/ignore';
import { TOGGLE_USER_ANALYTICS } from './userAnalytics.graphql';

/** What the user has decided on analytics; undefined before any decision. */
export async function getUserAnalyticsDecision(): Promise<boolean | undefined> {
  const statuses = await persistence.getConsent();
  return statuses?.find(({ item }) => item.type === LegalType.UserAnalytics)?.isOn;
}

async function keepDecision(isOn: boolean): Promise<void> {
  const statuses = await persistence.getConsent();
  const timestamp = new Date().toISOString();
  await persistence.setConsent(
    (statuses ?? []).map((status) =>
      status.item.type === LegalType.UserAnalytics ? { ...status, isOn, timestamp } : status,
    ),
  );
}

async function gatewayAccepts(isOn: boolean): Promise<boolean> {
  const client = await clientPromise;
  const { data } = await client.mutate({
    mutation: TOGGLE_USER_ANALYTICS,
    variables: { isOn },
    context: { realm: 'appInstall' },
    fetchPolicy: 'no-cache',
  });
  return data?.toggleUserAnalytics?.success === true;
}

/** It isn't among the standing trackers, which the store's action reaches. */
async function tellChatTracker(isOn: boolean): Promise<void> {
  await intercomAnalyticsTracker.initializeIfNeeded().catch(ignore);
  await (isOn ? intercomAnalyticsTracker.optInTracking() : intercomAnalyticsTracker.optOutTracking());
}

/** Gives or withdraws the consent. Answers with what holds afterwards: the old decision unless the gateway took the new. */
export async function sendUserAnalyticsConsent(isOn: boolean): Promise<boolean> {
  if (!(await gatewayAccepts(isOn).catch(() => false))) return !isOn;
  // The trackers hear of the decision also when the phone can't write it down.
  await keepDecision(isOn).catch(ignore);
  await tellChatTracker(isOn);
  const store = await storePromise;
  store.dispatch({ type: 'REGISTRATION/CONSENT', isReconsent: false, consented: isOn });
  return isOn;
}
