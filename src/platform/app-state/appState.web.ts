import type { AppState } from './types';

const TICK_MS = 2000;
/** Timers that come this late have slept with the computer: a browser tells nothing of it. */
const SLEPT_MS = 8000;

const isActive = () => typeof document === 'undefined' || document.visibilityState === 'visible';

export const appState: AppState = {
  isActive,
  subscribe(listener) {
    if (typeof document === 'undefined') return () => {};
    const tell = () => listener(isActive());
    let last = Date.now();
    const timer = setInterval(() => {
      const hasSlept = Date.now() - last > SLEPT_MS;
      last = Date.now();
      // In a hidden tab timers are late anyway.
      if (hasSlept && isActive()) tell();
    }, TICK_MS);
    document.addEventListener('visibilitychange', tell);
    return () => {
      clearInterval(timer);
      document.removeEventListener('visibilitychange', tell);
    };
  },
};
