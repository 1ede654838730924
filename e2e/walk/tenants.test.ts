/*
 * Defines a test for each tenant on each system. A walk presses its way through the app, and the
 * test leaves its traces in the output folder and in annotations, from which the reporter builds
 * its lines.
 */
import { writeFile } from 'node:fs/promises';
import { type TenantKey, tenantIdentities } from '../../src/platform/whitelabel/tenantIdentities';
import { test } from './servers';
import { Walk } from './Walk';
import { Walker } from './Walker';

/** For the phone, the home, trade-in and repair: `--grep @variant` takes only these. */
const oneOfEachVariant: TenantKey[] = ['qb3', 'home', 'brelvin', 'tolvendVistrel'];

const lastPresses = 20;

for (const tenant of Object.keys(tenantIdentities) as TenantKey[]) {
  for (const os of ['android', 'ios'] as const) {
    const tag = [`@${tenant}`, ...(oneOfEachVariant.includes(tenant) ? ['@variant'] : [])];

    test(`${tenant} on ${os}`, { tag }, async ({ page }, result) => {
      const walker = new Walker(page);
      const walk = new Walk(walker, { tenant, os });
      await walker.watch();
      const note = (type: string, description: string) => result.annotations.push({ type, description });
      try {
        await walk.run((number) => page.screenshot({ path: result.outputPath(`tab-${number}.png`) }));
      } catch (error) {
        // Only the end of the path goes to the console; path.txt gets it whole. Throwing again
        // keeps the test failed.
        note('path', walker.path.slice(-lastPresses).join('\n'));
        throw error;
      } finally {
        // Stands in `finally`, so that a failed walk also reports how far it came and leaves its
        // path.
        const { tabs, controls, deeper, phones } = walk.counts;
        note(
          'counts',
          `tabs ${tabs}, controls ${controls}, deeper ${deeper}, screens ${walker.places.size}, phones ${phones}`,
        );
        await writeFile(result.outputPath('path.txt'), walker.path.join('\n'));
      }
    });
  }
}
