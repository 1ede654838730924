/*
 * Starts the chat if the install's features include it, then settles under which identity the user
 * is known there. The steps 'appInstall' and 'user' register the user and then send the profile's
 * properties. The step 'startup' registers nobody, unless the legacy identifier is the shared "0"
 * that still has to be replaced.
 */
import { storageKeys } from '@/config/storageKeys';
import { RNIntercom } from '@/platform/chat';
import { LegacyUpgradeInfo } from '@/platform/legacyUpgradeInfo';
import { consentsNeededForGDPR } from '../consent/consents';
import { getFeatures } from '../features/features';
import { getValue, storeValue } from '../storage/storedValues';
import { intercomAnalyticsTracker } from './intercomAnalyticsTracker';

type ChatStart =
  | { step: 'startup' | 'appInstall' }
  | { step: 'user'; userId: string; legacyIntercomIdentifier?: string | null };

/** Starts the in-app chat and tells it who the user is. Its keys come with the install's features. */
export async function initializeIntercom(start: ChatStart): Promise<void> {
  const { intercomFeature } = await getFeatures();
  if (!intercomFeature) return;

  // The first value that isn't empty wins: the identifier given with the user, then the legacy
  // email, then the legacy device id.
  const legacyIdentifier =
    (start.step === 'user' && start.legacyIntercomIdentifier) ||
    (await LegacyUpgradeInfo.legacyEmail()) ||
    (await LegacyUpgradeInfo.legacyDeviceId());
  if (!(await consentsNeededForGDPR())) {
    await RNIntercom.initialize(intercomFeature.apiKey, intercomFeature.appId);
  }

  if (start.step === 'startup') return forgetZeroUser(legacyIdentifier);
  const userId = start.step === 'user' ? start.userId : null;
  // A usable legacy identifier goes before the account's id: 'ab12' is registered even if userId
  // is '57', whereas '0' gives way to '57'. At 'appInstall' there is no userId to fall back on, so
  // the user may stay unidentified.
  await registerUser(isUserId(legacyIdentifier) ? legacyIdentifier : userId);
}

/**
 * Rejects null, the empty string and any single character, among them "0".
 */
const isUserId = (id: string | null): id is string => !!id && id.length > 1;

async function registerUser(id: string | null): Promise<void> {
  await (isUserId(id)
    ? RNIntercom.registerIdentifiedUser({ userId: id })
    : RNIntercom.registerUnidentifiedUser());
  // Follows the registration, so that the properties go to the profile just chosen.
  await intercomAnalyticsTracker.updateProperties();
}

/** Earlier versions registered many users under the id "0"; whoever is one of them gets a profile of their own. */
async function forgetZeroUser(legacyIdentifier: string | null): Promise<void> {
  if (legacyIdentifier !== '0' || (await getValue(storageKeys.isZeroUserIdUpdated)) !== null) return;
  await RNIntercom.logout();
  await registerUser(null);
  // Written last: if a step above fails, the mark is missing and the next startup tries again.
  await storeValue(storageKeys.isZeroUserIdUpdated, 'true');
}
