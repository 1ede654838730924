// How steadily each tab opens, and the start against a bare skeleton of the same libraries: `npm run measure`.
// `--built` takes the builds that are there, `--openings` leaves the start out.
import { resolve } from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from './chromium.ts';
import { exportBundles } from './exportBundles.ts';
import { measureOpenings } from './measure/openings.ts';
import { measureStarts } from './measure/starts.ts';
import { needPorts } from './ports.ts';
import { answers, run, stopAll } from './processes.ts';
import { serveBuild } from './serveBuild.ts';

const isWanted = (option: string) => process.argv.includes(option);
const hasStarts = !isWanted('--openings');
const executablePath = findChromium();
const [port, backendPort] = await needPorts();

if (!isWanted('--built')) {
  exportBundles(['web'], 'dist/web');
  if (hasStarts) exportBundles(['web'], resolve('dist/skeleton'), 'scripts/skeleton');
}
run('node', ['backend/server.ts'], { BACKEND_PORT: String(backendPort) });
await answers(`http://127.0.0.1:${backendPort}/health`);
await serveBuild('dist/web', port, backendPort);
if (hasStarts) await serveBuild('dist/skeleton', port + 1, backendPort);

const app = `http://localhost:${port}`;
const browser = await chromium.launch({ executablePath });
const isSteady = await measureOpenings(browser, app);
const isQuick = !hasStarts || (await measureStarts(browser, app, `http://localhost:${port + 1}/`));
await browser.close();
stopAll(isSteady && isQuick ? 0 : 1);
