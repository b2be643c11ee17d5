import type { Locator, Page } from 'playwright';
import { expect } from 'vitest';
import { answerStart, journey } from './journey';

/** These appliances only show values and have no controls. */
const tellers = ['Air scanner', 'Solar inverter', 'Cordless vacuum', 'Cooking probe'];

/** The cards are distributed over so many tests, to keep each of them short. */
const SHARES = 8;
const LEAST_CARDS = 33;

async function pressIfThere(button: Locator) {
  if (await button.count()) await button.click();
}

async function chooseMode(page: Page) {
  await page.getByRole('radio', { name: /^Super (cool|freeze)/ }).click();
  await page.getByTestId('confirm-option').click();
}

async function startOnCoil(page: Page) {
  // The dashboard has a card of this name too, hidden below the programs.
  await page.getByText('Manual program').waitFor();
  await page.getByText('Simmering', { exact: true }).filter({ visible: true }).last().click();
  await page.getByTestId('confirm-coil').click();
}

/** The controls to use on a dashboard, in order of preference. Add a row for a family without any of them. */
const ways: [control: string, afterwards?: (page: Page) => Promise<void>][] = [
  // Leaving the page while the programs are still loading cancels the start.
  ['[data-testid="robot-startProgram"]', (page) => page.getByTestId('robot-stopProgram').waitFor()],
  ['[data-testid="play-stop"]', (page) => page.getByRole('dialog').getByRole('button', { name: 'Done' }).click()],
  ['[data-testid^="start-PROGRAMS."]', answerStart],
  // One appliance is already at work when the demo opens.
  ['[data-testid="stopProgram"]', (page) => page.getByTestId('confirm-stop').click()],
  // The power may ask before it's switched off.
  ['[data-testid^="setting-"]:not([data-testid="setting-onOffStatus"])'],
  ['[data-testid^="setting-"]'],
  ['[data-testid^="mode-"][aria-checked="false"]'],
  ['[data-testid^="program-"][role="radio"]', (page) => pressIfThere(page.getByTestId('start-program'))],
  ['[data-testid="extraction"] [aria-checked="false"]'],
  ['[data-testid$="-MODE_SELECTION"]', chooseMode],
  ['[data-testid="coil-3"]', startOnCoil],
  // These have their power in the middle of the bar.
  ...['room-temperature', 'heat-pump-mode', 'heater-mode', 'tv-volume'].map((own): [string] => [
    `body:has([data-testid="${own}"]) [data-testid="ACTION_BUTTON"]`,
  ]),
];

const cards = (page: Page) => page.locator('[data-testid^="appliance-"]:visible');
const controls = (page: Page) => page.locator(ways.map(([control]) => control).join());

/** The visible state of the appliance: its phase, its modes, and the switches that are on. */
const told = (page: Page) =>
  page
    .getByTestId(/^(phase$|setting-|mode-)|-MODE_SELECTION$/)
    .evaluateAll((found) =>
      Object.fromEntries(found.map((part) => [part.dataset.testid!, part.ariaChecked ?? part.textContent])),
    );

async function enterDemo(page: Page) {
  // Only visible cards are rendered.
  await page.setViewportSize({ width: 390, height: 5000 });
  const tip = page.getByTestId('tutorial');
  await page.addLocatorHandler(tip, async () => {
    const next = tip.getByRole('button', { name: 'Next' });
    while (await next.count()) await next.click();
    await tip.getByRole('button').last().click();
  });
  await page.goto('/');
  await page.getByTestId('TRY_DEMO_BTN').click();
  await cards(page).first().waitFor();
}

async function drive(page: Page) {
  for (const [selector, afterwards] of ways) {
    const control = page.locator(selector).first();
    if (!(await control.count())) continue;
    await control.click();
    return afterwards?.(page);
  }
}

/** Opens a card, uses its dashboard and returns to the card. */
async function openAndDrive(page: Page, id: string) {
  const card = page.getByTestId(id);
  const [name = ''] = (await card.innerText()).split('\n');
  async function open() {
    await card.click();
    await page.getByTestId('phase').waitFor();
  }
  const leave = () => page.locator('[data-testid="back"]:visible').last().click();

  await open();
  if (tellers.includes(name)) {
    expect(await controls(page).count(), name).toBe(0);
    return leave();
  }
  await expect.poll(() => controls(page).count(), { message: name }).toBeGreaterThan(0);
  const before = await told(page);
  // A part that has only appeared meanwhile doesn't count as a change.
  const hasChanged = async () => Object.entries(await told(page)).some(([part, now]) => now !== (before[part] ?? now));
  await drive(page);
  // The page shows a choice before the appliance has confirmed it. After reopening it, only the reported state is
  // shown.
  await leave();
  await open();
  await expect.poll(hasChanged, { message: name }).toBe(true);
  await leave();
}

async function idsOfCards(page: Page, least: number) {
  await expect.poll(() => cards(page).count()).toBeGreaterThanOrEqual(least);
  return (await cards(page).evaluateAll((found) => found.map((card) => card.dataset.testid!))).toSorted();
}

journey.for(Array.from({ length: SHARES }, (_, share) => share))(
  'every appliance of the demo can be opened and controlled, part %i',
  async (share, { page }) => {
    await enterDemo(page);
    const ids = await idsOfCards(page, LEAST_CARDS);
    for (const id of ids.filter((_, place) => place % SHARES === share)) await openAndDrive(page, id);
  },
);

journey('the air conditioners of the demo, which share a card, can be controlled', async ({ page }) => {
  await enterDemo(page);
  const together = page.getByTestId('air-conditioners');
  await together.click();
  await together.waitFor({ state: 'hidden' });
  for (const id of await idsOfCards(page, 2)) await openAndDrive(page, id);
});
