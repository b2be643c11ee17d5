import { setTimeout as pause } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { platforms } from './bundles';
import { openPhone } from './openPhone';

/** Lazy components and layout events follow shortly after the first render. */
const SETTLING_MS = 40;

test.each(platforms)('every story renders on %s', async (platform) => {
  const phone = openPhone(platform, { showsGallery: true });
  await phone.see('Gallery');
  await pause(SETTLING_MS);
  const [, ...names] = phone.texts();
  expect(names).not.toEqual([]);

  const failed: string[] = [];
  for (const name of names) {
    phone.emit('showStory', name);
    await phone.see(name);
    await pause(SETTLING_MS);
    failed.push(...phone.problems.splice(0).map((problem) => `${name}: ${problem.slice(0, 200)}`));
  }
  expect(failed).toEqual([]);
});
