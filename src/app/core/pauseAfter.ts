/**
 * How long to wait after so many failures in a row: ever longer, and not as long as other phones. A service that has been
 * out of order or too busy would otherwise get all their requests at once.
 */
export const pauseAfter = (failures: number, longestMs: number): number =>
  Math.min(longestMs, 500 * 2 ** failures) * (0.5 + Math.random() / 2);
