import { basename } from 'node:path';

const SLOWER_BY = 4;
const CARD = '[data-testid^="appliance-"]';
/** The hero's line, which only the family's own script can draw. */
const DASHBOARD = '[data-testid="phase"]';
/** By now the home has fetched what it fetches by itself, and a dashboard what follows its first drawing. */
const QUIET_MS = 3000;
/** What a dashboard asks for later than this is for other pages, which it fetches ahead. */
const DRAWN_MS = 500;

/** The home draws its widgets and notices with these, whether or not a dashboard is opened. */
const OF_THE_HOME = ['afterHome.js', 'cardLines.js', 'clients.js'];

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
  const calls = texts.flatMap((text) => text.match(/__scripts\([\d,]+\)/g) ?? []);
  return (await page.evaluate(`[${calls.join()}]`))
    .map((addresses) => addresses.map((address) => basename(address)))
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
    .filter(({ name }) => !OF_THE_HOME.includes(name))
    .filter(({ name, startTime }) => startTime > tappedAt || (startTime > homeAt && frame.includes(name)));
  const sum = (some) => ({
    kB: Math.round(some.reduce((total, { bytes }) => total + bytes, 0) / 1000),
    files: some.map(({ name }) => name.replace(/(-[\da-f]{32})?\.js$/, '')),
  });
  const isAhead = ({ startTime }) => startTime > dashboardAt + DRAWN_MS;
  return {
    ms: dashboardAt - tappedAt,
    ...sum(needed.filter((script) => !isAhead(script))),
    ahead: sum(needed.filter(isAhead)),
  };
}
