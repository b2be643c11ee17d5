/** In tenths, as 1.4 times a number isn't exact. */
const TENTHS = 14;

/** The time for cooking with a probe. The core temperature ends it, so it only has to be long enough. */
export const withTimeInHand = (minutes: number, step = 1) => Math.ceil((minutes * TENTHS) / 10 / step) * step;

/** The usual time again. */
export const withoutTimeInHand = (minutes: number) => Math.floor((minutes * 10) / TENTHS);
