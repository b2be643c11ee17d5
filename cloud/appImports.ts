import { registerHooks } from 'node:module';

const source = new URL('../src/', import.meta.url);
const HAS_EXTENSION = /\.(ts|js|mjs|json)$/;

/** Lets Node find the app's modules as the app names them: "@/" is its source, and files go without an extension. */
registerHooks({
  resolve(specifier, context, next) {
    const isOwn = /^(@\/|\.\.?\/)/.test(specifier) && !context.parentURL?.includes('/node_modules/');
    if (!isOwn || HAS_EXTENSION.test(specifier)) return next(specifier, context);
    const address = specifier.startsWith('@/')
      ? new URL(specifier.slice(2), source)
      : new URL(specifier, context.parentURL);
    return { url: `${address.href}.ts`, format: 'module-typescript', shortCircuit: true };
  },
});
