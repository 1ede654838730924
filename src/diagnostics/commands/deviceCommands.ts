import { QuenbyDiagnostics } from '@/platform/deviceAdmin';
import { messageForError } from '@/services/account/authErrors';
import { ignore } from '@/services/helpers/ignore';
import { processCheckinCommand } from '../checkin';
import {
  processChangeSettingCommandInBackground,
  processChangeSettingsCommandInForeground,
} from './changeSetting';
import { commandOf, type DeviceCommand, type DeviceCommandMessage } from './command';

export function isDeviceCommand<Message extends { data?: Record<string, unknown> }>(
  message: Message | undefined,
): message is Message & { data: DeviceCommandMessage } {
  const type = message?.data?.type;
  return typeof type === 'string' && type.toLowerCase().includes('command');
}

/** Runs a command and resolves with its result; one that the app doesn't know has no effect and gives false. */
export async function handleDeviceCommandMessage(
  message: DeviceCommandMessage,
  isInBackground = false,
): Promise<boolean | undefined> {
  const command = commandOf(message);
  switch (command.type) {
    case 'LockCommand':
      return processLockCommand(command);
    case 'CheckinCommand':
      return processCheckinCommand();
    case 'ChangeSettingCommand':
      if (!isInBackground) return askToChangeSetting(command);
      // Android may end the app as soon as this has resolved.
      await processChangeSettingCommandInBackground(command).catch(ignore);
      return undefined;
    default:
      return false;
  }
}

/** Doesn't wait for the user. */
export function askToChangeSetting(command: DeviceCommand): true {
  processChangeSettingsCommandInForeground(command).catch((error) =>
    console.error('Failed to process ChangeSettingCommand ', messageForError(error)),
  );
  return true;
}

async function processLockCommand({ extras: { password, message } }: DeviceCommand): Promise<boolean> {
  // Nobody could open a phone that was locked without a password.
  if (typeof password !== 'string' || !password) {
    throw new Error('[Remote Support] Device lock command does not contain extras as expected');
  }
  return QuenbyDiagnostics.performLock(password, String(message ?? ''));
}
