import { setTimeout as pause } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { platforms } from './bundles';
import { openPhone } from './openPhone';

/** Lazy components and layout events follow shortly after the first render. */
const SETTLING_MS = 40;

/** Controls that are meant to be covered or cut off, by story. */
const meant = {
  'Lists.stories.tsx#Notifications': 'A row covers its buttons until it’s swiped.',
  'SwipeableActionButton.stories.tsx#Rows': 'A row covers its buttons until it’s swiped.',
  'WorldMap.stories.tsx#MarkersComeApart': 'The first press on the map moves its markers apart.',
  'LabeledSwitch.stories.tsx#States': 'What covers the disabled switch says why it’s disabled.',
  'Tiles.stories.tsx#Labelled': 'A tile’s picture is a button of its own.',
  'Flows.stories.tsx#Parts': 'Its pages are as wide as the screen, without the margin that stories have.',
  'followPages.stories.tsx#OnlyStepsAreFollowed': 'Its links follow each other without the gap that a page has.',
};
const isMeant = (name: string) => Object.keys(meant).some((story) => name.endsWith(`/${story}`));

test.each(platforms)('every story renders on %s, and lies well', { timeout: 300_000 }, async (platform) => {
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
    const faults = isMeant(name) ? [] : phone.faults();
    failed.push(...[...phone.problems.splice(0), ...faults].map((problem) => `${name}: ${problem.slice(0, 200)}`));
  }
  expect(failed).toEqual([]);
});
