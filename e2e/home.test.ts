import type { Locator, Page } from 'playwright';
import { expect } from 'vitest';
import { connected, enterHome, findAppliance, journey } from './journey';

/** Much less than until the app asks again by itself. A busy machine takes more than a second. */
const LIVE_MS = 5000;

const card = (page: Page, macAddress: string) => page.getByTestId(`appliance-${macAddress}`);

/**
 * A proxy between the app and the broker. A cut connection silently drops all messages without closing, as when a phone
 * sleeps.
 */
async function brokerLine(page: Page) {
  const open = new Set<object>();
  await page.routeWebSocket(/mqtt/, (socket) => {
    const server = socket.connectToServer();
    open.add(socket);
    socket.onMessage((message) => open.has(socket) && server.send(message));
    server.onMessage((message) => open.has(socket) && socket.send(message));
  });
  return { cut: () => open.clear() };
}

/**
 * The time at which an element gets a text, measured by the page's clock, so that a busy test process doesn't distort
 * it.
 */
const momentOf = (element: Locator, text: string) =>
  element.evaluateHandle((node, wanted) => {
    const shownAt = new Promise<number>((resolve) => {
      const look = () => node.textContent.includes(wanted) && resolve(Date.now());
      new MutationObserver(look).observe(node, { subtree: true, childList: true, characterData: true });
    });
    return { shownAt };
  }, text);

journey('each card follows its appliance at once', async ({ page, served, control }) => {
  await enterHome(page, served);
  const washer = await findAppliance(control, served.email, 'WD');
  const set = (status: object) => control(`appliances/${washer}/status`, status);
  const says = (text: string) => card(page, washer).getByText(text, { exact: true }).waitFor();
  // The card is drawn anew when its place is known.
  await page.getByTestId('pinned-appliances').waitFor();
  await says('Ready');
  await connected(control);

  const washing = await momentOf(card(page, washer), 'Washing');
  await set({ machMode: 2, prPhase: 2, remainingTimeMM: 95, remainingTimeHH: 0 });
  const sentAt = Date.now();
  expect((await washing.evaluate(({ shownAt }) => shownAt)) - sentAt).toBeLessThan(LIVE_MS);
  await says('1h 35m left');
  await set({ machMode: 6 });
  await says('Needs attention');
  await control(`appliances/${washer}/disconnect`, {});
  await says('Offline');
  await control(`appliances/${washer}/connect`, {});
  await set({ machMode: 1 });
  await says('Ready');
});

const lines: readonly (readonly [type: string, status: object, line: RegExp])[] = [
  ['OV', { machMode: 2, prPhase: 0, tempSel: 180, remainingTimeHH: 25, remainingTimeMM: 0 }, /180\s°C\s25h left$/],
  ['DW', { machMode: 5, delayTime: 90, remainingTimeMM: 50 }, /1h 30m to start$/],
  ['IH', { powerZ4: 5 }, /Cooking$/],
  ['HO', { onOffStatus: 1, windSpeed: 3 }, /Level 3$/],
  ['AP', { airQuality: 2, pm2p5: 49, aromaStatus: 1, aromaTimeLeft: 60 }, /Indoor air quality\sPoor · Aroma on$/],
  ['WH', { errors: '04' }, /Needs attention$/],
  ['RVC', { machMode: 2 }, /Cleaning$/],
  ['RVC', { errors: '04' }, /Needs attention$/],
  ['TV', { onOffStatus: 0 }, /Standby$/],
];

journey('each type of appliance has its own status line', async ({ page, served, control }) => {
  await page.setViewportSize({ width: 390, height: 2400 });
  await enterHome(page, served);
  await connected(control);
  for (const [type, status, line] of lines) {
    const macAddress = await findAppliance(control, served.email, type);
    await control(`appliances/${macAddress}/status`, status);
    await expect.poll(() => card(page, macAddress).innerText(), { timeout: 10_000 }).toMatch(line);
  }
});

journey('an air conditioner is switched on its card, or shows an error', async ({ page, served, control }) => {
  await page.setViewportSize({ width: 390, height: 4400 });
  await enterHome(page, served);
  await page.getByTestId('air-conditioners').getByText('1 running').click();
  const switchOff = page
    .getByRole('button', { name: /^Switch off/ })
    .and(page.locator('[data-testid^="power-"]:visible'));
  await control('faults', { path: 'commands/send', status: 409 });
  await switchOff.last().click();
  await page.getByText('wasn’t switched').waitFor();
  await switchOff.last().click();
  await page
    .getByRole('button', { name: /^Switch on/ })
    .nth(1)
    .waitFor();
  await page.goBack();
  await page.getByTestId('air-conditioners').getByText('All off').waitFor();
});

journey(
  'after sleep the current state is shown at once, and no old value looks live',
  async ({ page, served, control }) => {
    const line = await brokerLine(page);
    await page.clock.install();
    await enterHome(page, served);
    const washer = await findAppliance(control, served.email, 'WM');
    const says = (text: string, timeout: number) =>
      card(page, washer).getByText(text, { exact: true }).waitFor({ timeout });
    await says('47m left', 30_000);

    // Before the connection, since the app then reads the list again.
    const oldValuesSeen = Promise.withResolvers<void>();
    await page.route('**/commands/appliance', (route) => void oldValuesSeen.promise.then(() => route.continue()));
    await connected(control);
    line.cut();
    await control(`appliances/${washer}/status`, { machMode: 3, remainingTimeMM: 40 });
    await page.clock.fastForward('20:00');
    await says('~ 27m left', LIVE_MS);
    await page.getByText('No live connection').waitFor({ timeout: LIVE_MS });
    oldValuesSeen.resolve();
    await says('Paused', LIVE_MS);

    await control(`appliances/${washer}/status`, { machMode: 2 });
    await says('Rinsing', 5000);
    await expect.poll(() => card(page, washer).innerText()).toMatch(/Rinsing\s\d+m left$/);
  },
);

journey(
  'without a network the last values stay, marked as old; with it they are live again',
  async ({ page, served, control }) => {
    await enterHome(page, served);
    const washer = await findAppliance(control, served.email, 'WM');
    const note = page.getByText('No live connection');
    await connected(control);
    expect(await note.isVisible()).toBe(false);

    await page.context().setOffline(true);
    await note.waitFor({ timeout: 1000 });
    await card(page, washer).getByText('~').waitFor();
    // The note has just moved the page, which is covered for a moment.
    await card(page, washer).hover();
    await page.mouse.wheel(0, 300);
    await expect.poll(async () => (await page.getByRole('heading', { level: 1 }).boundingBox())?.y).toBeLessThan(0);
    expect((await note.boundingBox())?.y).toBeGreaterThan(0);
    await control(`appliances/${washer}/status`, { machMode: 3 });
    await page.context().setOffline(false);
    await note.waitFor({ state: 'detached' });
    await card(page, washer).getByText('Paused').waitFor();
  },
);

journey(
  'of 200 appliances only those near the viewport are rendered, and the last one can be reached',
  async ({ page, served }) => {
    await enterHome(page, { ...served, email: 'many@kuv.example' });
    const cards = page.locator('[data-testid^="appliance-"]');
    const end = page.getByTestId('air-conditioners');
    const rendered = () => cards.evaluateAll((all) => all.map((each) => each.dataset.testid!));
    const seen = new Set<string>();
    for (;;) {
      const isAtEnd = await end.isVisible();
      const ids = await rendered();
      expect(ids.length).toBeLessThan(100);
      for (const id of ids) seen.add(id);
      if (isAtEnd) break;
      // Never further than what is rendered, or cards would be skipped.
      await cards.last().evaluate((lowest) => lowest.scrollIntoView());
      await expect.poll(async () => (await end.isVisible()) || (await rendered()).at(-1) !== ids.at(-1)).toBe(true);
    }
    const folded = Number(/(\d+) units/.exec(await end.innerText())?.[1]);
    expect(seen.size + folded).toBe(200);
  },
);

journey(
  'the browser’s back button returns to the home, and only from there leaves the app',
  async ({ page, served }) => {
    await enterHome(page, served);
    const title = page.getByRole('heading', { level: 1 });
    const open = () => page.getByText('Washer-dryer', { exact: true }).click();
    await open();
    await page.getByTestId('about').click();
    await title.getByText('About this appliance').waitFor();
    await page.goBack();
    await page.getByTestId('phase').waitFor();
    await page.goBack();
    await title.getByText('My appliances').waitFor();

    await open();
    await page.getByTestId('back').click();
    await title.getByText('My appliances').waitFor();
    await page.goBack();
    await expect.poll(() => page.url()).toBe('about:blank');
  },
);

journey('a browser that is slow to step back goes back one page, not two', async ({ page, served }) => {
  await enterHome(page, served);
  await page.getByText('Washer-dryer', { exact: true }).click();
  await page.getByTestId('about').click();
  await page.getByRole('heading', { level: 1, name: 'About this appliance' }).waitFor();
  await page.evaluate(() => {
    const { go } = History.prototype;
    history.go = (delta) => void setTimeout(() => go.call(history, delta), 1100);
  });
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  await page.getByTestId('phase').waitFor();
  await page.waitForTimeout(2500);
  expect(await page.getByTestId('phase').isVisible()).toBe(true);
});
