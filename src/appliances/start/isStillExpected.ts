/** Longer than all waits after a press take together. */
const EXPECTED_MS = 30_000;

/**
 * Whether people still expect what they have pressed. Timers stand still while a phone sleeps, and nothing may begin by
 * itself when it's taken up again. Only the clock on the wall goes on then, and it may be set in either direction.
 */
export const isStillExpected = (pressedAt: number) => Math.abs(Date.now() - pressedAt) < EXPECTED_MS;
