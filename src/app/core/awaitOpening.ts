import { NavigationService } from './NavigationService';

/** Longer than any answer takes. Who takes the phone up again later doesn't wait any more. */
const PATIENCE_MS = 15_000;

/** What opens a moment after the person has pressed it. */
let awaited: string | undefined;

/**
 * Returns a function that tells whether the person still waits for this to open. Who has pressed something else or has
 * left the page doesn't; who has pressed the same again does. `onAnyPage` is for what may open over another page.
 */
export function awaitOpening(what: string) {
  awaited = what;
  const page = NavigationService.getCurrentRouteName();
  const end = Date.now() + PATIENCE_MS;
  return ({ onAnyPage = false } = {}) =>
    awaited === what && Date.now() < end && (onAnyPage || NavigationService.getCurrentRouteName() === page);
}

/** Called at each press, before what it does. */
export const endWaiting = () => void (awaited = undefined);
