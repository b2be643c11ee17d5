import { pageHold } from '../page-hold/pageHold';
import type { OtherTabs } from './types';

let channel: BroadcastChannel | undefined;
const opened = () => (channel ??= new BroadcastChannel('kuv-session'));

export const otherTabs: OtherTabs = {
  // Only pages of the same origin receive a channel's messages.
  // oxlint-disable-next-line unicorn/require-post-message-target-origin
  restart: () => opened().postMessage('restart'),
  follow(beforeReload) {
    opened().onmessage = () => {
      beforeReload();
      pageHold.release();
      // The old page stays visible until the new one is loaded.
      document.body.hidden = true;
      window.location.reload();
    };
  },
};
