/*
 * Sends raw touches and screen reader actions to a phone and checks what the app makes of them:
 * whether a robot moves or stands still, what is read out, and how often the camera or the gallery
 * is used. Each test runs on both a phone of its own and the platform it is given. The first one
 * also starts a cloud, whose list of commands shows what the robot was told last. Its touches come
 * from touchOf and are sent by move, which has to be told which other fingers are still down.
 */
import { setTimeout as pause } from 'node:timers/promises';
import { expect, onTestFinished, test } from 'vitest';
import { controlOf } from '../../cloud/test/controlOf';
import { startCloud } from '../../scripts/cloud.mjs';
import { platforms, type Platform } from './bundles';
import type { View } from './native/ViewTree';
import { openPhone, type Phone } from './openPhone';
import { pressInTurn } from './pressInTurn';

/**
 * Place and time are fixed, so two touches differ only by their identifier and by the view they
 * came down on.
 */
const touchOf = (identifier: number, { tag }: View) => ({ identifier, target: tag, pageX: 1, pageY: 1, timestamp: 0 });
type Touch = ReturnType<typeof touchOf>;

/** A finger comes down or is lifted, while the `others` stay on the screen. */
function move(phone: Phone, view: View, type: 'topTouchStart' | 'topTouchEnd', touch: Touch, others: Touch[] = []) {
  // `touches` holds the fingers that are down after the event. A lifted one is therefore missing
  // from it and stands in `changedTouches` alone.
  const touches = type === 'topTouchStart' ? [...others, touch] : others;
  phone.tell(view, type, { ...touch, touches, changedTouches: [touch] });
}

/** The double tap by which a screen reader presses. Only Android knows it as an action. */
function doubleTap(phone: Phone, platform: Platform, view: View) {
  if (platform === 'ios') phone.tell(view, 'topAccessibilityTap', {});
  else if (!view.props.accessibilityActions) phone.tell(view, 'topClick', {});
  else phone.tell(view, 'topAccessibilityAction', { actionName: 'activate' });
}

// The second finger comes down, lifts and comes down again while the thumb holds the key, and none
// of this may stop the robot. Then the thumb lifts first: the robot has to stop although a finger
// is still on the screen.
test.each(platforms)(
  'on %s the robot moves only while its key is held, whatever a second finger does',
  async (platform) => {
    const { cloud, close } = await startCloud();
    onTestFinished(close);
    const control = controlOf({ url: cloud });
    const { email, password } = await control<{ email: string; password: string }>('accounts', { types: ['RVC'] });
    // The account was just created with one type of appliance, so the first entry is the robot.
    const [robot] = await control<{ macAddress: string }[]>(`appliances?email=${email}`);

    const phone = openPhone(platform, { cloud });
    await phone.fill('EMAIL_FIELD', email);
    await phone.fill('PASSWORD_FIELD', password);
    await pressInTurn(phone, 'Sign in', `appliance-${robot!.macAddress}`, 'walkthrough-skip', 'Features');
    await pressInTurn(phone, 'wheel-ManualCleaning');
    const key = await phone.see('drive-AHEAD');
    const text = await phone.see('Standing still');

    const thumb = touchOf(0, key);
    // Android sends the events of all fingers to the view below the first one.
    const below = platform === 'ios' ? text : key;
    const second = touchOf(1, below);
    move(phone, key, 'topTouchStart', thumb);
    await phone.see('On the move');
    move(phone, below, 'topTouchStart', second, [thumb]);
    move(phone, below, 'topTouchEnd', second, [thumb]);
    move(phone, below, 'topTouchStart', second, [thumb]);
    // Gives a wrong stop the time to show. Without the pause, the next line could be met by the
    // text that was there before.
    await pause(100);
    await phone.see('On the move');
    // The second finger is still listed as down here, so the stop has to follow from the thumb and
    // not from an empty screen.
    move(phone, key, 'topTouchEnd', thumb, [second]);
    await phone.see('Standing still');
    move(phone, below, 'topTouchEnd', second);

    // A double tap has no length, so nothing is lifted to end the movement: it has to end by
    // itself.
    doubleTap(phone, platform, key);
    await phone.see('On the move');
    await phone.see('Standing still');
    expect(phone.spoken.slice(-2)).toEqual(['On the move', 'Standing still']);

    // The thumb isn't lifted any more from here on. The stop that the cloud receives has to come
    // from leaving the app.
    move(phone, key, 'topTouchStart', thumb);
    await phone.see('On the move');
    phone.leave();
    // Asked again on each poll, as the command arrives some time after the app was left. Until
    // there is one, `?.` yields undefined and the poll goes on.
    const sent = () => control<{ command: { parameters: unknown } }[]>('commands');
    const stop = [{ parName: 'directionControl', parValue: '0' }];
    await expect.poll(async () => (await sent()).at(-1)?.command.parameters).toEqual(stop);
    expect(phone.problems).toEqual([]);
  },
);

test.each(platforms)('on %s a screen reader presses a button, and reads out why it failed', async (platform) => {
  const phone = openPhone(platform, {});
  await phone.fill('EMAIL_FIELD', 'home@kuv.example');
  await phone.fill('PASSWORD_FIELD', 'any');
  doubleTap(phone, platform, await phone.see('LOGIN_BTN'));
  // The whole list is compared, so the message has to be the first and only thing read out by
  // then. The next line expects the same words on the page.
  await expect.poll(() => phone.spoken).toEqual([expect.stringContaining('connection')]);
  expect(phone.texts()).toContain(phone.spoken[0]);
  expect(phone.problems).toEqual([]);
});

test.each(platforms)('on %s a screen reader reads out what comes into a page', async (platform) => {
  const phone = openPhone(platform, { showsGallery: true });
  await phone.see('Gallery');
  const shared = './_shared/';
  phone.emit('showStory', `${shared}design-system/components/page/PageFrame.stories.tsx#Failed`);
  await expect.poll(() => phone.spoken.at(-1)).toMatch(/^This didn’t load\n/);
  phone.emit('showStory', `${shared}blocks/question-flow/QuestionFlow.stories.tsx#First`);
  await pressInTurn(phone, 'Next');
  await expect.poll(() => phone.spoken.at(-1)).toBe('What do you have at hand?');
  phone.emit('showStory', `${shared}blocks/statistics/StatisticsPage.stories.tsx#Week`);
  // An iPhone now has to read out a new text that starts with a number. On Android the last words
  // stay those of the question before, "What do you have at hand?".
  await pressInTurn(phone, 'Earlier');
  // Android follows by itself what changes.
  await expect.poll(() => phone.spoken.at(-1)).toMatch(platform === 'ios' ? /^\d+ .* – / : /hand/);
  expect(phone.problems).toEqual([]);
});

test.each(platforms)('on %s the shutter takes one photo at a time, or opens the gallery', async (platform) => {
  const phone = openPhone(platform, { showsGallery: true });
  await phone.see('Gallery');
  phone.emit('showStory', './_shared/kuv-ui/components/camera/Camera.stories.tsx#Live');
  // The shutter is pressed twice in a row. The second press may reach the camera neither as
  // another photo nor as a refused one, hence one and zero below.
  await pressInTurn(phone, 'Continue', 'Take the picture', 'Take the picture');
  const { ExpoCamera: camera, ExponentImagePicker: picker } = phone.modules;
  await expect.poll(() => camera).toMatchObject({ shutter: { photos: 1, refused: 0 } });

  // A tablet without a camera on its back.
  const preview = phone.views().find(({ name }) => name.includes('ExpoCamera'))!;
  phone.tell(preview, 'topMountError', { message: '' });
  await phone.see('There is no camera here. You can choose a picture instead.');
  await pressInTurn(phone, 'Take the picture');
  await expect.poll(() => picker).toMatchObject({ openings: 1 });

  // Another app had only borrowed it.
  phone.tell(preview, 'topCameraReady', {});
  // The error isn't final: once the camera reports that it is ready, the hint for taking a photo
  // has to be back.
  await phone.see('Place the whole receipt inside the frame');
  expect(phone.problems).toEqual([]);
});
