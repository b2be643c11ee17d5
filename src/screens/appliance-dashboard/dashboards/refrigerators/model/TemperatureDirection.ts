export const TemperatureDirection = { INCREASING: 'increasing', DECREASING: 'decreasing' } as const;
export type TemperatureDirection = (typeof TemperatureDirection)[keyof typeof TemperatureDirection];

/** The direction and time of the last temperature change. */
export interface TemperatureChange {
  direction: TemperatureDirection;
  /** Milliseconds since 1970. */
  timeStamp: number;
}
