/*
 * Makes the analytics events for taps on the tools. The exports are factories, so an event comes
 * into being only when one is called. Two of them share a name and differ in the extra called
 * Which.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';

const plain = (name: string) => (): AnalyticsEvent => ({ name });

const QuenbyToolOpenedEvent = (which: string): AnalyticsEvent => ({
  name: 'Quenby tool opened',
  extras: { Which: which },
});

export const StorageManagerOpenedEvent = () => QuenbyToolOpenedEvent('Storage manager');
export const FindMyDeviceOpenedEvent = () => QuenbyToolOpenedEvent('Find my device');
export const SetUpAutoBackUpNowTappedEvent = plain('SetUpAutoBackNow tapped');
export const AntivirusTappedEvent = plain('Antivirus tapped');
export const WebshieldTappedEvent = plain('Web shield tapped');
export const SecureBackupTappedEvent = plain('Secure backup tapped');
export const WiFiSecurityTappedEvent = plain('Wi-Fi security tapped');
export const SpeedCheckTappedEvent = plain('Speed check tapped');
