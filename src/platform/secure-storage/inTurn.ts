const lastOf = new Map<string, Promise<unknown>>();

/** Calls about the same key wait for each other, since each takes several steps. */
export function inTurn<Result>(key: string, work: () => Promise<Result>): Promise<Result> {
  const done = (lastOf.get(key) ?? Promise.resolve()).then(work);
  lastOf.set(
    key,
    done.catch(() => {}),
  );
  return done;
}
