/*
 * Times five kinds of start in rounds: the skeleton, the app on a new phone, and the app on one
 * registered phone with its servers answering, refusing or silent. The loads are then turned into
 * series of times and script sizes, and `report` compares their medians and gives the verdict.
 */
import type { Browser } from '@playwright/test';
import { type Load, load } from './load.ts';
import { dashboard, register, restart, type Servers } from './registeredPhone.ts';
import { report } from './report.ts';

/**
 * An odd number gives the median a true middle: of 15 sorted values it is the one at index 7, with
 * seven on either side.
 */
const runs = 15;

/** Prints the app's starts beside that of a bare skeleton of its libraries, and says whether they are quick enough. */
export async function measureStarts(browser: Browser, baseURL: string, skeleton: string): Promise<boolean> {
  const app = `${baseURL}/?tenant=qb3&os=android`;
  const newPhone = { baseURL, viewport: { width: 390, height: 844 } };
  const phone = await browser.newContext(newPhone);
  // Must be finished before the rounds, because each `restart` opens a page in this same context
  // and waits for the dashboard, not for the first screen.
  await register(phone);

  const loads: Record<'skeleton' | 'first' | Servers, Load[]> = {
    skeleton: [],
    first: [],
    answering: [],
    refusing: [],
    silent: [],
  };
  // In turns, so that a busy moment of the machine falls on all alike.
  for (let i = 0; i < runs; i++) {
    // `browser.newPage` makes a context of its own, so this start and the next find no storage or
    // cache from earlier rounds. Closing the page in `load` closes that context too.
    loads.skeleton.push(await load(await browser.newPage(newPhone), skeleton, /First screen/));
    loads.first.push(await load(await browser.newPage(newPhone), `${app}&fresh`, /Who referred you/));
    for (const servers of ['answering', 'refusing', 'silent'] as const) {
      loads[servers].push(await load(await restart(phone, servers), app, dashboard));
    }
  }
  const times = (start: keyof typeof loads) => loads[start].map(({ time }) => time);
  // From bytes to kB, so 250,000 bytes are reported as 250.
  const script = (start: keyof typeof loads, when: 'script' | 'scriptUntilShown' = 'script') =>
    loads[start].map((one) => one[when] / 1000);
  const bySize = { unit: 'kB', against: ['skeleton', script('skeleton')] } as const;
  const byTime = { unit: 'ms', against: ['skeleton', times('skeleton')] } as const;
  // A tenth is what two series of the same start differ by.
  const withoutServers = { unit: 'ms', against: ['with servers', times('answering')], limit: 1.1 } as const;

  // A limit applies to the ratio of medians and is itself allowed: against 1000 ms with servers,
  // 1100 ms without them passes at 1.1, and 1101 ms is over.
  return report([
    { name: 'First screen: gzipped script', ours: script('first'), ...bySize, limit: 1.45 },
    { name: 'First screen: time', ours: times('first'), ...byTime, limit: 1.5 },
    {
      name: 'Dashboard: script until it shows',
      ours: script('answering', 'scriptUntilShown'),
      ...bySize,
      limit: 1.7,
    },
    { name: 'Dashboard: script a second later', ours: script('answering'), ...bySize },
    { name: 'Dashboard: time', ours: times('answering'), ...byTime },
    { name: 'Dashboard: time, servers refusing', ours: times('refusing'), ...withoutServers },
    { name: 'Dashboard: time, servers silent', ours: times('silent'), ...withoutServers },
  ]);
}
