// The first load against a bare skeleton of the same libraries: `npm run measure`.
import { resolve } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type Browser, chromium, type Response } from '@playwright/test';
import { findChromium } from './chromium.ts';
import { exportBundles } from './exportBundles.ts';
import { backendPort, needPorts, port } from './ports.ts';
import { answers, run, stopAll } from './processes.ts';
import { serveBuild } from './serveBuild.ts';

const runs = 9;
const limit = 1.3;

interface Load {
  /** Bytes of gzipped script that the first screen loads. */
  script: number;
  /** Milliseconds until the first screen shows. */
  time: number;
}

async function load(browser: Browser, address: string): Promise<Load> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const scripts: Response[] = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response);
  });
  await page.goto(address);
  const time = await page.evaluate(
    () =>
      new Promise<number>((done) => {
        const look = () => {
          if (document.querySelector('#root')?.textContent?.trim()) done(performance.now());
          else requestAnimationFrame(look);
        };
        look();
      }),
  );
  // Pictures and what else belongs to the first screen; "networkidle" may have been reached before it.
  await page.waitForTimeout(1000);
  const sizes = await Promise.all(scripts.map(async (answer) => gzipSync(await answer.body()).length));
  const script = sizes.reduce((sum, size) => sum + size, 0);
  await context.close();
  return { script, time };
}

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

if (!process.argv.includes('--built')) {
  exportBundles(['web'], 'dist/web');
  exportBundles(['web'], resolve('dist/skeleton'), 'scripts/skeleton');
}
await needPorts();
run('node', ['backend/server.ts'], { BACKEND_PORT: String(backendPort) });
await answers(`http://127.0.0.1:${backendPort}/health`);
await serveBuild('dist/web', port, backendPort);
await serveBuild('dist/skeleton', port + 1, backendPort);

const browser = await chromium.launch({ executablePath: findChromium() });
const app: Load[] = [];
const skeleton: Load[] = [];
for (let i = 0; i < runs; i++) {
  skeleton.push(await load(browser, `http://localhost:${port + 1}/`));
  app.push(await load(browser, `http://localhost:${port}/?tenant=qb3&os=android&fresh`));
}
await browser.close();

const row = (name: string, unit: string, of: (load: Load) => number) => {
  const [ours, bare] = [median(app.map(of)), median(skeleton.map(of))];
  console.log(
    `${name}: ${ours.toFixed(0)} ${unit}, skeleton ${bare.toFixed(0)} ${unit}, ratio ${(ours / bare).toFixed(2)}`,
  );
  return ours / bare;
};
const scriptRatio = row('Gzipped script of the first load', 'kB', ({ script }) => script / 1000);
row('Time to the first screen', 'ms', ({ time }) => time);
if (scriptRatio > limit) console.error(`The first load is over ${limit} times the skeleton's script.`);
stopAll(scriptRatio > limit ? 1 : 0);
