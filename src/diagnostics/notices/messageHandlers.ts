import { consentsMissing } from '@/services/consent/consents';
import type { DeviceCommandMessage } from '../commands/command';
import { handleDeviceCommandMessage, isDeviceCommand } from '../commands/deviceCommands';
import { runOnce } from '../commands/runOnce';
import { FirebaseBackgroundMessageTask } from './backgroundMessageTask';
import { handleNotification } from './handleNotification';
import type { OpenedNotice } from './openedNotice';

// Nothing happens on a phone whose user still has to give a consent.

const runsCommands =
  (run: (message: { data: DeviceCommandMessage }) => Promise<unknown>) =>
  async (message: OpenedNotice): Promise<void> => {
    if (!isDeviceCommand(message) || (await consentsMissing())) return;
    await runOnce(message, message.data.type, () => run(message));
  };

export const onBackgroundMessageReceived = runsCommands(({ data }) => handleDeviceCommandMessage(data));

export const onBackgroundTask = runsCommands(FirebaseBackgroundMessageTask);

export async function openNotice(notice: OpenedNotice): Promise<void> {
  if (notice.data && !(await consentsMissing())) handleNotification(notice);
}
