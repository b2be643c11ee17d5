import type { AxeResults, RunOptions } from 'axe-core';
import type { Locator, Page } from 'playwright';
import { expect } from 'vitest';

/** Has to be called before the page is opened. */
export const addAxe = (page: Page) => page.addInitScript({ path: 'node_modules/axe-core/axe.min.js' });

/** Checks the open page against the rules of which a violation keeps somebody from using it. */
export async function expectAccessible(page: Page, shown: string | Locator) {
  await (typeof shown === 'string' ? page.getByRole('heading', { name: shown }) : shown).last().waitFor();
  await page.waitForTimeout(500);
  // The checker doesn't tell the contrast of texts below a layer, even if that's empty.
  const seeThrough = await page.addStyleTag({ content: '[data-testid="tap-shield"] { display: none !important }' });
  const violations = await page.evaluate(async () => {
    const { axe } = globalThis as unknown as { axe: { run(options: RunOptions): Promise<AxeResults> } };
    const found = await axe.run({
      runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
      // An experimental rule, which reads a number and the unit below it as one word.
      rules: { 'label-content-name-mismatch': { enabled: false } },
    });
    return found.violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html.slice(0, 200)).join('\n')}`);
  });
  await seeThrough.evaluate((style) => (style as HTMLElement).remove());
  expect(violations, String(shown)).toEqual([]);
}
