import { readdirSync } from 'node:fs';
import type { Context } from '../core/context.ts';
import { lookUp } from '../core/lookUp.ts';
import { pictureIn } from '../core/pictureIn.ts';

/** For whatever is trending. The app has them too, for when this server is silent. */
const scenes = 'src/content/images/yvk/content/trending';
/** For the pages, by what they are about. */
const topics = 'backend/content/trending';
const address = 'yvk/content/trending/';

/** The static assets: the pictures for trending content, and the index of those that fit any of it. */
export function trendingPictures({ path }: Context): Response | null {
  if (path === `${address}index.json`) return Response.json(readdirSync(scenes).sort());
  if (!path.startsWith(address)) return null;
  const name = path.slice(address.length);
  return pictureIn(scenes, name) ?? pictureIn(topics, name);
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
