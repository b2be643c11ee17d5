import { existsSync } from 'node:fs';
import { registerHooks } from 'node:module';

const source = new URL('../src/', import.meta.url);
const HAS_EXTENSION = /\.(ts|js|mjs|json)$/;

/**
 * Lets Node find the app's modules as the app names them: "@/" is its source, and files go without an extension.
 * Of a module with a form for browsers it takes that one, as a phone's would need the phone.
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
