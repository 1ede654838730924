/*
 * Lists what to start at each launch and what to start after registration. Each starter pairs a
 * name with a `start` function, and most import their module only inside it, so that loading this
 * list doesn't load the SDKs. Several starters are the same object in both lists, so their `start`
 * can run twice in one session if both lists do.
 */
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { initializeIntercom } from '@/services/analytics/initializeIntercom';
import { ignore } from '@/services/helpers/ignore';
import type { SdkStarter, SdkStarters } from '@/services/registration/startSteps';

/**
 * Read once at import; both lists are fixed from then on.
 */
const { isElectronicConsentEnabled } = whiteLabelConfiguration;
const paperless = () => import('@/Registration/sendPaperlessChoice');
const paperlessAtStart: SdkStarter = {
  name: 'paperless choice',
  // Returns the promise of the resending, so the starter finishes or fails with it.
  start: async (install) => (await paperless()).resendPaperlessChoice(install),
};
/**
 * Waits for the import but not for the sending. A failed import therefore still rejects `start`,
 * while a failed sending is ignored.
 */
const paperlessAfterRegistration: SdkStarter = {
  name: 'paperless choice',
  // Nothing waits for the gateway's answer; what it doesn't get is sent again at the next start.
  start: async (install) => void (await paperless()).sendPaperlessChoice(install).catch(ignore),
};

const deviceMetrics: SdkStarter = {
  name: 'device metrics',
  // Needs only `legacyDeviceId` of the installation that each `start` is given.
  start: async ({ legacyDeviceId }) =>
    (await import('@/diagnostics/initializeDiagnostics')).initializeDiagnostics(legacyDeviceId),
};

/**
 * Stands only in `atStart`, so registration alone doesn't start it.
 */
const deviceLock: SdkStarter = {
  name: 'device lock',
  start: async () => (await import('@/services/permissions/initializeDeviceLock')).initializeDeviceLock(),
};

const antivirus: SdkStarter = {
  name: 'antivirus',
  start: async () => (await import('@/security/initialiseAvastSDK')).initialiseAvastSDK(),
};

const backup: SdkStarter = {
  name: 'backup',
  start: async () => (await import('@/backup/initialiseCloudSDK')).initialiseCloudSDK(),
};

const protectionReport: SdkStarter = {
  name: 'protection report',
  start: async () =>
    (await import('@/extras/registerProtectionReportListener')).registerProtectionReportListener(),
};

/**
 * The SDKs of the features. One joins by its place in the order below, loaded when it starts:
 * `{ name: 'antivirus', start: async () => (await import('@/security/…')).initialiseAvastSDK() }`.
 */
export const sdkStarters: SdkStarters = {
  atStart: [
    {
      name: 'default service bundle',
      // First in the list, ahead of the features' own starters.
      start: async () => (await import('@/DynamicBundle/startDefaultBundle')).startDefaultBundle(),
    },
    deviceMetrics,
    deviceLock,
    { name: 'chat', start: () => initializeIntercom({ step: 'startup' }) },
    antivirus,
    backup,
    protectionReport,
    ...(isElectronicConsentEnabled ? [paperlessAtStart] : []),
  ],

  afterRegistration: [
    deviceMetrics,
    antivirus,
    backup,
    protectionReport,
    { name: 'chat', start: () => initializeIntercom({ step: 'appInstall' }) },
    {
      name: 'remote support',
      start: async () => (await import('@/techSupport/initializeTechSupport')).initializeTechSupport(),
    },
    ...(isElectronicConsentEnabled ? [paperlessAfterRegistration] : []),
  ],
};
