/** Hears of a wheel what only a browser has to be asked for. */
export interface WheelListener {
  onBegin: () => void;
  /** Called once nothing moves any more, with the place where it stopped. */
  onEnd: (offset: number) => void;
}
