import { linkPaths } from '@/config/linkPaths';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import type { DeviceAlert } from '@/platform/metricsSdk';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { AlertNotificationTappedEvent } from '../alerts/alertEvents';
import { DeviceCommandNotificationTappedEvent, type NamedCommand } from '../commands/commandEvents';
import { type DeviceCommandMessage, handleDeviceCommandMessage } from '../commands/deviceCommands';
import { handleDeeplink } from '../handleDeeplink';
import {
  AutoBackupNotificationTapEvent,
  InProgressBackupNotificationTapEvent,
  InProgressRestoreNotificationTapEvent,
} from './noticeEvents';

export type NoticeFields = Record<string, unknown>;

const scheme = whiteLabelConfiguration.deepLinkSchema;
const extras = scheme + linkPaths.extras;
const home = scheme + linkPaths.home;

/** Leaves the signs that a link may hold, but for those that would end the value or change it. */
const encode = (value: unknown) => encodeURI(String(value)).replace(/[&+#]/g, encodeURIComponent);

/** An empty link leads to the fallback. */
function open(link: string, fallback: string, parameters: object = {}): void {
  const query = Object.entries(parameters).map(([name, value]) => `${encode(name)}=${encode(value)}`);
  handleDeeplink([encodeURI(link), query.join('&')].filter(Boolean).join('?'), fallback).catch(ignore);
}

export function handleBackupNotification({ type, group, action = '' }: NoticeFields): void {
  if (!type) return;
  let link = '';
  if (group === 'backup') {
    link = `${extras}backup/${type}?action=${action}`;
    const isReminder = action === 'start-backup';
    analytics.trackEvent(
      isReminder ? AutoBackupNotificationTapEvent() : InProgressBackupNotificationTapEvent(),
    );
  } else if (group === 'restore') {
    link = `${extras}restore/${action}`;
    analytics.trackEvent(InProgressRestoreNotificationTapEvent());
  }
  open(link, extras);
}

export function handleDiagnosticNotification(fields: NoticeFields): void {
  const { type, group } = fields;
  if (!type || !group) return;
  if (group === 'alerts') openAlert(fields);
  else if (group === 'commands') followCommand(fields);
  else open('', home);
}

function openAlert(fields: NoticeFields): void {
  const alert = record<DeviceAlert>(fields.alert);
  if (!alert) return;
  analytics.trackEvent(AlertNotificationTappedEvent(alert));
  open(`${scheme}${linkPaths.alerts}${fields.type}`, home, alert.data);
}

function followCommand(fields: NoticeFields): void {
  const command = record<NamedCommand>(fields.command);
  if (!command) return;
  analytics.trackEvent(DeviceCommandNotificationTappedEvent(command));
  if (fields.type === 'share') {
    open(`${home}commands/share`, home, record(fields.screenParams));
  } else {
    const toRun = record<{ command?: DeviceCommandMessage }>(fields.commandData)?.command;
    if (toRun) handleDeviceCommandMessage(toRun).catch(ignore);
  }
}

export function handleWifiSecurityNotification({ type, group }: NoticeFields): void {
  if (type) open(`${extras}${group}/${type}/:SecurityScanResult`, extras);
}

export function handleWebShieldNotification({ type }: NoticeFields): void {
  if (type) open(scheme + linkPaths.safeBrowsing, `${scheme}features/`);
}

/** Push messages hold records as JSON text. */
const record = <Value extends object>(value: unknown): Value | undefined =>
  (typeof value === 'string' && value ? JSON.parse(value) : value) || undefined;
