/*
 * Finds a browser for the scripts that draw pictures. A caller gets the path of a program that can
 * be run, or the process ends with status 1.
 */
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

/** The installed Chromium: the one that CHROMIUM names, or one on the PATH. */
export function findChromium(): string {
  const named = process.env.CHROMIUM;
  const onPath = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder: string) =>
      ['chromium', 'chromium-browser', 'google-chrome'].map((name) => join(folder, name)),
    );
  // Where CHROMIUM is set, the PATH isn't searched, even if the named program can't be run.
  const found = (named ? [named] : onPath).find(isProgram);
  if (found) return found;
  console.error(
    named
      ? `CHROMIUM names ${named}, which can't be run.`
      : 'No Chromium on the PATH. On Debian: apt-get install chromium. Elsewhere: CHROMIUM=/path/to/chrome',
  );
  process.exit(1);
}

function isProgram(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
