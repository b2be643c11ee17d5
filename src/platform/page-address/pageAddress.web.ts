import type { PageAddress } from './types';

let shown: string | undefined;
const write = () => window.history.replaceState(window.history.state, '', shown);

export const pageAddress: PageAddress = {
  read: () => window.location.pathname + window.location.search,
  show(address) {
    shown = address;
    // An earlier entry of the history comes back with the address that it had then.
    window.addEventListener('popstate', write);
    write();
  },
};
