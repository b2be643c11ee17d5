const SLOWER_BY = 4;

/**
 * Opens a URL with an empty cache. Returns when the selector first matches, and the size of the scripts loaded until
 * then.
 */
export async function measurePage(page, address, selector) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Network.enable');
  await devtools.send('Network.setCacheDisabled', { cacheDisabled: true });
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER_BY });
  const scripts = new Set();
  let bytes = 0;
  devtools.on('Network.responseReceived', ({ requestId, type }) => type === 'Script' && scripts.add(requestId));
  devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) bytes += encodedDataLength;
  });

  await page.addInitScript((awaited) => {
    const observer = new MutationObserver(() => {
      if (!document.querySelector(awaited)) return;
      observer.disconnect();
      // The second frame starts after the first one, which contains the element, has been painted.
      requestAnimationFrame(() => requestAnimationFrame(() => (globalThis.shownAt = performance.now())));
    });
    observer.observe(document, { childList: true, subtree: true });
  }, selector);
  await page.goto(address, { waitUntil: 'commit' });
  const shownAt = await page.waitForFunction(() => globalThis.shownAt);
  const result = { ms: await shownAt.jsonValue(), kB: Math.round(bytes / 1000) };
  await devtools.detach();
  return result;
}
