/** The scroll events of a wheel that are only needed in browsers. */
export interface WheelListener {
  onBegin: () => void;
  /** Called when the scrolling has stopped, with the final offset. */
  onEnd: (offset: number) => void;
}
