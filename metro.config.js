const { getDefaultConfig } = require('expo/metro-config');
const { forwardToBackend } = require('./scripts/forward.cjs');
const { refuseSimulation } = require('./scripts/simulation.cjs');

const config = getDefaultConfig(__dirname);
const forward = forwardToBackend(Number(process.env.BACKEND_PORT ?? 4000));

config.server.enhanceMiddleware = (metro) => (request, response, next) =>
  forward(request, response, () => metro(request, response, next));

config.resolver.resolveRequest = (context, name, platform) =>
  refuseSimulation(context.resolveRequest(context, name, platform), context.originModulePath, platform);

// On a phone a module runs when it is first used, so the first screen waits for fewer of them.
config.transformer.getTransformOptions = async (_entries, { platform }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: platform !== 'web' },
});

module.exports = config;
