import { readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';

const longName = /([\w.]+)(?:-[0-9a-f]{16})?-([0-9a-f]{8})[0-9a-f]{24}\.js/g;
const shorten = (text: string) => text.replace(longName, '$1-$2.js');

/**
 * Every script names all chunks that it may load, and their hashes don't compress: in full they weigh more than
 * most screens. Eight digits tell two versions of a chunk apart as well.
 */
export function shortenChunkNames(build: string): void {
  const folder = `${build}/_expo/static/js/web`;
  const chunks = readdirSync(folder);
  if (new Set(chunks.map(shorten)).size < chunks.length) throw new Error('Two chunks would have one name.');
  for (const file of [`${build}/index.html`, ...chunks.map((chunk) => `${folder}/${chunk}`)]) {
    writeFileSync(file, shorten(readFileSync(file, 'utf8')));
  }
  for (const chunk of chunks) renameSync(`${folder}/${chunk}`, `${folder}/${shorten(chunk)}`);
}
