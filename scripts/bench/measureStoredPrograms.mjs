const SLOWER_BY = 4;
const LOOK_MS = 2000;

/**
 * How long an appliance that's opened takes to show its programs, and whether it says meanwhile that they are on their
 * way. The cloud keeps its own to itself, so they come from the database.
 */
export async function measureStoredPrograms(page) {
  await page.route('**/*dictionary*', () => {});
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage)) if (key.includes('dictionary')) localStorage.removeItem(key);
  });
  await page.reload();
  const card = page.getByText('Washer-dryer', { exact: true });
  await card.waitFor();
  // Nobody opens an appliance before having looked at the home.
  await page.waitForTimeout(LOOK_MS);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER_BY });
  const result = page.evaluate(
    () =>
      new Promise((resolve) => {
        let clickedAt;
        let hasLoader = false;
        addEventListener('click', () => (clickedAt = performance.now()), { capture: true, once: true });
        new MutationObserver((_, observer) => {
          hasLoader ||= document.body.textContent.includes('Loading the programs');
          if (!document.querySelector('[data-testid^="program-"]')) return;
          observer.disconnect();
          requestAnimationFrame(() => resolve({ ms: performance.now() - clickedAt, hasLoader }));
        }).observe(document, { childList: true, subtree: true });
      }),
  );
  await card.click();
  return result;
}
