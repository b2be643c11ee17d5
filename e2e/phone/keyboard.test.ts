/*
 * Checks that drawers, dialogs and pages make room for the keyboard. expectRoom announces a
 * keyboard with its upper edge at 508 and waits until the content of some painted view ends
 * exactly there.
 */
import { expect, test } from 'vitest';
import { platforms, type Platform } from './bundles';
import { openPhone, type Phone } from './openPhone';

const KEYBOARD_Y = 508;

/** The keyboard comes, and something makes room for it. */
const expectRoom = (phone: Phone, platform: Platform) =>
  expect
    .poll(() => {
      // Sent again on each try, because what has just opened may not be listening yet at the first
      // one.
      phone.emit(platform === 'ios' ? 'keyboardWillShow' : 'keyboardDidShow', {
        endCoordinates: { screenY: KEYBOARD_Y },
      });
      // Room can be made by a lower height or by padding, so the padding is taken off: a view that
      // ends at 844 with a padding of 336 counts as ending at 508.
      return phone.painted().map(({ view, box }) => box.y + box.height - (view.props.paddingBottom ?? 0));
    })
    .toContain(KEYBOARD_Y);

test.each(platforms)('on %s drawers and dialogs end where the keyboard begins', async (platform) => {
  const phone = openPhone(platform, { showsGallery: true });
  await phone.see('Gallery');
  const names = phone.texts();
  for (const open of [/BottomSheet.*#Select/, /Popup.*#Tutorial/]) {
    const story = names.find((name) => open.test(name))!;
    phone.emit('showStory', story);
    await phone.see(story);
    await expectRoom(phone, platform);
  }
  expect(phone.problems).toEqual([]);
});

test.each(platforms)('on %s pages end where the keyboard begins', async (platform) => {
  const phone = openPhone(platform, {});
  await phone.see('EMAIL_FIELD');
  await expectRoom(phone, platform);
  await phone.press('TRY_DEMO_BTN');
  await phone.press('Stain guide');
  await expectRoom(phone, platform);
  expect(phone.problems).toEqual([]);
});
