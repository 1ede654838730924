import type { SettingCommand } from '@/platform/deviceAdmin';
import { isRecord, parseJson } from '@/services/helpers/json';

/** The data of a push message by which a customer service representative acts on the phone. */
export interface DeviceCommandMessage extends Record<string, unknown> {
  type: string;
  /** A record as JSON text; inside a notice it may be the record itself. */
  extras?: unknown;
}

/** Never log one: that of a lock holds the password. */
export interface DeviceCommand extends Record<string, unknown> {
  type: string;
  extras: SettingCommand['extras'] & { password?: unknown; message?: unknown };
}

/** Push messages hold records as JSON text. */
export const recordOf = (value: unknown): Record<string, unknown> | undefined =>
  isRecord(value) ? value : parseJson(typeof value === 'string' ? value : null, isRecord, undefined);

export function commandOf(message: DeviceCommandMessage): DeviceCommand {
  const extras = message.extras ? recordOf(message.extras) : {};
  // The parser's own failure would quote the text.
  if (!extras) throw new Error('[Remote Support] The extras of a command are no JSON record');
  if (extras.value_type !== 'Boolean' || opensScreen({ extras })) return { ...message, extras };
  // The user is asked about exactly the value that the phone gets.
  const isOn = extras.raw_value === 1 || extras.raw_value === '1';
  return { ...message, extras: { ...extras, raw_value: isOn ? 1 : 0 } };
}

export const opensScreen = ({ extras }: Pick<DeviceCommand, 'extras'>) => extras.key === 'launch_screen';
