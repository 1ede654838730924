import { analytics } from '@/services/analytics/analytics';
import { getFeatures, refreshAppInstallInfo } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import { useAnswer } from '@/services/helpers/useAnswer';
import { defaultBundle, fetchBundle, serviceKeysOf } from './selection/bundles';
import { ServiceSelectionCompleteEvent } from './selection/dynamicBundleEvents';
import * as store from './selection/selectionStore';
import { fetchService } from './selection/services';

type Keys = readonly string[];

const analyticsNamesOf = (keys: Keys) => keys.flatMap((key) => fetchService(key)?.analyticsName ?? []);
const without = (keys: Keys, others: Keys) => keys.filter((key) => !others.includes(key));

const backupLimits = new Map([
  ['backup5', 5],
  ['backup50', 50],
]);
const backupLimitOf = (keys: Keys) => keys.map((key) => backupLimits.get(key)).find(Boolean) ?? 0;

/**
 * Saves a selection, reports it and sets the backup limit. False when it wasn't saved; rejects when only the limit
 * failed. The features show it after `refreshAppInstallInfo`.
 * @param bundleKey "custom" when the user composed the selection
 */
export async function saveServiceSelections(
  selectedServiceTypes: Keys,
  bundleKey: string,
  existingSelections: Keys,
): Promise<boolean> {
  if (!(await store.saveServiceSelections(selectedServiceTypes))) return false;
  analytics.trackEvent(
    ServiceSelectionCompleteEvent({
      bundleAnalyticsName: fetchBundle(bundleKey)?.analyticsName ?? 'Custom',
      selectedServices: analyticsNamesOf(selectedServiceTypes),
      removedServices: analyticsNamesOf(without(existingSelections, selectedServiceTypes)),
      addedServices: analyticsNamesOf(without(selectedServiceTypes, existingSelections)),
    }),
  );
  await store.updateBackupLimit(backupLimitOf(selectedServiceTypes));
  return true;
}

/** For a choice that the user makes: it counts as saved also when its backup limit wasn't. */
export const saveChoice = (...choice: Parameters<typeof saveServiceSelections>): Promise<boolean> =>
  saveServiceSelections(...choice).catch(() => true);

export async function applyDefaultBundle(): Promise<void> {
  const keys = serviceKeysOf(defaultBundle);
  await saveServiceSelections(keys, defaultBundle.key, keys);
  await refreshAppInstallInfo();
}

/** Whether the user is in the experiment and has yet to choose. */
export async function shouldLaunchDynamicBundle(): Promise<boolean> {
  try {
    const isInExperiment = (await getFeatures()).dynamicBundleFeature?.experiment;
    return isInExperiment === true && (await store.getServiceSelections()) === null;
  } catch {
    return false;
  }
}

/** Hands the gateway a selection that an earlier version kept on the phone. An unsent one waits for the next start. */
export async function migrateDynamicBundleUserIfNecessary(): Promise<void> {
  const keys = await store.getLocalServiceSelections();
  if (!keys?.length) return;
  const isSaved = await store.saveServiceSelections(keys);
  await refreshAppInstallInfo().catch(ignore);
  if (isSaved) await store.clearLocalServiceSelections();
}

/**
 * The saved selection as it was when the view first showed.
 * @offered No screen shows it.
 */
export function useServiceSelections(): Keys | null {
  const [keys] = useAnswer(store.getServiceSelections, null);
  return keys;
}
