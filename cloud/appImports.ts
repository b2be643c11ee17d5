import { existsSync } from 'node:fs';
import { registerHooks } from 'node:module';

const source = new URL('../src/', import.meta.url);
const HAS_EXTENSION = /\.(ts|js|mjs|json)$/;

/**
 * Lets Node resolve imports like the app's bundler: "@/" is the app's source, and extensions can be left out. If a
 * module has a version for browsers, that one is used, since the one for phones needs a device.
 */
registerHooks({
  resolve(specifier, context, next) {
    const isOwn = /^(@\/|\.\.?\/)/.test(specifier) && !context.parentURL?.includes('/node_modules/');
    if (!isOwn || HAS_EXTENSION.test(specifier)) return next(specifier, context);
    const address = specifier.startsWith('@/')
      ? new URL(specifier.slice(2), source)
      : new URL(specifier, context.parentURL);
    const forBrowsers = new URL(`${address.href}.web.ts`);
    const url = existsSync(forBrowsers) ? forBrowsers.href : `${address.href}.ts`;
    return { url, format: 'module-typescript', shortCircuit: true };
  },
});
