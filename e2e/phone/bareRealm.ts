import { createContext, runInContext } from 'node:vm';

/** What Hermes lacks, by where it would stand. Look again with each new React Native, and at the linter's list too. */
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

/** A realm like Hermes': no global of Node's or a browser's, only those given. It answers with a way to run code in it. */
export function bareRealm(globals: object) {
  const realm = createContext();
  const run = (code: string, filename?: string): unknown => runInContext(code, realm, { filename });
  for (const [owner, names] of Object.entries(lacking)) {
    for (const name of names.split(' ')) run(`delete ${owner}.${name}`);
  }
  Object.assign(realm, ownOfHermes, globals);
  return run;
}
