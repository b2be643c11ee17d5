/** What opens a moment after the person has pressed it. */
let awaited: string | undefined;

/**
 * Returns a function that tells whether the person still waits for this to open. Who has pressed something else doesn't;
 * who has pressed the same again does.
 */
export function awaitOpening(what: string): () => boolean {
  awaited = what;
  return () => awaited === what;
}

/** Called at each press, before what it does. */
export const endWaiting = () => void (awaited = undefined);
