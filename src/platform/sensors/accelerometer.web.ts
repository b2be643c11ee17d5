/*
 * Turns the browser's motion events into readings in units of gravity that point down. Both the
 * check for a sensor and the subscription listen through `follow`, whose result ends the
 * listening.
 */
import type { Accelerometer } from './types';

const GRAVITY = 9.81;
const FIRST_READING_MS = 500;

const follow = (listener: (event: DeviceMotionEvent) => void) => {
  window.addEventListener('devicemotion', listener);
  return () => window.removeEventListener('devicemotion', listener);
};

export const accelerometer: Accelerometer = {
  /** Desktop browsers also have the event, but never fire it. */
  isAvailable: () =>
    new Promise((resolve) => {
      if (typeof DeviceMotionEvent === 'undefined') return resolve(false);
      // Whichever comes first, an event or the timeout, ends both and settles the answer.
      const end = (isThere: boolean) => {
        leave();
        clearTimeout(timer);
        resolve(isThere);
      };
      // An event may also come without values, which counts as no sensor.
      const leave = follow(({ accelerationIncludingGravity: reading }) => end(typeof reading?.x === 'number'));
      const timer = setTimeout(end, FIRST_READING_MS, false);
    }),
  subscribe(listener, intervalMs) {
    // At rest the browser's vector points up, except on Apple's devices.
    const unit = navigator.vendor.startsWith('Apple') ? GRAVITY : -GRAVITY;
    let last = 0;
    return follow(({ accelerationIncludingGravity: reading, timeStamp }) => {
      // The browser sets the pace, so events that come too early are dropped: with an interval of
      // 100, one at 1060 after one at 1000.
      if (!reading || timeStamp - last < intervalMs) return;
      last = timeStamp;
      listener({ x: (reading.x ?? 0) / unit, y: (reading.y ?? 0) / unit, z: (reading.z ?? 0) / unit });
    });
  },
};
