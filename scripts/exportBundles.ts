import { execFileSync } from 'node:child_process';
import { resolve } from 'node:path';
import { shortenChunkNames } from './shortenChunkNames.ts';

const options = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
  EXPO_UNSTABLE_TREE_SHAKING: '1',
};

export function exportBundles(platforms: readonly string[], output: string, project = '.'): void {
  const targets = platforms.flatMap((platform) => ['--platform', platform]);
  execFileSync('expo', ['export', ...targets, '--output-dir', output], {
    cwd: project,
    env: { ...process.env, ...options },
    stdio: 'inherit',
  });
  if (platforms.includes('web')) shortenChunkNames(resolve(project, output));
}
