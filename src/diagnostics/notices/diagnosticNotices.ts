import { alertsPath, homePath, shareCommandPath } from '@/config/linkPaths';
import type { DeviceAlert } from '@/platform/metricsSdk';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { AlertNotificationTappedEvent } from '../alertEvents';
import { linkNameOf } from '../availableAlerts';
import { commandOf, type DeviceCommandMessage, recordOf } from '../commands/command';
import { DeviceCommandNotificationTappedEvent } from '../commands/commandEvents';
import { askToChangeSetting, handleDeviceCommandMessage } from '../commands/deviceCommands';
import { runOnce } from '../commands/runOnce';
import { NotificationGroup } from './notificationGroup';
import type { OpenedNotice } from './openedNotice';
import { openPath } from './openPath';

type Fields = Record<string, unknown>;

const messageIn = (field: unknown) => recordOf(field) as DeviceCommandMessage | undefined;

export function handleDiagnosticNotification(notice: OpenedNotice): void {
  const { data = {} } = notice;
  if (!data.type || !data.group) return;
  if (data.group === NotificationGroup.alerts) openAlert(data);
  else if (data.group === NotificationGroup.commands) followCommand(notice, data);
  else openPath('', homePath);
}

function openAlert(fields: Fields): void {
  const alert = recordOf(fields.alert) as DeviceAlert | undefined;
  if (!alert) return;
  analytics.trackEvent(AlertNotificationTappedEvent(alert));
  openPath(alertsPath + linkNameOf(fields.type), homePath, recordOf(alert.data));
}

function followCommand(notice: OpenedNotice, fields: Fields): void {
  const named = messageIn(fields.command);
  if (!named) return;
  const command = commandOf(named);
  analytics.trackEvent(DeviceCommandNotificationTappedEvent(command));
  const toRun = messageIn(recordOf(fields.commandData)?.command);
  if (fields.type === 'share') openPath(shareCommandPath, homePath, recordOf(fields.screenParams));
  else if (toRun) runOnce(notice, toRun.type, () => handleDeviceCommandMessage(toRun)).catch(ignore);
  else if (fields.type === 'settings') askToChangeSetting(command);
}
