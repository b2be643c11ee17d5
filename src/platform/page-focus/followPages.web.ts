import type { Pages } from './types';

const LOOK_EVERY_MS = 100;
/** A page whose code is still being loaded has no heading yet. */
const LOOKS = 50;

const isShown = (element: HTMLElement) => element.getClientRects().length > 0 && !element.closest('[aria-hidden=true]');
const heading = () => [...document.querySelectorAll('h1')].findLast(isShown);

/**
 * Browsers notice no change of page within an app. So a new page's heading gets the focus, which makes screen readers
 * read it, and names the browser's tab. On the way back the element that had the focus gets it again.
 */
export function followPages(pages: Pages) {
  const lastFocused = new Map<string, WeakRef<HTMLElement>>();
  const keyOfPage = () => pages.getCurrentRoute()?.key ?? '';
  let key = keyOfPage();
  let former: HTMLElement | undefined;
  let stopLooking: (() => void) | undefined;

  // A field that its new page focuses at once has it before the page's event comes.
  document.addEventListener(
    'focusin',
    ({ target }) => void lastFocused.set(keyOfPage(), new WeakRef(target as HTMLElement)),
  );
  pages.addListener('state', () => {
    if (keyOfPage() === key) return;
    const pressed = lastFocused.get(key)?.deref();
    key = keyOfPage();
    stopLooking?.();
    const focusedBefore = lastFocused.get(key)?.deref();
    let looks = 0;
    const timer = setInterval(() => {
      const current = heading();
      if ((!current || current === former) && ++looks < LOOKS) return;
      stopLooking?.();
      if (!current || current === former) return;
      former = current;
      document.title = `${current.textContent} – Kuv`;
      // The new page may have focused a field of its own.
      const active = document.activeElement;
      if (active !== document.body && active !== pressed) return;
      if (focusedBefore?.isConnected) return focusedBefore.focus({ preventScroll: true });
      current.tabIndex = -1;
      current.focus({ preventScroll: true });
    }, LOOK_EVERY_MS);
    stopLooking = () => clearInterval(timer);
  });
}
