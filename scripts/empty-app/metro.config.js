/**
 * Bundles the empty app with the main app's transform options and the working folder's
 * node_modules.
 */
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
config.transformer.getTransformOptions = require('../../metro.config').transformer.getTransformOptions;
config.watchFolders = [`${process.cwd()}/node_modules`];

module.exports = config;
