import { gzipSync } from 'node:zlib';
import type { Page, Response } from '@playwright/test';

export interface Load {
  /** Milliseconds until the screen shows. */
  time: number;
  /** Bytes of gzipped script that have been asked for by then. */
  scriptUntilShown: number;
  /** The same a second later, with the screen's pictures and all that starts behind it. */
  script: number;
}

/** Runs in the page before any of its scripts, and looks at every frame. */
function watchFor(text: string): void {
  const wanted = new RegExp(text);
  const shown = new Promise<number>((done) => {
    const look = () => {
      if (wanted.test(document.querySelector('#root')?.textContent ?? '')) done(performance.now());
      else requestAnimationFrame(look);
    };
    look();
  });
  const never = new Promise((_, fail) => setTimeout(fail, 20_000, new Error(`"${text}" never showed.`)));
  Object.assign(window, { shown: Promise.race([shown, never]) });
}

/** Opens an address in a new page, until the text that only the awaited screen has. It closes the page. */
export async function load(page: Page, address: string, text: RegExp): Promise<Load> {
  const scripts: Response[] = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response);
  });
  await page.addInitScript(watchFor, text.source);
  await page.goto(address);
  const time = await page.evaluate<number>('window.shown');
  await page.waitForTimeout(1000);
  const early = await page.evaluate(
    (until) =>
      performance
        .getEntriesByType('resource')
        .filter(({ startTime }) => startTime <= until)
        .map(({ name }) => name),
    time,
  );
  const [script, scriptUntilShown] = await Promise.all([
    weigh(scripts),
    weigh(scripts.filter((answer) => early.includes(answer.url()))),
  ]);
  await page.close();
  return { time, script, scriptUntilShown };
}

async function weigh(scripts: Response[]): Promise<number> {
  const sizes = await Promise.all(scripts.map(async (answer) => gzipSync(await answer.body()).length));
  return sizes.reduce((sum, size) => sum + size, 0);
}
