/** After this time since its last touch a wheel counts as stopped, in case the phone doesn't report the end. */
const LONGEST_TURN_MS = 5000;

const turning = new Map<object, ReturnType<typeof setTimeout>>();
const waiting = new Set<() => void>();

function end(wheel: object) {
  clearTimeout(turning.get(wheel));
  if (!turning.delete(wheel) || turning.size) return;
  const callbacks = [...waiting];
  waiting.clear();
  callbacks.forEach((callback) => callback());
}

/** The wheels that have been touched, and haven't yet reported the value that they stop at. */
export const turningWheels = {
  begin(wheel: object) {
    clearTimeout(turning.get(wheel));
    turning.set(
      wheel,
      setTimeout(() => end(wheel), LONGEST_TURN_MS),
    );
  },
  end,
  areThere: () => turning.size > 0,
  /** Calls back when no wheel is turning, which may be at once. */
  whenAtRest(callback: () => void) {
    if (turning.size) waiting.add(callback);
    else callback();
    return () => void waiting.delete(callback);
  },
};
