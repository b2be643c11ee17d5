import type { BackButton } from './types';

/**
 * While there is a screen to return to or a layer to close, one extra entry is kept on top of the browser's history. The
 * browser's back button removes that entry, and the app then goes back one step.
 */
const ENTRY = 'kuv-screen';
const hasEntry = () => (window.history.state as string | null) === ENTRY;

let goBack: (() => void) | undefined;
/** What closes each layer over the screens, the topmost last. */
let layers: readonly { close: () => void }[] = [];
const stepBack = () => layers.at(-1)?.close ?? goBack;
/** True while the app itself removes the entry: the resulting event doesn't come from the back button. */
let isRemoving = false;

function update() {
  if (isRemoving || Boolean(stepBack()) === hasEntry()) return;
  if (stepBack()) return window.history.pushState(ENTRY, '');
  isRemoving = true;
  window.history.back();
}

if (typeof window !== 'undefined') {
  window.addEventListener('popstate', () => {
    if (isRemoving) {
      isRemoving = false;
      return update();
    }
    stepBack()?.();
    // A screen may prevent going back, to ask first. Then the entry has to be added again for the next press.
    setTimeout(update);
  });
}

export const backButton: BackButton = {
  follow(canGoBack, back) {
    goBack = canGoBack ? back : undefined;
    update();
  },
  cover(close) {
    const layer = { close };
    layers = [...layers, layer];
    update();
    return () => {
      layers = layers.filter((other) => other !== layer);
      update();
    };
  },
};
