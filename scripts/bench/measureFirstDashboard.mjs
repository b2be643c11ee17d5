import { basename } from 'node:path';

const SLOWER_BY = 4;
const CARD = '[data-testid^="appliance-"]';
/** The status text in the dashboard's hero, which only the family's own script can render. */
const DASHBOARD = '[data-testid="phase"]';
/** After this time the home has asked for everything, and prepared the dashboards of its first cards. */
const QUIET_MS = 7000;
/** After this time the dashboard has loaded its scripts. */
const LOADED_MS = 3000;

/** Stores the time at which the selector next matches in `globalThis[name]`. Runs in the page. */
function noteArrival([name, selector]) {
  const observer = new MutationObserver(() => {
    if (!document.querySelector(selector)) return;
    observer.disconnect();
    requestAnimationFrame(() => requestAnimationFrame(() => (globalThis[name] = performance.now())));
  });
  observer.observe(document, { childList: true, subtree: true });
}

/** Opens the home and taps its first card. Returns the page and the time until the dashboard is shown. */
async function openFirstCard(context, address, { savesData }) {
  const page = await context.newPage();
  await page.addInitScript(noteArrival, ['dashboardAt', DASHBOARD]);
  await page.addInitScript((saveData) => {
    Object.defineProperty(navigator.connection, 'saveData', { value: saveData });
    performance.setResourceTimingBufferSize(2000);
    addEventListener('pointerup', ({ timeStamp }) => (globalThis.tappedAt = timeStamp), true);
  }, savesData);
  await page.goto(address);
  await page.locator(CARD).first().waitFor();
  await page.waitForTimeout(QUIET_MS);
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER_BY });
  await page.locator(CARD).first().click();
  await page.waitForFunction(() => globalThis.dashboardAt);
  return { page, ms: await page.evaluate(() => globalThis.dashboardAt - globalThis.tappedAt) };
}

/** How long a signed-in person waits for the first dashboard. */
export async function measureFirstDashboard(context, address) {
  const { page, ms } = await openFirstCard(context, address, { savesData: false });
  await page.close();
  return ms;
}

/**
 * The scripts of the first dashboard: those since the tap, and those of the frame, some of which the home also uses
 * later. They are counted in a browser with data saving, where the home doesn't prefetch them.
 */
export async function listDashboardScripts(context, address) {
  const { page, ms } = await openFirstCard(context, address, { savesData: true });
  await page.waitForTimeout(LOADED_MS);
  const scripts = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(
        ({ name, startTime }) =>
          name.endsWith('.js') && (startTime > globalThis.tappedAt || name.endsWith('/dashboard.js')),
      )
      .map(({ name, decodedBodySize }) => ({ name, bytes: decodedBodySize })),
  );
  await page.close();
  return {
    unpreparedMs: ms,
    kB: Math.round(scripts.reduce((total, { bytes }) => total + bytes, 0) / 1000),
    files: scripts.map(({ name }) => basename(name).replace(/(-[\da-f]{32})?\.js$/, '')),
  };
}
