const { subscribe } = require('node:diagnostics_channel');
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

// The database in the browser needs an isolated page, so every host of the app sends these two headers. Expo's server
// answers with the page before it asks Metro, hence not by Metro's middleware.
subscribe('http.server.request.start', ({ response }) => {
  response.setHeader('Cross-Origin-Opener-Policy', 'same-origin');
  response.setHeader('Cross-Origin-Embedder-Policy', 'credentialless');
});

module.exports = config;
