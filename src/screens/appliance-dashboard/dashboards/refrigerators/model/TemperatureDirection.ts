export const TemperatureDirection = { INCREASING: 'increasing', DECREASING: 'decreasing' } as const;
export type TemperatureDirection = (typeof TemperatureDirection)[keyof typeof TemperatureDirection];

/** Where the last change of a temperature went, and when. */
export interface TemperatureChange {
  direction: TemperatureDirection;
  /** Milliseconds since 1970. */
  timeStamp: number;
}
