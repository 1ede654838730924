import type { AnalyticsEvent } from '@/services/analytics/events';

export interface NamedCommand {
  type?: string;
  extras?: { key?: string };
}

function nameOf({ type, extras }: NamedCommand): string | undefined {
  if (type === 'LockDeviceCommand') return 'Lock device';
  if (type !== 'ChangeSettingCommand') return undefined;
  return extras?.key === 'launch_screen' ? 'Launch screen' : 'Change setting';
}

export const DeviceCommandNotificationTappedEvent = (command: NamedCommand): AnalyticsEvent => ({
  name: 'Device command notification tapped',
  extras: { Which: nameOf(command) },
});
