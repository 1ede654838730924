import { storageKeys } from '@/config/storageKeys';
import { BackupSdk } from '@/platform/backupSdk';
import { RNIntercom } from '@/platform/chat';
import { MalwareSDK } from '@/platform/malwareSdk';
import { QuenbySdk } from '@/platform/metricsSdk';
import { isAndroid, isIOS } from '@/platform/operatingSystem';
import { Mixpanel } from '@/platform/productAnalytics';
import { WebShield } from '@/platform/webShield';
import { webViewData } from '@/platform/webViewData';
import { AvastWifiSecuritySdk } from '@/platform/wifiSecurity';
import { mixpanelAnalyticsTracker } from '@/services/analytics/mixpanelAnalyticsTracker';
import { ignore } from '@/services/helpers/ignore';
import type { SdkStopper, SdkTeardown } from '@/services/registration/ending';
import { getValue, storeValue } from '@/services/storage/storedValues';

const deviceMetrics: SdkStopper = {
  name: 'device metrics',
  async stop() {
    if (!(await QuenbySdk.isInitialized())) return;
    QuenbySdk.disableBackgroundMonitoring().catch(ignore);
    QuenbySdk.disableMetricsCollection().catch(ignore);
  },
};

/** An opt-out alone keeps the identity, for the day on which the same user consents again. */
const analyticsIdentity: SdkStopper = {
  name: 'analytics identity',
  async stop() {
    await mixpanelAnalyticsTracker.initializeIfNeeded();
    // Somebody may have registered while the SDK was silent.
    if (await getValue(storageKeys.appInstallId)) return;
    await new Mixpanel().reset();
    await storeValue(storageKeys.mixpanelDistinctId, null);
  },
};

/** The next user hasn't said that these are safe. */
const trustedNetworks: SdkStopper = {
  name: 'trusted networks',
  async stop() {
    const networks = await AvastWifiSecuritySdk.getWhitelistedSSIDs();
    await Promise.all(networks.map((ssid) => AvastWifiSecuritySdk.deleteWhitelistedSSID(ssid)));
  },
};

const smsRole = {
  name: 'SMS role',
  stop: async () => (await import('@/backup/forgetBackupUser')).returnSmsRole(),
};

const contentClient = {
  name: 'content client',
  stop: async () => (await import('@/contentSdk/QuenbyContent')).QuenbyContent.reset(),
};

/**
 * What a sign-out and a forced unregistering stop and forget; loaded when a registration ends. A feature joins by
 * its place in the order below: `{ name: 'content', stop: async () => (await import('@/content/…')).reset() }`.
 * A step may run twice, and where its SDK was never started.
 */
export const sdkTeardown: SdkTeardown = {
  atOnce: [
    ...(isIOS ? [{ name: 'web protection', stop: () => WebShield.removeVPNProfile() }] : []),
    contentClient,
    {
      name: 'backup screens',
      stop: async () => (await import('@/backup/forgetBackupUser')).forgetBackupUser(),
    },
  ],

  beforeWipe: [
    ...(isAndroid ? [deviceMetrics, { name: 'antivirus', stop: () => MalwareSDK.deinit() }] : []),
    { name: 'backup user', stop: () => BackupSdk.logout() },
    { name: 'backup', stop: () => BackupSdk.deinitSDK() },
  ],

  afterWipe: [
    analyticsIdentity,
    {
      name: 'metrics client',
      stop: async () => (await import('@/diagnostics/sdkClientId')).forgetSentClientId(),
    },
    {
      name: 'active device',
      stop: async () => (await import('@/services/devices/activeDevice')).resetActiveDevice(),
    },
    ...(isAndroid ? [trustedNetworks, smsRole] : []),
    { name: 'findings', stop: async () => (await import('@/security/forgetFindings')).forgetFindings() },
    {
      name: 'viewed offers',
      stop: async () => (await import('@/QBHPlusMobile/offersViewed')).offersViewed.clear(),
    },
    { name: 'chat', stop: () => RNIntercom.logout() },
    { name: 'web sessions', stop: () => webViewData.clear() },
    { name: 'background work of the backup', stop: () => BackupSdk.closeApp() },
  ],
};
