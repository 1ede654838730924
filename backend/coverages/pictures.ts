import { readdirSync, readFileSync } from 'node:fs';
import type { Context } from '../core/context.ts';

const folder = 'backend/coverages/pictures';

export function coveragePictures({ path }: Context): Response | null {
  if (!readdirSync(folder).includes(path)) return null;
  return new Response(new Uint8Array(readFileSync(`${folder}/${path}`)), {
    headers: { 'content-type': 'image/png', 'cache-control': 'max-age=3600' },
  });
}

export const pictureAddress = (name: string, { base }: Context): string =>
  new URL(`coverages/${name}.png`, base).href;
