import { whileOffered } from './whileOffered';

/** What features hear on every screen, one line each: a component that draws nothing and calls their hooks. */
const listeners = {
  antivirus: whileOffered(
    'avastFeature',
    async () => (await import('@/security/AntivirusListeners')).AntivirusListeners,
  ),
  wifiSecurity: whileOffered(
    'avastWifiSecurityFeature',
    async () => (await import('@/security/WifiSecurityListeners')).WifiSecurityListeners,
  ),
  backup: whileOffered(
    'synchronossFeature',
    async () => (await import('@/backup/BackupListeners')).BackupListeners,
  ),
};

export const RootListeners = () =>
  Object.entries(listeners).map(([name, Listener]) => <Listener key={name} />);
