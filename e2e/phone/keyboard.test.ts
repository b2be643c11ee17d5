import { expect, test } from 'vitest';
import { platforms } from './bundles';
import { frameOf, INSETS } from './native/ViewTree';
import { openPhone } from './openPhone';

const SCREEN_Y = 508;
const covered = frameOf().height - SCREEN_Y;

test.each(platforms)('on %s pages, drawers and dialogs end where the keyboard begins', async (platform) => {
  const phone = openPhone(platform, { showsGallery: true });
  await phone.see('Gallery');
  const names = phone.texts();
  for (const [open, room] of [
    // Only a page may begin further down the window, as below a header.
    [/PageFrame.*#Ready/, covered + INSETS.top],
    [/BottomSheet.*#Select/, covered],
    [/Popup.*#Tutorial/, covered],
  ] as const) {
    const story = names.find((name) => open.test(name))!;
    phone.emit('showStory', story);
    await phone.see(story);
    await expect
      .poll(() => {
        phone.emit(platform === 'ios' ? 'keyboardWillShow' : 'keyboardDidShow', {
          endCoordinates: { screenY: SCREEN_Y },
        });
        return phone.views().map(({ props }) => props.paddingBottom);
      })
      .toContain(room);
  }
  expect(phone.problems).toEqual([]);
});
