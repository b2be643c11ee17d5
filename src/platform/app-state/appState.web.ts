import type { Foreground } from './types';

const TICK_MS = 2000;
/** A timer that fires this late means that the computer has slept: browsers have no event for it. */
const SLEPT_MS = 8000;

const isActive = () => typeof document === 'undefined' || document.visibilityState === 'visible';

export const appState: Foreground = {
  isActive,
  subscribe(listener) {
    if (typeof document === 'undefined') return () => {};
    let last = Date.now();
    const tell = () => {
      last = Date.now();
      listener(isActive());
    };
    const timer = setInterval(() => {
      const before = last;
      last = Date.now();
      // In a hidden tab timers are throttled, so a late one means nothing.
      if (last - before > SLEPT_MS && isActive()) listener(true, before);
    }, TICK_MS);
    document.addEventListener('visibilitychange', tell);
    return () => {
      clearInterval(timer);
      document.removeEventListener('visibilitychange', tell);
    };
  },
};
