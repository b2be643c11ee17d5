/** The position within a flow. Steps count from 0. */
export interface Progress {
  steps: number;
  current: number;
  skipped?: number;
}
