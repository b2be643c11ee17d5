import type { OtherTabs } from './types';

let channel: BroadcastChannel | undefined;
const opened = () => (channel ??= new BroadcastChannel('kuv-session'));

export const otherTabs: OtherTabs = {
  restart: () => opened().postMessage('restart'),
  follow() {
    opened().onmessage = () => {
      // The old page stays on screen until the new one is there.
      document.body.hidden = true;
      window.location.reload();
    };
  },
};
