import { readFileSync } from 'node:fs';
import type { OperatingSystem } from '@/platform/operatingSystem';

const [firstLine = ''] = readFileSync(expect.getState().testPath ?? '', 'utf8').split('\n', 1);
const named = (name: string) => firstLine.match(new RegExp(`@${name} (\\w+)`))?.[1];

const system = named('system') ?? 'ios';
if (system !== 'android' && system !== 'ios') throw new Error(`There is no system "${system}".`);

/** What the first line of the running test file asks for: `// @tenant home @system android`. */
export const testFile = {
  tenant: named('tenant') ?? 'qb3',
  system: system as OperatingSystem,
  switches: named('switches') ?? '',
  /** Runs after each test, before the console is checked. */
  tidyUp: async (): Promise<void> => undefined,
};
