import { LegalType } from '@/config/consentTypes';
import { storePromise } from '@/services/appStore';
import { clientPromise } from '@/services/client/client';
import { persistence } from '@/services/consent/consentPersistence';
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

/** Gives or withdraws the consent. Answers with what holds afterwards, which is the old decision after a failure. */
export async function sendUserAnalyticsConsent(isOn: boolean): Promise<boolean> {
  try {
    const client = await clientPromise;
    const { data } = await client.mutate({
      mutation: TOGGLE_USER_ANALYTICS,
      variables: { isOn },
      context: { realm: 'appInstall' },
      fetchPolicy: 'no-cache',
    });
    if (!data?.toggleUserAnalytics?.success) return !isOn;

    await keepDecision(isOn);
    // The trackers ask the phone's own record, so a decision that couldn't be written down doesn't hold.
    const holds = (await getUserAnalyticsDecision()) ?? isOn;
    const store = await storePromise;
    store.dispatch({ type: 'REGISTRATION/CONSENT', isReconsent: false, consented: isOn && holds });
    return holds;
  } catch {
    return !isOn;
  }
}
