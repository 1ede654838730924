import { readdirSync } from 'node:fs';
import type { Context } from '../core/context.ts';
import { lookUp } from '../core/lookUp.ts';
import { pictureIn } from '../core/pictureIn.ts';

const folder = 'backend/content/trending';
const address = 'yvk/content/trending/';

/** The static assets: the pictures for trending content, and their index. */
export function trendingPictures({ path }: Context): Response | null {
  if (path === `${address}index.json`) return Response.json(readdirSync(folder).sort());
  return path.startsWith(address) ? pictureIn(folder, path.slice(address.length)) : null;
}

const pictureByTopic: Record<string, string> = {
  PHOTOGRAPHY: 'camera',
  VIDEO_PRODUCTION: 'camera',
  TRAVEL: 'balloons',
  FITNESS: 'trail',
  FAMILY: 'street',
  MOVIES: 'living-room',
  GAMING: 'living-room',
};

export const pictureFor = (topic: string | undefined, base: URL): string =>
  new URL(`assets/${address}${lookUp(pictureByTopic, topic ?? '') ?? 'desk'}.png`, base).href;
