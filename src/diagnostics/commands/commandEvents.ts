import type { AnalyticsEvent } from '@/services/analytics/events';
import { type DeviceCommand, opensScreen } from './command';

function nameOf(command: DeviceCommand): string | undefined {
  if (command.type === 'LockDeviceCommand') return 'Lock device';
  if (command.type !== 'ChangeSettingCommand') return undefined;
  return opensScreen(command) ? 'Launch screen' : 'Change setting';
}

const commandEvent =
  (name: string) =>
  (command: DeviceCommand): AnalyticsEvent => ({ name, extras: { Which: nameOf(command) } });

export const DeviceCommandNotificationSentEvent = commandEvent('Device command notification sent');
export const DeviceCommandNotificationTappedEvent = commandEvent('Device command notification tapped');

export function DeviceCommandProcessedEvent(
  command: DeviceCommand,
  result: 'Canceled' | 'Succeeded' | 'Failed',
): AnalyticsEvent {
  const { key, raw_value, value_type } = command.extras;
  const subject = opensScreen(command)
    ? { Screen: raw_value }
    : { Setting: key, Value: value_type === 'Boolean' ? raw_value === 1 : raw_value };
  return { name: 'Device command processed', extras: { Which: nameOf(command), Result: result, ...subject } };
}
