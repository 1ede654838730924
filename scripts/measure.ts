// The start against a bare skeleton of the same libraries: `npm run measure`. `--built` takes the builds that are there.
import { resolve } from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from './chromium.ts';
import { exportBundles } from './exportBundles.ts';
import { type Load, load } from './measure/load.ts';
import { dashboard, register, restart, type Servers } from './measure/registeredPhone.ts';
import { report } from './measure/report.ts';
import { backendPort, needPorts, port } from './ports.ts';
import { answers, run, stopAll } from './processes.ts';
import { serveBuild } from './serveBuild.ts';

const runs = 15;

if (!process.argv.includes('--built')) {
  exportBundles(['web'], 'dist/web');
  exportBundles(['web'], resolve('dist/skeleton'), 'scripts/skeleton');
}
await needPorts();
run('node', ['backend/server.ts'], { BACKEND_PORT: String(backendPort) });
await answers(`http://127.0.0.1:${backendPort}/health`);
await serveBuild('dist/web', port, backendPort);
await serveBuild('dist/skeleton', port + 1, backendPort);

const app = `http://localhost:${port}/?tenant=qb3&os=android`;
const browser = await chromium.launch({ executablePath: findChromium() });
const newPhone = { viewport: { width: 390, height: 844 } };
const phone = await browser.newContext(newPhone);
await register(phone, app);

const loads: Record<'skeleton' | 'first' | Servers, Load[]> = {
  skeleton: [],
  first: [],
  answering: [],
  refusing: [],
  silent: [],
};
// In turns, so that a busy moment of the machine falls on all alike.
for (let i = 0; i < runs; i++) {
  loads.skeleton.push(
    await load(await browser.newPage(newPhone), `http://localhost:${port + 1}/`, /First screen/),
  );
  loads.first.push(await load(await browser.newPage(newPhone), `${app}&fresh`, /Who referred you/));
  for (const servers of ['answering', 'refusing', 'silent'] as const) {
    loads[servers].push(await load(await restart(phone, servers), app, dashboard));
  }
}
await browser.close();

const times = (start: keyof typeof loads) => loads[start].map(({ time }) => time);
const script = (start: keyof typeof loads, when: 'script' | 'scriptUntilShown' = 'script') =>
  loads[start].map((one) => one[when] / 1000);
const bySize = { unit: 'kB', against: ['skeleton', script('skeleton')] } as const;
const byTime = { unit: 'ms', against: ['skeleton', times('skeleton')] } as const;
// A tenth is what two series of the same start differ by.
const withoutServers = { unit: 'ms', against: ['with servers', times('answering')], limit: 1.1 } as const;

const isQuick = report([
  { name: 'First screen: gzipped script', ours: script('first'), ...bySize, limit: 1.3 },
  { name: 'First screen: time', ours: times('first'), ...byTime, limit: 1.3 },
  {
    name: 'Dashboard: script until it shows',
    ours: script('answering', 'scriptUntilShown'),
    ...bySize,
    limit: 1.6,
  },
  { name: 'Dashboard: script a second later', ours: script('answering'), ...bySize },
  { name: 'Dashboard: time', ours: times('answering'), ...byTime },
  { name: 'Dashboard: time, servers refusing', ours: times('refusing'), ...withoutServers },
  { name: 'Dashboard: time, servers silent', ours: times('silent'), ...withoutServers },
]);
stopAll(isQuick ? 0 : 1);
