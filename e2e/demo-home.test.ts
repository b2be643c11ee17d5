import type { Page } from 'playwright';
import { expect } from 'vitest';
import { journey, startCard } from './journey';

/** These only tell something: there is nothing to drive. */
const tellers = ['Air scanner', 'Solar inverter', 'Cordless vacuum', 'Cooking probe'];

const cards = (page: Page) => page.locator('[data-testid^="appliance-"]');
const idsOf = (page: Page) => cards(page).evaluateAll((found) => found.map((card) => card.dataset.testid!));

/** The next card that hasn't been opened. Only those in sight are drawn. */
async function nextCard(page: Page, seen: ReadonlySet<string>) {
  await cards(page).first().waitFor();
  for (let turn = 0; turn < 12; turn++) {
    const next = (await idsOf(page)).find((id) => !seen.has(id));
    if (next) return next;
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(100);
  }
  return undefined;
}

async function open(page: Page, card: string) {
  await page.getByTestId(card).click();
  await page.getByTestId(/^(about|dust|diffuser)$/).waitFor();
  await page.getByTestId('phase').waitFor();
}

/** What the page says of the appliance: its phase, and which of its switches are on. */
const told = async (page: Page) => [
  await page.getByTestId('phase').textContent(),
  ...(await page.getByTestId(/^(setting|mode)-/).evaluateAll((found) => found.map((row) => row.ariaChecked))),
];

journey(
  'every appliance of the demo can be opened and driven',
  async ({ page }) => {
    await page.goto('/');
    await page.getByTestId('TRY_DEMO_BTN').click();
    const seen = new Set<string>();
    for (let card = await nextCard(page, seen); card; card = await nextCard(page, seen)) {
      seen.add(card);
      const name = (await page.getByTestId(card).innerText()).split('\n')[0];
      await open(page, card);
      const control = page
        .locator('[data-testid^="setting-"], [data-testid^="program-"], [data-testid^="mode-"][aria-checked="false"]')
        .first();
      if (tellers.includes(name!)) {
        expect(await control.count(), name).toBe(0);
      } else {
        await control.waitFor();
        const before = await told(page);
        const isLaundry = await page.getByTestId('upkeep').count();
        await (isLaundry ? startCard(page) : control.click());
        if (await page.getByTestId('start-program').count()) await page.getByTestId('start-program').click();
        // The page shows a choice ahead of the appliance's word; opened anew it knows nothing but that.
        await page.getByTestId('back').click();
        await open(page, card);
        await expect.poll(() => told(page), { message: name, timeout: 5000 }).not.toEqual(before);
      }
      await page.getByTestId('back').click();
    }
    expect(seen.size).toBeGreaterThan(30);
  },
  240_000,
);
