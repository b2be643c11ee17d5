import { existsSync } from 'node:fs';
import { registerHooks } from 'node:module';

const source = new URL('../src/', import.meta.url);
const OTHER_FORMAT = /\.(js|mjs|json)$/;

/**
 * Lets Node resolve imports like the app's bundler: "@/" is the app's source, and extensions can be left out. If a
 * module has a version for browsers, that one is used, since the one for phones needs a device. The format is named
 * because Node would look for it in package.json, for each module anew, which took most of the start.
 */
registerHooks({
  resolve(specifier, context, next) {
    const isOwn = /^(@\/|\.\.?\/)/.test(specifier) && !context.parentURL?.includes('/node_modules/');
    if (context.parentURL?.includes('/node_modules/date-fns/') && specifier.startsWith('.'))
      return { url: new URL(specifier, context.parentURL).href, format: 'module', shortCircuit: true };
    if (!isOwn || OTHER_FORMAT.test(specifier)) return next(specifier, context);
    const address = specifier.startsWith('@/')
      ? new URL(specifier.slice(2), source)
      : new URL(specifier, context.parentURL);
    const name = address.href.replace(/\.ts$/, '');
    const forBrowsers = new URL(`${name}.web.ts`);
    const url = existsSync(forBrowsers) ? forBrowsers.href : `${name}.ts`;
    return { url, format: 'module-typescript', shortCircuit: true };
  },
});
