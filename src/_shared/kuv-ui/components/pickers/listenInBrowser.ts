import type { WheelListener } from './model/WheelListener';

/** Not needed on phones, which have all these events. */
export const listenInBrowser = (_scroller: unknown, _rowHeight: number, _listener: WheelListener) => () => {};
