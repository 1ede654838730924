/**
 * Bundles this folder as a project of its own, with the sources and packages of the folder two
 * levels up.
 */
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { lighterInBrowser } = require('../lighterInBrowser.cjs');

const config = getDefaultConfig(__dirname);
config.watchFolders = [join(__dirname, '../..')];
config.resolver.nodeModulesPaths = [join(__dirname, '../../node_modules')];
// Null or undefined from `lighterInBrowser` leaves the module to Metro's usual resolution.
config.resolver.resolveRequest = (context, name, platform) =>
  lighterInBrowser(name, platform) ?? context.resolveRequest(context, name, platform);
module.exports = config;
