const SLOWER_BY = 4;
const LOOK_MS = 2000;

/**
 * How long an opened appliance takes to show its programs, and whether it shows a loader until then. The cloud's
 * response is blocked, so the programs come from the database.
 */
export async function measureStoredPrograms(page) {
  await page.route('**/*dictionary*', () => {});
  await page.evaluate(() => {
    for (const key of Object.keys(localStorage)) if (key.includes('dictionary')) localStorage.removeItem(key);
  });
  await page.reload();
  const card = page.getByText('Washer-dryer', { exact: true });
  await card.waitFor();
  // People look at the home before they open an appliance.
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
