/*
 * Gathers what analytics is told about the install from the store, the stored settings and the
 * features. An unregistered install gets a short record: tenant, experiment groups and, where its
 * carrier has one, a branding key. A registered one adds install, household, backup and bundle
 * values, and the contact fields beside them. The helpers return an empty record for what isn't
 * known, so spreading them adds no key.
 */
import { storageKeys } from '@/config/storageKeys';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { isAndroid } from '@/platform/operatingSystem';
import { storePromise } from '../appStore';
import { serviceNameOf } from '../bundles/serviceNames';
import { getCarrierId } from '../carrier';
import { getFeatures } from '../features/features';
import { BackupConfigPersistence } from '../storage/backupConfigPersistence';
import { getValue } from '../storage/storedValues';

type Properties = Record<string, unknown>;

/** What the analytics services are told about the user and the install. */
export interface AnalyticsProfile {
  properties: Properties;
  email?: string;
  phone?: string;
  userId?: string;
}

export async function getProperties(): Promise<AnalyticsProfile> {
  const store = await storePromise;
  // Awaited before the state is read, so a registration that changes while the features load is
  // seen in its later form.
  const bundle = await bundleProperties();
  const { registration, experiments } = store.getState();
  const properties: Properties = {
    'White labeled app key': whiteLabelConfiguration.whiteLabelKey,
    'White labeled app': whiteLabelConfiguration.whiteLabelName,
    'Experiment groups': experiments.groupIds,
  };
  if (!registration.registered) {
    const carrier = whiteLabelConfiguration.carriers[await getCarrierId()];
    // Without a branding key this is undefined or an empty string, and spreading either adds
    // nothing.
    const branding = carrier?.appBrandingKey && { 'Application branding key': carrier.appBrandingKey };
    return { properties: { ...properties, ...branding } };
  }

  const { appInstall } = registration;
  // Below the level 'user' there is no email or user id to send, but the phone number still goes
  // out.
  const user = registration.level === 'user' ? registration.user : undefined;
  return {
    properties: {
      ...properties,
      'App install id': appInstall.id,
      'Application branding': appInstall.appBrandingName,
      'Application branding key': appInstall.appBrandingKey,
      'Feature set': appInstall.featureSetName,
      'Feature set key': appInstall.featureSetKey,
      ...(await householdProperties()),
      ...(await backupProperties()),
      ...bundle,
    },
    email: user?.email,
    phone: appInstall.lineNumber ?? undefined,
    userId: user?.userId,
  };
}

/** Unreachable features leave these properties out; the others are still sent. */
async function bundleProperties(): Promise<Properties> {
  const feature = await getFeatures()
    .then((features) => features.dynamicBundleFeature)
    .catch(() => null);
  if (!feature) return {};
  return {
    'Dynamic bundling group': feature.experiment ? 'Experiment' : 'Control',
    'Dynamic bundling services': feature.selectedServices.map(serviceNameOf),
  };
}

async function householdProperties(): Promise<Properties> {
  const canInvite = await getValue(storageKeys.ACCOUNT_SHARING_CAN_INVITE_OTHERS_KEY);
  // Null means that nothing was stored, so no role is claimed. Any stored text other than 'true'
  // counts as 'Member'.
  return canInvite === null ? {} : { 'Household role': canInvite === 'true' ? 'Owner' : 'Member' };
}

async function backupProperties(): Promise<Properties> {
  const isSetUp = await BackupConfigPersistence.isBackupSetupComplete();
  if (!isSetUp) return {};
  const photos = await getValue(storageKeys.BACKGROUND_PHOTO_BACKUP_KEY);
  const schedule = await BackupConfigPersistence.getSchedule();
  // Without a schedule the type becomes '', which isn't in the list, so the backup counts as
  // disabled.
  const isScheduled = ['Daily', 'Weekly', 'Monthly'].includes(schedule?.type ?? '');
  // Spreading false adds no key: a photo setting that was never stored is left out, not reported
  // as 'Disabled'.
  return {
    ...(photos !== null && { 'Background photo backup': enabled(photos === 'true') }),
    ...(isAndroid && { 'Auto backup': enabled(isScheduled) }),
  };
}

const enabled = (isEnabled: boolean) => (isEnabled ? 'Enabled' : 'Disabled');
