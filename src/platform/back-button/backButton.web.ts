import type { BackButton } from './types';

/**
 * The browser's history has an entry for each screen, step and layer that can be gone back from. Its back button removes
 * one, and the app then goes back one step.
 *
 * Browsers skip the entry of a page that has added the next one by itself, without a press since the last "Back". So
 * entries that are missing then wait for the next press.
 */
interface Entry {
  /** How many entries of the app lie below this one. */
  kuvPlace?: number;
}
const getPlace = () => (window.history.state as Entry | null)?.kuvPlace ?? 0;

let screens = 0;
let goBack = () => {};
/** What closes each layer over the screens, the topmost last. */
let layers: readonly { close: () => void }[] = [];
let steps = 0;
const getDepth = () => screens + steps + layers.length;

let place = typeof window === 'undefined' ? 0 : getPlace();
/** How many entries the browser had when the app last added one. Any further ones belong to a frame within the page. */
let length = 0;
let isPressed = true;
/** Runs while the app itself goes back in the history: the resulting event doesn't come from the back button. */
let leap: ReturnType<typeof setTimeout> | undefined;
let due: ReturnType<typeof setTimeout> | undefined;

/** Later, as one press may close a layer and open a screen. */
function update() {
  clearTimeout(due);
  due = setTimeout(() => {
    if (leap) return;
    place = getPlace();
    const depth = getDepth();
    if (place > depth) {
      window.history.go(depth - place);
      // The removal of a frame's entry isn't reported. Any other is, however busy the browser may be.
      leap = setTimeout(endLeap, window.history.length > length ? 1000 : 5000);
    }
    if (!isPressed) return;
    while (place < depth) {
      window.history.pushState({ kuvPlace: ++place } satisfies Entry, '');
      length = window.history.length;
    }
  });
}

function endLeap() {
  clearTimeout(leap);
  leap = undefined;
  update();
}

if (typeof window !== 'undefined') {
  const onPress = (event: MouseEvent | KeyboardEvent) => {
    // Browsers don't count Escape.
    if (isPressed || ('key' in event && event.key === 'Escape')) return;
    isPressed = true;
    update();
  };
  window.addEventListener('click', onPress, true);
  window.addEventListener('keydown', onPress, true);
  window.addEventListener('popstate', () => {
    const isBack = getPlace() < place;
    place = getPlace();
    if (leap) return endLeap();
    isPressed = false;
    // "Forward" can't open anything again, and is undone.
    if (isBack) (layers.at(-1)?.close ?? goBack)();
    update();
  });
}

export const backButton: BackButton = {
  follow(count, back) {
    screens = count;
    goBack = back;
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
  addSteps(count) {
    steps += count;
    update();
    return () => {
      steps -= count;
      update();
    };
  },
};
