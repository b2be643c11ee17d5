/*
 * Checks how windows that lie over a page behave on each platform: a toast with a dialog, the
 * padding of a drawer, and the moment a drawer asks for the keyboard. Stories of the gallery serve
 * where one component is enough, and the demo where a real page is needed. Overlays are taken from
 * the end of the list of views, where the topmost is.
 */
import { expect, test } from 'vitest';
import { platforms } from './bundles';
import { INSETS, isOverlay, within } from './native/ViewTree';
import { openPhone, type Phone } from './openPhone';
import { pressInTurn } from './pressInTurn';

/**
 * Needs a phone opened with `showsGallery`, as it first waits for the gallery and picks the name
 * from its texts.
 */
async function openStory(phone: Phone, story: RegExp) {
  await phone.see('Gallery');
  const name = phone.texts().find((text) => story.test(text))!;
  phone.emit('showStory', name);
  await phone.see(name);
}

test.each(platforms)('on %s a toast lies above an open dialog, and on the page after it', async (platform) => {
  const phone = openPhone(platform, { showsGallery: true });
  await openStory(phone, /notices.*#ImmersivePopup/);
  await pressInTurn(phone, 'Failed', 'Start');
  const toast = await phone.see('Something went wrong.');
  // Being visible isn't enough: the toast has to be inside the topmost overlay, which is checked
  // by its tag.
  const top = phone.views().findLast(isOverlay)!;
  expect(within(top).map(({ tag }) => tag)).toContain(toast.tag);

  await phone.press('Preheat first');
  // The dialog has to be gone first; otherwise the toast seen next could still be the one inside
  // it.
  await expect.poll(() => phone.texts()).not.toContain('Preheat first');
  await phone.see('Something went wrong.');
  expect(phone.problems).toEqual([]);
});

test.each(platforms)('on %s a drawer stays below the clock, also if its page lies below a header', async (platform) => {
  const phone = openPhone(platform, {});
  await pressInTurn(phone, 'TRY_DEMO_BTN', 'appliance-re-fr-ig-er-ra-to', 'walkthrough-skip', 'vtRoom1-MODE_SELECTION');
  await phone.see('TarNix mode');
  const drawer = phone.views().findLast(isOverlay)!;
  // The drawer's own padding of 24 comes on top of the inset for the clock.
  expect(within(drawer).map(({ props }) => props.paddingTop)).toContain(INSETS.top + 24);
  expect(phone.problems).toEqual([]);
});

test.each(platforms)('on %s a drawer asks for the keyboard when it can have it', async (platform) => {
  const phone = openPhone(platform, { showsGallery: true });
  await openStory(phone, /RenameDrawer/);
  // Finds the field anew each time, because `autoFocus` changes with a later render.
  const isAsked = async () => (await phone.see('Edit')).props.autoFocus === true;
  // Android gives the keyboard to no window before it's shown, and doesn't tell.
  expect(await isAsked()).toBe(platform === 'ios');
  // The test reports that the window is shown. On Android this turns `autoFocus` on, and on an
  // iPhone it must stay on.
  phone.tell(phone.views().findLast(isOverlay)!, 'topShow', {});
  await expect.poll(isAsked).toBe(true);
  expect(phone.problems).toEqual([]);
});
