import { localize } from '@/localization/localize';
import { QuenbyDiagnostics } from '@/platform/deviceAdmin';
import { messageForError } from '@/services/account/authErrors';
import { analytics } from '@/services/analytics/analytics';
import { showBlockingAlert } from '@/ui/alerts/showBlockingAlert';
import { NotificationGroup } from '../notices/notificationGroup';
import { sendLocalNotification } from '../notices/sendLocalNotification';
import { type DeviceCommand, opensScreen } from './command';
import { DeviceCommandNotificationSentEvent, DeviceCommandProcessedEvent } from './commandEvents';

const label = localize('LABEL');

async function requestText(command: DeviceCommand): Promise<string> {
  const { key, raw_value, value_type } = command.extras;
  if (!key) return label('A Customer Service Representative is requesting to change some your settings.');
  if (opensScreen(command)) {
    const screen = await QuenbyDiagnostics.getSettingScreenName(raw_value);
    return `${label('A Customer Service Representative is requesting to open the ')}${screen}${label(' settings screen.')}`;
  }
  const name = await QuenbyDiagnostics.getSettingName(key);
  if (value_type !== 'Boolean') {
    return `${label('A Customer Service Representative is requesting to change')} ${name}${label(' to ')}${raw_value}.`;
  }
  const state = raw_value === 1 ? label('ON') : label('OFF');
  return `${label('A Customer Service Representative is requesting to turn')} ${name} ${state}.`;
}

async function apply(command: DeviceCommand): Promise<boolean> {
  try {
    if (!QuenbyDiagnostics.processCommands) throw new Error('processCommands method not supported');
    return await QuenbyDiagnostics.processCommands([command]);
  } catch (error) {
    showBlockingAlert(label('Setting change failed'), messageForError(error) ?? '-', {
      text: localize('BUTTON')('Ok'),
      style: 'cancel',
    });
    return false;
  }
}

/** Nothing changes until the user allows it. Resolves once the question is shown. */
export async function processChangeSettingsCommandInForeground(command: DeviceCommand): Promise<void> {
  const cancel = () => analytics.trackEvent(DeviceCommandProcessedEvent(command, 'Canceled'));
  const allow = async () =>
    analytics.trackEvent(
      DeviceCommandProcessedEvent(command, (await apply(command)) ? 'Succeeded' : 'Failed'),
    );
  showBlockingAlert(
    'Remote settings change',
    await requestText(command),
    { text: 'Cancel', style: 'cancel', onPress: cancel },
    { text: 'Allow', onPress: allow },
  );
}

/** Leaves a notice; whoever opens it is asked. */
export async function processChangeSettingCommandInBackground(command: DeviceCommand): Promise<void> {
  sendLocalNotification({
    title: localize('TITLE')('Remote settings change'),
    message: await requestText(command),
    channelId: 'Remote Support',
    uniqueId: 1,
    data: { type: 'settings', group: NotificationGroup.commands, command },
  });
  analytics.trackEvent(DeviceCommandNotificationSentEvent(command));
}
