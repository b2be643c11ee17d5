// The app's first script takes a while to come and to compile, and only then asks for the first screen's. The page
// asks for them right away, so that they come side by side.

/** `AsyncStorageKeys.OPENS_AT_HOME` of the app. */
const OPENS_AT_HOME = '@kuv/opensAtHome';

/** Runs in the page. A wrong guess costs a download, and nothing else. */
function begin(key, { home, signIn }) {
  for (const href of localStorage.getItem(key) ? home : signIn) {
    document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }));
  }
}

/** Gives the page a head start on the scripts of its first screen. `addresses` has them for `home` and `signIn`. */
export function withHeadStart(page, addresses) {
  const call = `(${begin.toString()})(${JSON.stringify(OPENS_AT_HOME)}, ${JSON.stringify(addresses)})`;
  // A private window may forbid the storage.
  return page.replace('</body>', () => `<script>try { ${call} } catch {}</script></body>`);
}
