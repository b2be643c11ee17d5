/** What keeps a wheel from being at rest. */
export interface WheelMotion {
  isDragged: boolean;
  isFlung: boolean;
  /** On its way to a place that was asked for. */
  isGuided: boolean;
}
