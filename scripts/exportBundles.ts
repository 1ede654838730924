/*
 * Runs Expo's export as a blocking child process for the given platforms, and ends the whole
 * process if that build fails. A web build of the current folder's own project then goes on to
 * `packScripts`.
 */
import { spawnSync } from 'node:child_process';
import { relative, resolve } from 'node:path';
import { packScripts } from './packScripts.ts';

const options = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
  EXPO_UNSTABLE_TREE_SHAKING: '1',
};

export function exportBundles(platforms: readonly string[], output: string, project = '.'): void {
  const targets = platforms.flatMap((platform) => ['--platform', platform]);
  console.log(`Building ${relative('.', resolve(project, output))} …`);
  const { status, error, stdout, stderr } = spawnSync(
    'expo',
    ['export', ...targets, '--output-dir', output],
    {
      cwd: project,
      env: { ...process.env, ...options },
      encoding: 'utf8',
      maxBuffer: 100_000_000,
    },
  );
  if (error) throw error;
  // A build that works lists its hundreds of files there; its warnings come apart from that.
  if (status !== 0) process.stdout.write(stdout);
  process.stderr.write(stderr.replace(/^Experimental .* is enabled\.\n/gm, ''));
  // A child that a signal ended has a null status, which becomes 1.
  if (status !== 0) process.exit(status ?? 1);
  // The child runs in `project`, so a relative `output` surely means the same folder here while
  // `project` is '.'.
  if (platforms.includes('web') && project === '.') packScripts(resolve(output));
}
