// Production bundles: the web build, and Hermes bytecode for both phones. `web` or `phones` builds only those.
import { exportBundles } from './exportBundles.ts';

const builds = { web: ['web'], phones: ['android', 'ios'] };
const only = process.argv[2];

for (const [folder, platforms] of Object.entries(builds)) {
  if (!only || only === folder) exportBundles(platforms, `dist/${folder}`);
}
