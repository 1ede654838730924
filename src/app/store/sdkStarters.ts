import { initializeIntercom } from '../../services/analytics/initializeIntercom';
import type { SdkStarters } from '../../services/registration/sdkStarters';

/**
 * The SDKs of the features. One joins by its place in the order below, loaded when it starts:
 * `{ name: 'antivirus', start: async () => (await import('../../antivirus/…')).initialiseAvastSDK() }`.
 */
export const sdkStarters: SdkStarters = {
  // default service bundle, device metrics, device lock, chat, antivirus, backup, protection report
  atStart: [{ name: 'chat', start: () => initializeIntercom({ step: 'startup' }) }],

  // device metrics, antivirus, backup, protection report, chat, remote support, paperless consent
  afterRegistration: [{ name: 'chat', start: () => initializeIntercom({ step: 'appInstall' }) }],
};
