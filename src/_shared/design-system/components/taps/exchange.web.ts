import { flushSync } from 'react-dom';

/** The click follows the release of a touch with some delay. */
const CLICK_MS = 50;

let isPressed = false;
const waiting: (() => void)[] = [];

function release() {
  isPressed = false;
  setTimeout(() => waiting.splice(0).forEach(exchange), CLICK_MS);
}

// There's no window in tests without a browser.
globalThis.window?.addEventListener('pointerdown', () => void (isPressed = true), true);
// The menu that comes with a right click may swallow the release.
for (const end of ['pointerup', 'pointercancel', 'contextmenu']) {
  globalThis.window?.addEventListener(end, release, true);
}

/**
 * Runs an update that replaces something on the page, but not while it may be pressed: a browser drops the click on an
 * element that has gone meanwhile. The page is updated at once, so that no press can begin in between.
 */
export function exchange(update: () => void) {
  if (isPressed) waiting.push(update);
  else flushSync(update);
}
