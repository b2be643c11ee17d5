import type { Locator, Page } from 'playwright';
import { expect } from 'vitest';
import { enterHome, findAppliance, journey } from './journey';

const card = (page: Page, macAddress: string) => page.getByTestId(`appliance-${macAddress}`);

/**
 * Puts itself between the app and the broker. What it cuts no longer lets anything pass, and neither side learns that it
 * has lost the other: so it is with a phone that sleeps.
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

/** When a text comes to stand in an element, by the page's own clock: a busy test process adds nothing to it. */
const momentOf = (element: Locator, text: string) =>
  element.evaluateHandle((node, wanted) => {
    const shownAt = new Promise<number>((resolve) => {
      const look = () => node.textContent.includes(wanted) && resolve(Date.now());
      new MutationObserver(look).observe(node, { subtree: true, childList: true, characterData: true });
    });
    return { shownAt };
  }, text);

journey('each card follows its appliance within a second', async ({ page, served, control }) => {
  await enterHome(page, served);
  const washer = await findAppliance(control, served.email, 'WD');
  const set = (status: object) => control(`appliances/${washer}/status`, status);
  const says = (text: string) => card(page, washer).getByText(text, { exact: true }).waitFor();
  await says('Ready');
  await expect.poll(() => control<object>('mqtt')).toEqual({ connections: 1 });

  const washing = await momentOf(card(page, washer), 'Washing');
  await set({ machMode: 2, prPhase: 2, remainingTimeMM: 95, remainingTimeHH: 0 });
  const sentAt = Date.now();
  expect((await washing.evaluate(({ shownAt }) => shownAt)) - sentAt).toBeLessThan(1000);
  await says('1h 35m');
  await set({ machMode: 6 });
  await says('Needs attention');
  await control(`appliances/${washer}/disconnect`, {});
  await says('Offline');
  await control(`appliances/${washer}/connect`, {});
  await set({ machMode: 1 });
  await says('Ready');
});

journey(
  'after a sleep the true state is there within two seconds, and nothing old looks live',
  async ({ page, served, control }) => {
    const line = await brokerLine(page);
    await page.clock.install();
    await enterHome(page, served);
    const washer = await findAppliance(control, served.email, 'WM');
    const says = (text: string, timeout: number) =>
      card(page, washer).getByText(text, { exact: true }).waitFor({ timeout });
    await says('47m', 30_000);
    await expect.poll(() => control<object>('mqtt')).toEqual({ connections: 1 });

    line.cut();
    await control(`appliances/${washer}/status`, { machMode: 3, remainingTimeMM: 40 });
    await control('faults', { path: 'appliance', delayMs: 1000 });
    await page.clock.fastForward('20:00');
    await says('~ 27m', 500);
    await page.getByText('No live connection').waitFor({ timeout: 500 });
    await says('Paused', 2000);
    await says('40m', 500);

    await control(`appliances/${washer}/status`, { machMode: 2 });
    await says('Rinsing', 5000);
  },
);

journey(
  'without a network the last values stay, marked as old; with it they are live again',
  async ({ page, served, control }) => {
    await enterHome(page, served);
    const washer = await findAppliance(control, served.email, 'WM');
    const note = page.getByText('No live connection');
    await expect.poll(() => control<object>('mqtt')).toEqual({ connections: 1 });
    expect(await note.isVisible()).toBe(false);

    await page.context().setOffline(true);
    await note.waitFor({ timeout: 1000 });
    await card(page, washer).getByText('~').waitFor();
    await control(`appliances/${washer}/status`, { machMode: 3 });
    await page.context().setOffline(false);
    await note.waitFor({ state: 'detached' });
    await card(page, washer).getByText('Paused').waitFor();
  },
);

journey(
  'of 200 appliances only those near the screen are drawn, and the last one is in reach',
  async ({ page, served }) => {
    await enterHome(page, { ...served, email: 'many@kuv.example' });
    const cards = page.locator('[data-testid^="appliance-"]');
    await page.mouse.move(195, 500);
    const seen = new Set<string>();
    for (let turn = 0; turn < 300 && seen.size < 200; turn++) {
      for (const id of await cards.evaluateAll((all) => all.map((each) => each.dataset.testid!))) seen.add(id);
      expect(await cards.count()).toBeLessThan(100);
      await page.mouse.wheel(0, 700);
      await page.waitForTimeout(30);
    }
    expect(seen.size).toBe(200);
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
    await title.getByText('Washer-dryer').waitFor();
    await page.goBack();
    await title.getByText('My appliances').waitFor();

    await open();
    await page.getByTestId('back').click();
    await title.getByText('My appliances').waitFor();
    await page.goBack();
    expect(page.url()).toBe('about:blank');
  },
);
