const { relative } = require('node:path');

const simulation = /^src\/platform\/(phone\/|.*\/simulated|.*\.web\.tsx?$)/;

/** Ends the bundling for a phone where a module of the simulation would get into it. */
function refuseSimulation(resolution, importer, platform) {
  if (platform === 'web' || resolution.type !== 'sourceFile') return resolution;
  const name = (file) => relative(`${__dirname}/..`, file).replaceAll('\\', '/');
  if (!simulation.test(name(resolution.filePath))) return resolution;
  throw new Error(
    `On a phone nothing is simulated, but ${name(importer)} brings ${name(resolution.filePath)} into the ${platform} bundle.`,
  );
}

module.exports = { refuseSimulation };
