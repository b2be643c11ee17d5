/**
 * Constant objects whose keys equal their values, so that the union types taken from the keys of
 * two of them also cover the values those objects hold.
 */
export const IdentifiersEnergyOptimized = {
  PROGRAM_SCHEDULE: 'PROGRAM_SCHEDULE',
  SET_UV_TYPE: 'SET_UV_TYPE',
  PROGRAM_DETAIL: 'PROGRAM_DETAIL',
  TIME_RANGE: 'TIME_RANGE',
  REPEAT: 'REPEAT',
  WH_PROGRAM_SCHEDULE: 'WH_PROGRAM_SCHEDULE',
  TEMPERATURE: 'TEMPERATURE',
} as const;
export type IdentifiersEnergyOptimized = keyof typeof IdentifiersEnergyOptimized;

export const OptionsSelection = { ALL_DAY: 'ALL_DAY', MANUAL: 'MANUAL' } as const;

/** The earliest start, and the latest. */
export const ScheduleType = { AFTER: 'AFTER', BEFORE: 'BEFORE' } as const;
export type ScheduleType = keyof typeof ScheduleType;
