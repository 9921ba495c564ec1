const path = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const { kitsOf } = require('./scripts/kits/table.ts');

const AXIOS = path.join(path.dirname(require.resolve('axios/package.json')), 'dist/esm/axios.js');

const config = getDefaultConfig(__dirname);
// A module runs when it is first used, so a screen nobody opens costs nothing at start.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
// With a kit's key, phones take its binding (index.native.mixpanel.ts) in the place of the stand-in (index.ts).
config.resolver.sourceExts.unshift(...kitsOf(process.env).map(({ name }) => `${name}.ts`));
// The one file that phones get, for browsers too: they would get its sources, which are 55 modules to run at start.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name === 'axios' && platform === 'web' ? AXIOS : name, platform);

module.exports = config;
