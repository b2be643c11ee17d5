import type { PageAddress } from './types';

let shown: string | undefined;
const write = () => window.history.replaceState(window.history.state, '', shown);

export const pageAddress: PageAddress = {
  read: () => window.location.pathname + window.location.search,
  show(address) {
    shown = address;
    // Going back restores the URL of that history entry, so the current one is written again.
    window.addEventListener('popstate', write);
    write();
  },
};
