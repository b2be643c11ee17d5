import type { WheelListener } from './model/WheelListener';

/** Phones tell all of it by themselves. */
export const listenInBrowser = (_scroller: unknown, _rowHeight: number, _listener: WheelListener) => () => {};
