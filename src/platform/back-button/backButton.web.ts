import type { BackButton } from './types';

/**
 * As long as there is a screen to return to, the browser's history has one entry of ours above the app's own. Its back
 * button takes that entry away, and the app goes back one screen.
 */
const ENTRY = 'kuv-screen';
const hasEntry = () => (window.history.state as string | null) === ENTRY;

let goBack: (() => void) | undefined;
/** The app has gone back by itself, and the entry is being taken away: nobody has pressed the button. */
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
    // A screen may hold the step back, to ask first. The next press must find our entry again.
    setTimeout(update);
  });
}

export const backButton: BackButton = {
  follow(canGoBack, back) {
    goBack = canGoBack ? back : undefined;
    update();
  },
};
