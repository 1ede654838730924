const { getDefaultConfig } = require('expo/metro-config');
const { forwardToBackend } = require('./scripts/forward.cjs');
const { lighterInBrowser } = require('./scripts/lighterInBrowser.cjs');
const { refuseSimulation } = require('./scripts/simulation.cjs');

const config = getDefaultConfig(__dirname);
const forward = forwardToBackend(Number(process.env.BACKEND_PORT ?? 4000));

config.server.enhanceMiddleware = (metro) => (request, response, next) =>
  forward(request, response, () => metro(request, response, next));

config.resolver.resolveRequest = (context, name, platform) =>
  lighterInBrowser(name, platform) ??
  refuseSimulation(context.resolveRequest(context, name, platform), context.originModulePath, platform);

module.exports = config;
