const { writeFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { forgivingResolver } = require('./scripts/metro/forgiving.cjs');

const config = getDefaultConfig(__dirname);
const replaced = new Map([
  ['tslib', path.join(__dirname, 'scripts/metro/tslib.js')],
  // The build that metro takes by itself is written for browsers without classes, and larger.
  ['rxjs', path.join(__dirname, 'node_modules/rxjs/dist/esm/index.js')],
  // For the stories, when the tests draw them as a phone does.
  ['storybook/test', path.join(__dirname, 'e2e/phone/bundled/storybookTest.ts')],
]);

config.resolver.assetExts.push('wasm');
config.resolver.resolveRequest = forgivingResolver((context, name, platform) =>
  replaced.has(name)
    ? { type: 'sourceFile', filePath: replaced.get(name) }
    : context.resolveRequest(context, name, platform),
);

config.transformer.babelTransformerPath = require.resolve('./scripts/metro/forgivingTransformer.cjs');
// Nobody gets the source maps, which take the minifier a while.
config.transformer.minifierConfig = { ...config.transformer.minifierConfig, sourceMap: false };
// A built script knows its modules by number only. Who joins the scripts asks here for their paths.
if (process.env.KUV_MODULE_LIST) {
  const ids = new Map();
  config.serializer.createModuleIdFactory = () => (file) => ids.get(file) ?? ids.set(file, ids.size).get(file);
  // Metro's workers may read this file too, and number nothing.
  process.on('exit', () => ids.size > 0 && writeFileSync(process.env.KUV_MODULE_LIST, JSON.stringify([...ids.keys()])));
}

config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
