/** The state of the search for an appliance. */
export const RadarType = {
  SEARCHING: 'SEARCHING',
  FOUND: 'FOUND',
  ERROR: 'ERROR',
  CONNECTING: 'CONNECTING',
  CONNECT: 'CONNECT',
} as const;
export type RadarType = (typeof RadarType)[keyof typeof RadarType];
