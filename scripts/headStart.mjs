// The app's first script takes a while to load and to compile, and only then requests the first screen's scripts. This
// adds code to the HTML page that requests them immediately, in parallel.

/** `AsyncStorageKeys.OPENS_AT_HOME` of the app. */
const OPENS_AT_HOME = '@kuv/opensAtHome';

/** Runs in the page. A wrong guess only costs an unnecessary download. */
function begin(key, { home, signIn }) {
  for (const href of localStorage.getItem(key) ? home : signIn) {
    document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }));
  }
}

/**
 * Adds the early requests for the first screen's scripts to the page. `addresses` are their URLs for `home` and
 * `signIn`.
 */
export function withHeadStart(page, addresses) {
  const call = `(${begin.toString()})(${JSON.stringify(OPENS_AT_HOME)}, ${JSON.stringify(addresses)})`;
  // In a private window the access to the storage may throw.
  return page.replace('</body>', () => `<script>try { ${call} } catch {}</script></body>`);
}
