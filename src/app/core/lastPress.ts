let presses = 0;

/** Called at each press of a button. */
export const notePress = () => void (presses += 1);

/**
 * Returns a function that tells whether nothing has been pressed since. For what opens a moment after a press: the
 * person may be doing something else by then.
 */
export function watchPresses(): () => boolean {
  const before = presses;
  return () => presses === before;
}
