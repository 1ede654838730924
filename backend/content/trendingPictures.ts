import { readdirSync, readFileSync } from 'node:fs';
import type { Context } from '../core/context.ts';
import { lookUp } from '../core/lookUp.ts';

const folder = 'backend/content/trending';
const address = 'yvk/content/trending/';

/** The static assets: the pictures for trending content, and their index. */
export function trendingPictures({ path }: Context): Response | null {
  const names = readdirSync(folder).sort();
  if (path === `${address}index.json`) return Response.json(names);
  const name = names.find((known) => path === address + known);
  if (!name) return null;
  return new Response(new Uint8Array(readFileSync(`${folder}/${name}`)), {
    headers: { 'content-type': 'image/png', 'cache-control': 'max-age=3600' },
  });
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
