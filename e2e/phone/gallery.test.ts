/*
 * Checks that photos selected together are offered in a single share sheet. The order matters:
 * keepPhotos reads the account's id from the phone's secrets, so it can run only after the
 * sign-in, and it has to run before the gallery is opened.
 */
import { createHash } from 'node:crypto';
import { expect, onTestFinished, test } from 'vitest';
import { startCloud } from '../../scripts/cloud.mjs';
import { platforms } from './bundles';
import { openPhone, type Phone } from './openPhone';
import { pressInTurn } from './pressInTurn';

const email = 'home@kuv.example';

/** Two photos of the oven's camera, as the signed-in person would find them on the phone. */
function keepPhotos({ memory }: Phone, oven: string) {
  const [, person = ''] = /"sfPersonAccountId":"([^"]+)"/.exec([...memory.secrets.values()].join()) ?? [];
  // The storage key holds the first 16 hex digits of the id's SHA-256. It has to be formed just as
  // the app forms it, or the gallery won't find the photos.
  const mark = createHash('sha256').update(person).digest('hex').slice(0, 16);
  // A time without an offset is local, so the labels read 09:00 and 10:00 in whatever zone the
  // test runs.
  const photos = ['09', '10'].map((hour) => ({
    id: hour,
    path: `file:///documents/kuv/${hour}.png`,
    timestamp: new Date(`2026-03-14T${hour}:00`).toISOString(),
  }));
  memory.stored.set(`kuv.galleryPhotos.${mark}`, JSON.stringify({ [oven]: photos }));
  return photos.map(({ path }) => path);
}

test.each(platforms)('on %s several photos go into one share sheet', async (platform) => {
  const { cloud, password, close } = await startCloud();
  onTestFinished(close);
  const appliances: { macAddress: string; type: string }[] = await (
    await fetch(`${cloud}/control/appliances?email=${email}`)
  ).json();
  const oven = appliances.find(({ type }) => type === 'OV')!.macAddress;

  const phone = openPhone(platform, { cloud });
  await phone.fill('EMAIL_FIELD', email);
  await phone.fill('PASSWORD_FIELD', password);
  await pressInTurn(phone, 'Sign in', `appliance-${oven}`, 'walkthrough-skip');
  const photos = keepPhotos(phone, oven);
  await pressInTurn(phone, 'More', 'Gallery', 'Next', 'Next', 'Got it');
  // The long press begins the selection, and the plain press after it adds the second photo.
  await phone.press('Photo, 09:00', { isLong: true });
  await pressInTurn(phone, 'Photo, 10:00', 'Share');
  // One inner list means one sheet. The files are sorted since their order in it doesn't matter.
  await expect.poll(() => phone.offered.map((files) => files.toSorted())).toEqual([photos]);
  expect(phone.problems).toEqual([]);
});
