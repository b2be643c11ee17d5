/** The reasons why a wheel may be moving. */
export interface WheelMotion {
  isDragged: boolean;
  isFlung: boolean;
  /** It's being scrolled to an index by code. */
  isGuided: boolean;
}
