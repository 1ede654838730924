import { QuenbyDiagnostics } from '@/platform/deviceAdmin';

/** The data of a push message by which a customer service representative acts on the phone. */
export interface DeviceCommandMessage extends Record<string, unknown> {
  type: string;
  /** A record as JSON text. */
  extras?: string;
}

export function isDeviceCommand(message: {
  data?: Record<string, unknown>;
}): message is { data: DeviceCommandMessage } {
  const type = message.data?.type;
  return typeof type === 'string' && type.toLowerCase().includes('command');
}

/** Runs a command and resolves with its result; one that the app doesn't know has no effect and gives false. */
export async function handleDeviceCommandMessage({ type, extras }: DeviceCommandMessage): Promise<boolean> {
  const details = JSON.parse(extras || '{}') as Record<string, unknown>;
  return type === 'LockCommand' ? processLockCommand(details) : false;
}

async function processLockCommand({ password, message }: Record<string, unknown>): Promise<boolean> {
  if (typeof password !== 'string') {
    throw new Error('[Remote Support] Device lock command does not contain extras as expected');
  }
  return QuenbyDiagnostics.performLock(password, String(message ?? ''));
}
