/** How far a flow has come. Steps count from 0. */
export interface Progress {
  steps: number;
  current: number;
  skipped?: number;
}
