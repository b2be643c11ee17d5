import { createContext, runInContext } from 'node:vm';

/**
 * Features that Hermes lacks, by the object to which they belong. Check the list with each new version of React Native,
 * and the linter's list too.
 */
const lacking = {
  'Array.prototype': 'toSorted',
  Array: 'fromAsync',
  RegExp: 'escape',
  JSON: 'rawJSON isRawJSON',
  'ArrayBuffer.prototype': 'resize transfer transferToFixedLength',
  'Object.getPrototypeOf(Uint8Array.prototype)': 'toSorted toReversed with',
  Intl: 'PluralRules RelativeTimeFormat ListFormat DisplayNames Segmenter Locale DurationFormat supportedValuesOf',
  globalThis: 'WebAssembly SharedArrayBuffer Atomics Float16Array DisposableStack AsyncDisposableStack console',
};

const ownOfHermes = {
  HermesInternal: { hasPromise: () => true, useEngineQueue: () => true, enablePromiseRejectionTracker() {} },
  TextEncoder,
  TextDecoder,
  atob,
  btoa,
};

/**
 * Creates a JavaScript realm like that of Hermes, without the globals of Node or browsers. Returns a function that runs
 * code in it.
 */
export function bareRealm(globals: object) {
  const realm = createContext();
  const run = (code: string, filename?: string): unknown => runInContext(code, realm, { filename });
  for (const [owner, names] of Object.entries(lacking)) {
    for (const name of names.split(' ')) run(`delete ${owner}.${name}`);
  }
  Object.assign(realm, ownOfHermes, globals);
  return run;
}
