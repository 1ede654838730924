/*
 * Makes the analytics events for the cards of the tools screen. useToolOpeners keeps most of these
 * factories uncalled in its table and runs one at the tap.
 */
import { plainEvent } from '@/services/analytics/eventMakers';
import type { AnalyticsEvent } from '@/services/analytics/events';

const QuenbyToolOpenedEvent = (which: string): AnalyticsEvent => ({
  name: 'Quenby tool opened',
  extras: { Which: which },
});

export const StorageManagerOpenedEvent = () => QuenbyToolOpenedEvent('Storage manager');
export const FindMyDeviceOpenedEvent = () => QuenbyToolOpenedEvent('Find my device');
/**
 * The text sent has one 'Up' less than the constant, and the test of the tools screen looks for
 * exactly this text.
 */
export const SetUpAutoBackUpNowTappedEvent = plainEvent('SetUpAutoBackNow tapped');
export const AntivirusTappedEvent = plainEvent('Antivirus tapped');
export const WebshieldTappedEvent = plainEvent('Web shield tapped');
export const SecureBackupTappedEvent = plainEvent('Secure backup tapped');
export const WiFiSecurityTappedEvent = plainEvent('Wi-Fi security tapped');
/** @offered No tool sends it. */
export const QuenbyIdTappedEvent = plainEvent('Quenby id tapped');
export const SpeedCheckTappedEvent = plainEvent('Speed check tapped');
