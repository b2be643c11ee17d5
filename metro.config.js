const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const tslib = path.join(__dirname, 'node_modules/tslib/tslib.es6.js');

config.resolver.assetExts.push('wasm');
config.resolver.resolveRequest = (context, name, platform) =>
  // The other builds of tslib lose their named exports in the browser, and rxjs with them.
  name === 'tslib' ? { type: 'sourceFile', filePath: tslib } : context.resolveRequest(context, name, platform);

config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
