// A point is a place that one subsystem declares and others fill, from `brings` in their register.ts. So the one that
// declares it names none of them.

/** The result of `point.with(...)`. It's added to its point when the subsystem is registered. */
export interface Contribution {
  bring(loadOwnLogic?: () => Promise<void>): void;
}

/** A list to which any subsystem may add. Its entries load before the home, so they are small. */
export function definePoint<Entry>() {
  const entries = new Set<Entry>();
  return {
    with: (...added: readonly Entry[]): Contribution => ({ bring: () => added.forEach((entry) => entries.add(entry)) }),
    all: (): readonly Entry[] => [...entries],
  };
}

/** Functions that a subsystem of a higher layer implements. Until it's registered, the given defaults are used. */
export function defineSlot<Members extends object>(members: Members, onFilled?: () => void) {
  const slot = {
    ...members,
    with: (provided: Partial<Members>): Contribution => ({
      bring() {
        Object.assign(slot, provided);
        onFilled?.();
      },
    }),
  };
  return slot;
}
