/*
 * Checks that both accelerometer modules tell a vector that points down, whichever sign the system
 * uses. Each case fakes one system, loads the module afresh and compares the signs of the first
 * reading it passes on.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Accelerometer, Acceleration } from './types';

/** Upright, with the screen a little upwards, and leaning to the right. The systems tell opposite signs. */
const down = { x: 0.1, y: -0.9, z: -0.4 };
/**
 * The same position as `down`, told with the opposite signs.
 */
const up = { x: -0.1, y: 0.9, z: 0.4 };

const phone = vi.hoisted(() => ({ IS_IOS: true, reading: {} }));
vi.mock('../platformFlags', () => ({
  // A getter, so that the module sees the value that the current case has set.
  get IS_IOS() {
    return phone.IS_IOS;
  },
}));
vi.mock('expo-sensors', () => ({
  Accelerometer: {
    setUpdateInterval() {},
    // Calls back at once, so a reading is there as soon as `subscribe` returns.
    addListener: (listener: (reading: object) => void) => listener(phone.reading),
  },
}));
// The phone's module works out its sign only once, while it loads, so each case needs a new one.
beforeEach(() => void vi.resetModules());

function signsFrom(accelerometer: Accelerometer) {
  const told = vi.fn<(reading: Acceleration) => void>();
  accelerometer.subscribe(told, 100);
  // Only signs are compared, since the browser's module also divides by 9.81.
  return Object.values(told.mock.lastCall![0]).map(Math.sign);
}

test.each([
  { name: 'an iPhone', IS_IOS: true, reading: down },
  { name: 'an Android phone', IS_IOS: false, reading: up },
])('the vector of $name at rest points down', async ({ IS_IOS, reading }) => {
  Object.assign(phone, { IS_IOS, reading });
  const { accelerometer } = await import('./accelerometer.ts');
  expect(signsFrom(accelerometer)).toEqual([1, -1, -1]);
});

test.each([
  { name: 'Safari', vendor: 'Apple Computer, Inc.', accelerationIncludingGravity: down },
  { name: 'another browser', vendor: 'Google Inc.', accelerationIncludingGravity: up },
])('that of $name, too', async ({ vendor, accelerationIncludingGravity }) => {
  const addEventListener = (_: string, listener: (event: object) => void) =>
    listener({ accelerationIncludingGravity, timeStamp: 1000 });
  vi.stubGlobal('navigator', { vendor });
  vi.stubGlobal('window', { addEventListener });
  const { accelerometer } = await import('./accelerometer.web.ts');
  expect(signsFrom(accelerometer)).toEqual([1, -1, -1]);
});
