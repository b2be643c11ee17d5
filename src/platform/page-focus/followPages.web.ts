import { isFocusLost, isShown, returnFocus } from './returnFocus';
import type { Pages } from './types';

const LOOK_EVERY_MS = 100;
/** A page whose code is still being loaded has no heading yet. */
const LOOKS = 50;

const heading = () => [...document.querySelectorAll('h1')].findLast(isShown);

/**
 * Browsers notice no change of page within an app. So a new page's heading gets the focus, which makes screen readers
 * read it, and names the browser's tab. On the way back the element that had the focus gets it again. A step within a
 * page counts as a new page if the button that led there is gone: other headings change by themselves.
 */
export function followPages(pages: Pages) {
  const lastFocused = new Map<string, WeakRef<HTMLElement>>();
  const keyOfPage = () => pages.getCurrentRoute()?.key ?? '';
  let key = keyOfPage();
  let former: HTMLElement | undefined;
  let isPageNew = false;
  let timer: ReturnType<typeof setInterval>;
  returnFocus(keyOfPage);

  /** Waits for another heading than the former one. It may soon be drawn anew, which takes the focus from it. */
  function follow(isReady: () => boolean, pressed?: HTMLElement, focusedBefore?: HTMLElement) {
    clearInterval(timer);
    let looks = 0;
    timer = setInterval(() => {
      const current = isReady() ? heading() : undefined;
      const isNew = current && current !== former;
      const isLastLook = ++looks === LOOKS;
      if (isLastLook) clearInterval(timer);
      if (isNew || isLastLook) isPageNew = false;
      if (!isNew) return;
      former = current;
      document.title = `${current.textContent} – Kuv`;
      // The new page may have focused a field of its own.
      if (!isFocusLost() && document.activeElement !== pressed) return;
      if (focusedBefore?.isConnected) return focusedBefore.focus({ preventScroll: true });
      current.tabIndex = -1;
      current.focus({ preventScroll: true });
    }, LOOK_EVERY_MS);
  }

  // A field that its new page focuses at once has it before the page's event comes.
  document.addEventListener(
    'focusin',
    ({ target }) => void lastFocused.set(keyOfPage(), new WeakRef(target as HTMLElement)),
  );
  document.addEventListener(
    'click',
    ({ target }) => {
      if (isPageNew) return;
      former = heading();
      follow(() => !(target as HTMLElement).isConnected && isFocusLost());
    },
    true,
  );
  pages.addListener('state', () => {
    if (keyOfPage() === key) return;
    const pressed = lastFocused.get(key)?.deref();
    key = keyOfPage();
    isPageNew = true;
    follow(() => true, pressed, lastFocused.get(key)?.deref());
  });
}
