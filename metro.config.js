const { getDefaultConfig } = require('expo/metro-config');
const { forwardToBackend } = require('./scripts/forward.cjs');

const config = getDefaultConfig(__dirname);
const forward = forwardToBackend(Number(process.env.BACKEND_PORT ?? 4000));

config.server.enhanceMiddleware = (metro) => (request, response, next) =>
  forward(request, response, () => metro(request, response, next));

module.exports = config;
