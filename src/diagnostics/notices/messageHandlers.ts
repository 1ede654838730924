import { consentsMissing } from '@/services/consent/consents';
import { handleDeviceCommandMessage, isDeviceCommand } from '../commands/deviceCommands';
import { handleNotification } from './handleNotification';
import type { OpenedNotice } from './openedNotice';

// Nothing happens on a phone whose user still has to give a consent.

export async function onBackgroundMessageReceived(message: OpenedNotice): Promise<void> {
  if (isDeviceCommand(message) && !(await consentsMissing())) await handleDeviceCommandMessage(message.data);
}

export async function openNotice(notice: OpenedNotice): Promise<void> {
  if (notice.data && !(await consentsMissing())) handleNotification(notice.data);
}
