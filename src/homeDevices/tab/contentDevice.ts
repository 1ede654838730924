import type { ContentDevice } from '@/config/contentItem';

export type TabDevice = Partial<
  Record<
    '__typename' | 'bestMake' | 'bestModel' | 'bestName' | 'bestType' | 'friendlyName' | 'name',
    string | null
  >
>;

/** Content is about the model, so the user's nickname has no part in it. */
export function contentDeviceOf({
  bestMake,
  bestModel,
  friendlyName,
  bestName,
  name,
}: TabDevice): ContentDevice {
  const brand = bestMake ?? '';
  const model = bestModel ?? '';
  return { brand, model, deviceName: friendlyName || bestName || name || `${brand} ${model}` };
}

/** A device of the home that is no phone. */
export const isGatewayDevice = ({ __typename, bestType }: TabDevice): boolean =>
  Boolean(__typename) && bestType !== 'MOBILE';
