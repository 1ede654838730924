import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { test as base } from '@playwright/test';

const firstPort = Number(process.env.PORT || 8281);

/** Each walk has the build and servers to itself, so that what it saves or deletes is missed by no other. */
export const test = base.extend({
  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads a fixture's needs from this pattern
  baseURL: async ({}, use, { parallelIndex }) => {
    const port = firstPort + 2 * parallelIndex;
    const servers = spawn(process.execPath, ['scripts/preview.ts'], {
      env: { ...process.env, PORT: String(port), BACKEND_PORT: String(port + 1) },
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    const ended = once(servers, 'exit');
    const isReady = await Promise.race([
      once(servers.stdout, 'data').then(() => true),
      ended.then(() => false),
    ]);
    if (!isReady) throw new Error('The servers did not start.');
    await use(`http://localhost:${port}`);
    servers.kill();
    await ended;
  },
});
