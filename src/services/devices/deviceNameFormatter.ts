import { VLQ_SUFFIX, vlqFormatter } from './vlqFormatter';

/** What a connected device may be called by. `bestType` is a code such as "STREAMING_DONGLE". */
export type NamedDevice = Partial<
  Record<
    'nickname' | 'bestName' | 'friendlyName' | 'bestMake' | 'bestModel' | 'vendor' | 'bestType',
    string | null
  >
>;

const ipAddress = /\d+\.\d+\.\d+\.\d+/;

function ownName({ nickname, bestName }: NamedDevice): string | undefined {
  if (typeof nickname === 'string') return nickname;
  if (!bestName || ipAddress.test(bestName)) return undefined;
  return bestName.endsWith(VLQ_SUFFIX) ? vlqFormatter(bestName) : bestName;
}

const typeInWords = (type: string) => (type.charAt(0) + type.slice(1).toLowerCase()).replaceAll('_', ' ');

function genericName({ friendlyName, bestMake, bestModel, vendor, bestType }: NamedDevice): string {
  if (friendlyName) return friendlyName;
  const model = bestModel ? bestModel.replace('PRO', 'Pro') : typeInWords(bestType ?? '');
  if (bestMake && bestModel?.includes(bestMake)) return model;
  return [bestMake || vendor, model].filter(Boolean).join(' ');
}

/** The name to show. With `isUserName`, what the user or the network calls the device comes first. */
export const deviceNameFormatter = (device: NamedDevice, isUserName = false): string =>
  (isUserName ? ownName(device) : undefined) ?? genericName(device);
