const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { forwardToBackend } = require('./scripts/forward.cjs');
const { refuseSimulation } = require('./scripts/simulation.cjs');

const config = getDefaultConfig(__dirname);
const forward = forwardToBackend(Number(process.env.BACKEND_PORT ?? 4000));

config.server.enhanceMiddleware = (metro) => (request, response, next) =>
  forward(request, response, () => metro(request, response, next));

// React Native Web's `Animated` brings along animated lists, and with them all the code of lists, which no first
// screen needs. Nothing here animates a whole list.
const isAnimatedList = (name) => /\/Animated(Flat|Section)List$/.test(name);

const fileOf = (library, file) => join(__dirname, 'node_modules', library, file);
const lighterInBrowser = new Map([
  // Its default build is for browsers without classes, and has helpers in their place.
  ['rxjs', fileOf('rxjs', 'dist/esm/index.js')],
  // The shapes alone, without the reader of SVG texts and files.
  ['react-native-svg', fileOf('react-native-svg', 'lib/module/elements.web.js')],
]);

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && isAnimatedList(name)) return { type: 'empty' };
  const filePath = platform === 'web' && lighterInBrowser.get(name);
  if (filePath) return { type: 'sourceFile', filePath };
  return refuseSimulation(
    context.resolveRequest(context, name, platform),
    context.originModulePath,
    platform,
  );
};

module.exports = config;
