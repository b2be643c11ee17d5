// In development the browser gets the whole app as one script, which one unfinished file would take from everybody.
// Here such a file fails only when it is run, so that it costs its own feature and nothing else.
const { utimes, watch } = require('node:fs');
const path = require('node:path');

const source = path.join(__dirname, '../../src');

/** Files with an import that led nowhere. Metro looks again only when they change, so each new file touches them. */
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
