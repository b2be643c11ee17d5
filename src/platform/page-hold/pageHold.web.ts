/*
 * Counts the holds on a page; the browser's question goes with the last one, or at once through
 * `release`.
 */
import type { PageHold } from './types';

let holds = 0;
const ask = (event: Event) => event.preventDefault();
const release = () => window.removeEventListener('beforeunload', ask);

export const pageHold: PageHold = {
  begin() {
    holds += 1;
    // Adding the same function again changes nothing, so one listener serves all holds.
    window.addEventListener('beforeunload', ask);
    return () => {
      holds -= 1;
      if (holds === 0) release();
    };
  },
  release,
  reload() {
    fetch('/', { cache: 'no-store' }).then(
      ({ ok }) => ok && window.location.reload(),
      () => {},
    );
  },
};
