// In development the browser gets the whole app as one script, so a single invalid file would break all of it. With
// this such a file only throws when it's run, which only affects its own feature.
const { utimes, watch } = require('node:fs');
const path = require('node:path');

const source = path.join(__dirname, '../../src');

/**
 * Files with an import that couldn't be resolved. Metro only resolves again when they change, so they are touched
 * whenever a file is added.
 */
const waiting = new Set();
let watcher;

function lookAgainLater(importer) {
  waiting.add(importer);
  watcher ??= watch(source, { recursive: true, persistent: false }, (event) => {
    if (event !== 'rename') return;
    const importers = [...waiting];
    waiting.clear();
    setTimeout(() => importers.forEach((file) => utimes(file, new Date(), new Date(), () => {})), 200);
  }).on('error', () => {});
}

exports.forgivingResolver = (resolve) => (context, name, platform) => {
  try {
    return resolve(context, name, platform);
  } catch (error) {
    if (!context.dev || platform !== 'web' || !context.originModulePath.startsWith(source)) throw error;
    console.error(`${path.relative(source, context.originModulePath)} imports ${name}, which isn't there.`);
    lookAgainLater(context.originModulePath);
    return { type: 'sourceFile', filePath: path.join(__dirname, 'missingModule.js') };
  }
};
