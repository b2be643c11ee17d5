import { setTimeout as pause } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { platforms } from './bundles';
import { openPhone } from './openPhone';

const CARDS = 33;
/** For the page's parts that load by themselves. */
const SETTLING_MS = 400;

test.each(platforms)('on %s the demo’s dashboards lie well', { timeout: 300_000 }, async (platform) => {
  const phone = openPhone(platform, {});
  await phone.press('TRY_DEMO_BTN');
  const failed: string[] = [];
  const seen = new Set<string>();
  /** A card that wasn't opened yet. Further ones are rendered when the person has scrolled. */
  const next = () =>
    phone.views().find(({ props: { testID = '' } }) => testID.startsWith('appliance-') && !seen.has(testID))?.props
      .testID;
  while (seen.size < CARDS) {
    await expect.poll(next).toBeDefined();
    const card = next()!;
    seen.add(card);
    await phone.press(card);
    await pause(SETTLING_MS);
    failed.push(...phone.faults().map((fault) => `${card}: ${fault}`));
    phone.goBack();
  }
  expect(failed).toEqual([]);
  expect(phone.problems).toEqual([]);
});
