import type { BackButton } from './types';

/**
 * While there is a screen to return to, one extra entry is kept on top of the browser's history. The browser's back
 * button removes that entry, and the app then goes back one screen.
 */
const ENTRY = 'kuv-screen';
const hasEntry = () => (window.history.state as string | null) === ENTRY;

let goBack: (() => void) | undefined;
/** True while the app itself removes the entry: the resulting event doesn't come from the back button. */
let isRemoving = false;

function update() {
  if (isRemoving || Boolean(goBack) === hasEntry()) return;
  if (goBack) return window.history.pushState(ENTRY, '');
  isRemoving = true;
  window.history.back();
}

if (typeof window !== 'undefined') {
  window.addEventListener('popstate', () => {
    if (isRemoving) {
      isRemoving = false;
      return update();
    }
    goBack?.();
    // A screen may prevent going back, to ask first. Then the entry has to be added again for the next press.
    setTimeout(update);
  });
}

export const backButton: BackButton = {
  follow(canGoBack, back) {
    goBack = canGoBack ? back : undefined;
    update();
  },
};
