import { basename } from 'node:path';
import { namesOf, PARTS } from '../joinScripts.mjs';

const SLOWER_BY = 4;
const CARD = '[data-testid^="appliance-"]';
const DASHBOARD = '[data-testid="back"]';
/** By now the home has fetched what it fetches by itself, and a dashboard what follows its first drawing. */
const QUIET_MS = 3000;

/** Tells when the selector next stands on the page, in `globalThis[name]`. Runs in the page. */
function noteArrival([name, selector]) {
  const observer = new MutationObserver(() => {
    if (!document.querySelector(selector)) return;
    observer.disconnect();
    requestAnimationFrame(() => requestAnimationFrame(() => (globalThis[name] = performance.now())));
  });
  observer.observe(document, { childList: true, subtree: true });
}

/** The scripts of the dashboard's frame and its pages, which the home fetches ahead of the tap. */
async function frameScripts(page, scripts) {
  const texts = await Promise.all(scripts.map(async ({ address }) => (await page.request.get(address)).text()));
  return texts
    .flatMap((text) => [...text.matchAll(PARTS)])
    .map(([, , list]) => namesOf(list))
    .filter((names) => names[0] === 'dashboard.js')
    .flat();
}

/**
 * Opens the home in a page that is signed in, and taps its first card. Tells the time until the dashboard stands, and
 * the scripts that it needs beyond those of the home.
 */
export async function measureFirstDashboard(page, address) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER_BY });
  await page.addInitScript(noteArrival, ['dashboardAt', DASHBOARD]);
  await page.addInitScript((card) => {
    performance.setResourceTimingBufferSize(2000);
    addEventListener('pointerup', ({ timeStamp }) => (globalThis.tappedAt = timeStamp), true);
    new MutationObserver(() => document.querySelector(card) && (globalThis.homeAt ??= performance.now())).observe(
      document,
      { childList: true, subtree: true },
    );
  }, CARD);
  await page.goto(address);
  await page.locator(CARD).first().waitFor();
  await page.waitForTimeout(QUIET_MS);
  await page.locator(CARD).first().click();
  await page.waitForFunction(() => globalThis.dashboardAt);
  await page.waitForTimeout(QUIET_MS);

  const { homeAt, tappedAt, dashboardAt, scripts } = await page.evaluate(() => ({
    homeAt: globalThis.homeAt,
    tappedAt: globalThis.tappedAt,
    dashboardAt: globalThis.dashboardAt,
    scripts: performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .map(({ name, startTime, decodedBodySize }) => ({ address: name, startTime, bytes: decodedBodySize })),
  }));
  await devtools.detach();

  const frame = await frameScripts(page, scripts);
  const needed = scripts
    .map((script) => ({ ...script, name: basename(script.address) }))
    .filter(({ name, startTime }) => startTime > tappedAt || (startTime > homeAt && frame.includes(name)));
  return {
    ms: dashboardAt - tappedAt,
    kB: Math.round(needed.reduce((sum, { bytes }) => sum + bytes, 0) / 1000),
    files: needed.map(({ name }) => name.replace(/(-[\da-f]{32})?\.js$/, '')),
  };
}
