import { first, map, timer } from 'rxjs';

const LOOK_MS = 1000;

/** Emits once, when the clock reaches this time. It's polled, as a long timer would stand still while the phone sleeps. */
export const whenTime = (time: number) =>
  timer(0, LOOK_MS).pipe(
    first(() => Date.now() >= time),
    map(() => undefined),
  );
