/*
 * Opens each story of the gallery in turn on a simulated phone and collects errors of the app and
 * faults of the layout. Failures are gathered and compared once at the end, so one run names all
 * the stories that fail. Stories listed in `meant` are held to the opposite rule: they must still
 * have a fault, which keeps the list from growing stale.
 */
import { expect, test } from 'vitest';
import { platforms } from './bundles';
import { openPhone } from './openPhone';

/**
 * Handed to `rest`, which returns when two looks this far apart find the same painted views.
 */
const QUIET_MS = 40;

/** Why something is meant to be covered or cut off, by story. */
const meant = {
  'Lists.stories.tsx#Notifications': 'A row covers its buttons until it’s swiped.',
  'SwipeableActionButton.stories.tsx#Rows': 'A row covers its buttons until it’s swiped.',
  'Lists.stories.tsx#Reorder': 'The thread of the animations puts its rows in their places.',
  'BottomSheet.stories.tsx#Persistent': 'It shows its rows when it’s pulled up.',
  'Headers.stories.tsx#Animation': 'The thread of the animations opens it.',
  'Loaders.stories.tsx#OverAPage': 'A loader hides what lies below.',
  'WorldMap.stories.tsx#MarkersComeApart': 'The first press on the map moves its markers apart.',
  'LabeledSwitch.stories.tsx#States': 'What covers the disabled switch says why it’s disabled.',
  'Flows.stories.tsx#Parts': 'Its pages are as wide as the screen, without the margin that stories have.',
  'followPages.stories.tsx#OnlyStepsAreFollowed': 'Its links follow each other without the gap that a page has.',
};
/**
 * The slash makes the whole file name count: `MyLists.stories.tsx#Reorder` isn't excused by the
 * entry for `Lists.stories.tsx#Reorder`.
 */
const isMeant = (name: string) => Object.keys(meant).some((story) => name.endsWith(`/${story}`));

test.each(platforms)('every story renders on %s, and lies well', { timeout: 300_000 }, async (platform) => {
  const phone = openPhone(platform, { showsGallery: true });
  await phone.see('Gallery');
  await phone.rest(QUIET_MS);
  // The first text is the gallery's title, the others are the names of stories.
  const [, ...names] = phone.texts();
  expect(names.filter(isMeant)).toHaveLength(Object.keys(meant).length);

  const failed: string[] = [];
  for (const name of names) {
    phone.emit('showStory', name);
    await phone.see(name);
    await phone.rest(QUIET_MS);
    const found = phone.faults();
    // For a story in `meant`, two faults become none, and none becomes one.
    const faults = !isMeant(name) ? found : found.length > 0 ? [] : ['has no faults any more that are meant'];
    // `splice(0)` also empties the phone's list, so that an error is blamed on one story and not
    // on those after it.
    failed.push(...[...phone.problems.splice(0), ...faults].map((problem) => `${name}: ${problem.slice(0, 200)}`));
  }
  expect(failed).toEqual([]);
});
