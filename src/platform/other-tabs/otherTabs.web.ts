import type { OtherTabs } from './types';

let channel: BroadcastChannel | undefined;
const opened = () => (channel ??= new BroadcastChannel('kuv-session'));

export const otherTabs: OtherTabs = {
  // A channel reaches this origin only.
  // oxlint-disable-next-line unicorn/require-post-message-target-origin
  restart: () => opened().postMessage('restart'),
  follow() {
    opened().onmessage = () => {
      // The old page stays on screen until the new one is there.
      document.body.hidden = true;
      window.location.reload();
    };
  },
};
