import { pageHold } from '../page-hold/pageHold';
import type { OtherTabs } from './types';

let channel: BroadcastChannel | undefined;

/** Firefox refuses a channel if the person blocks cookies. Then the tabs share no storage either. */
function opened() {
  try {
    return (channel ??= new BroadcastChannel('kuv-session'));
  } catch {
    return undefined;
  }
}

export const otherTabs: OtherTabs = {
  restart: () => opened()?.postMessage('restart'),
  follow(beforeReload) {
    opened()?.addEventListener('message', () => {
      beforeReload();
      pageHold.release();
      // The old page stays visible until the new one is loaded.
      document.body.hidden = true;
      window.location.reload();
    });
  },
};
