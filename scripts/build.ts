// Production bundles: the web build, and Hermes bytecode for both phones. `web` or `phones` builds only those.
import { exportBundles } from './exportBundles.ts';

const builds = { web: ['web'], phones: ['android', 'ios'] };
const only = process.argv[2];
if (only && !Object.hasOwn(builds, only)) {
  console.error(`There is no build "${only}", only "web" and "phones".`);
  process.exit(1);
}

for (const [folder, platforms] of Object.entries(builds)) {
  if (!only || only === folder) exportBundles(platforms, `dist/${folder}`);
}
