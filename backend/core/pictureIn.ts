import { readdirSync, readFileSync } from 'node:fs';

/** The PNG file of that name. The name comes from a request, so only one that the folder lists is read. */
export function pictureIn(folder: string, name: string): Response | null {
  if (!readdirSync(folder).includes(name)) return null;
  return new Response(new Uint8Array(readFileSync(`${folder}/${name}`)), {
    headers: { 'content-type': 'image/png', 'cache-control': 'max-age=3600' },
  });
}
