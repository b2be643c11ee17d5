export const WORKING_DAYS: readonly number[] = [0, 1, 2, 3, 4];
export const WEEKEND_DAYS: readonly number[] = [5, 6];

/** Whether a list holds exactly these days, in any order. */
export const checkDaysArray = (days: readonly (number | string)[] | undefined, reference: readonly number[]) =>
  days?.length === reference.length && reference.every((day) => days.map(Number).includes(day));

/** The ids of the schedule forms' steps, and of the drawers that edit them. */
export const Identifiers = {
  PROGRAM: 'PROGRAM',
  SET_UV_TYPE: 'SET_UV_TYPE',
  OPTIONS: 'OPTIONS',
  TEMPERATURE: 'TEMPERATURE',
  ROOMS: 'ROOMS',
  AREA: 'AREA',
  FREQUENCY: 'FREQUENCY',
  ONCE: 'ONCE',
  EVERYDAY: 'EVERYDAY',
  WEEKLY: 'WEEKLY',
  DAYS: 'DAYS',
  WEEKS: 'WEEKS',
  SET_DATE: 'SET_DATE',
  TIME: 'TIME',
  START_TIME: 'START_TIME',
  START_AND_END: 'START_AND_END',
  TIME_RANGE: 'TIME_RANGE',
} as const;
export type Identifiers = keyof typeof Identifiers;

export const FromUpdateFanSpeedNames = {
  auto: 'AC.PROGRAM_CARD.PROGRAM_NAME_AUTO_DESCRIPTION',
  high: 'AC.PROGRAM_CARD.PROGRAM_NAME_HIGH_DESCRIPTION',
  medium: 'AC.PROGRAM_CARD.PROGRAM_NAME_MEDIUM_DESCRIPTION',
  low: 'AC.PROGRAM_CARD.PROGRAM_NAME_LOW_DESCRIPTION',
} as const;
