import { expect, test } from 'vitest';
import { platforms } from './bundles';
import { isPage, WINDOW } from './native/ViewTree';
import { openPhone } from './openPhone';

const CARDS = 33;
/** For what a page reads and measures by itself. */
const QUIET_MS = 100;
const SKIP = 'walkthrough-skip';

const cases = [...platforms.map((platform) => [platform, 1] as const), [platforms[0]!, 2] as const];

test.each(cases)('on %s the dashboards lie well at size %s', { timeout: 300_000 }, async (platform, fontScale) => {
  WINDOW.fontScale = fontScale;
  // German has the longest words.
  const phone = openPhone(platform, { language: 'de-DE' });
  await phone.press('TRY_DEMO_BTN');
  const ids = () => phone.views().map(({ props: { testID = '' } }) => testID);
  const page = () => phone.views().findLast(isPage)?.tag;
  const seen = new Set<string>();
  /** A card that wasn't opened yet. Further ones are rendered when the person has scrolled. */
  const next = () => ids().find((id) => id.startsWith('appliance-') && !seen.has(id));
  const failed: string[] = [];
  async function look(card: string) {
    await phone.rest(QUIET_MS);
    failed.push(...phone.faults().map((fault) => `${card}: ${fault}`));
  }

  while (seen.size < CARDS) {
    await expect.poll(next).toBeDefined();
    const home = page();
    const card = next()!;
    seen.add(card);
    await phone.press(card);
    await expect.poll(page).not.toBe(home);
    await look(card);
    // Some show an introduction first.
    while (ids().includes(SKIP)) {
      await phone.press(SKIP);
      await look(card);
    }
    phone.goBack();
    await expect.poll(page).toBe(home);
  }
  expect(failed).toEqual([]);
  expect(next()).toBeUndefined();
  expect(phone.problems).toEqual([]);
});
