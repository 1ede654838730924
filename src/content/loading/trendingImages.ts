import { Image, type ImageSourcePropType } from 'react-native';
import type { TrendingContentItemImage } from '@/config/contentItem';
import { STATIC_ASSETS_BASE_URL } from '@/config/environment';
import { RNSecureRandomNumber } from '@/platform/secureRandom';
import { isListOf, isString } from '@/services/helpers/json';
import { withTimeLimit } from '@/services/helpers/withTimeLimit';

const builtInPictures: ImageSourcePropType[] = [
  require('../images/yvk/content/trending/default-00.png'),
  require('../images/yvk/content/trending/default-01.png'),
  require('../images/yvk/content/trending/default-02.png'),
  require('../images/yvk/content/trending/default-03.png'),
  require('../images/yvk/content/trending/default-04.png'),
  require('../images/yvk/content/trending/default-05.png'),
];

/** A phone's bundle holds a number for each asset, a browser's its address. */
function addressOf(asset: ImageSourcePropType | string): string {
  if (typeof asset === 'string') return asset;
  return (
    (typeof asset === 'number' ? Image.resolveAssetSource(asset) : (asset as { uri?: string }))?.uri ?? ''
  );
}

export const getUrlsForLocalImages = (): string[] => builtInPictures.map(addressOf);

const remoteFolder = `${STATIC_ASSETS_BASE_URL}/yvk/content/trending`;

/** The address of a built-in picture changes with each installed version; this finds today's for an earlier one. */
export function currentAddressOf(picture: string): string {
  if (STATIC_ASSETS_BASE_URL && picture.startsWith(remoteFolder)) return picture;
  // Android drops the hyphen.
  const number = /default-?(\d\d)/.exec(picture)?.[1];
  return getUrlsForLocalImages()[Number(number)] ?? picture;
}

const isValidJson = isListOf(isString);

/** Content waits for the pictures, so a silent server gets little time. */
const INDEX_TIME_LIMIT = 3000;

async function getUrlsForRemoteImages(): Promise<string[]> {
  if (!STATIC_ASSETS_BASE_URL) return [];
  const index = fetch(`${remoteFolder}/index.json`).then((response): Promise<unknown> => response.json());
  const names = await withTimeLimit(index, INDEX_TIME_LIMIT).catch(() => undefined);
  return isValidJson(names) ? names.map((name) => `${remoteFolder}/${name}`) : [];
}

/** A fraction from 0 to 1. */
const generateRandomNumber = (): Promise<number | undefined> =>
  RNSecureRandomNumber.generateRandomValue().catch((error) => void console.error(error));

export interface TrendingContentItemImageGateway {
  getTrendingContentItemImages(): Promise<TrendingContentItemImage[]>;
}

/** The content server sends no pictures, so trending items get general ones, from a random start. */
export class TrendingContentItemImageGatewayImpl implements TrendingContentItemImageGateway {
  async getTrendingContentItemImages(): Promise<TrendingContentItemImage[]> {
    const local = getUrlsForLocalImages();
    const remote = await getUrlsForRemoteImages();
    const chosen = remote.length >= local.length ? remote : local;
    const fraction = await generateRandomNumber();
    if (fraction == null) return [];
    const start = Math.floor(fraction * chosen.length);
    return [...chosen.slice(start), ...chosen.slice(0, start)].map((url, index) => ({
      url,
      fallbackUrl: local[index % local.length] ?? url,
    }));
  }
}
