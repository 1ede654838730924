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

config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && isAnimatedList(name)
    ? { type: 'empty' }
    : refuseSimulation(context.resolveRequest(context, name, platform), context.originModulePath, platform);

module.exports = config;
