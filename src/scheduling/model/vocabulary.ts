/** The text keys of the days, by their numbers: Monday is 0. */
export const daysIndex: readonly string[] = [
  'GLOBALS.DAY.MONDAY',
  'GLOBALS.DAY.TUESDAY',
  'GLOBALS.DAY.WEDNESDAY',
  'GLOBALS.DAY.THURSDAY',
  'GLOBALS.DAY.FRIDAY',
  'GLOBALS.DAY.SATURDAY',
  'GLOBALS.DAY.SUNDAY',
];

export const WORKING_DAYS: readonly number[] = [0, 1, 2, 3, 4];
export const WEEKEND_DAYS: readonly number[] = [5, 6];

/** Whether a list holds exactly these days, in any order. */
export const checkDaysArray = (days: readonly (number | string)[] | undefined, reference: readonly number[]) =>
  days?.length === reference.length && reference.every((day) => days.map(Number).includes(day));

/** The steps of the schedule forms, and the bodies of their drawer. */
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

export const DrawerType = {
  PROGRAM: 'programSchedule',
  FREQUENCY: 'frequency',
  TIME: 'startTime',
  END: 'endTime',
  TOGGLE: 'toggle',
  OPTIONS: 'programDetails',
} as const;
export type DrawerType = (typeof DrawerType)[keyof typeof DrawerType];

export const Drawer = {
  programSchedule: DrawerType.PROGRAM,
  programDetails: DrawerType.OPTIONS,
  frequency: DrawerType.FREQUENCY,
  startTime: DrawerType.TIME,
  end: DrawerType.END,
} as const;

export const FrequencySteps = { FIRST: 'first_step', SECOND: 'second_step', THIRD: 'third_step' } as const;
export type FrequencySteps = (typeof FrequencySteps)[keyof typeof FrequencySteps];

export const RepeatChoice = { EVERY_DAY: 'everyDay', WEEKLY: 'weekly', MANUAL: 'manual' } as const;
export type RepeatChoice = (typeof RepeatChoice)[keyof typeof RepeatChoice];

export const FromUpdateFanSpeedNames = {
  auto: 'AC.PROGRAM_CARD.PROGRAM_NAME_AUTO_DESCRIPTION',
  high: 'AC.PROGRAM_CARD.PROGRAM_NAME_HIGH_DESCRIPTION',
  medium: 'AC.PROGRAM_CARD.PROGRAM_NAME_MEDIUM_DESCRIPTION',
  low: 'AC.PROGRAM_CARD.PROGRAM_NAME_LOW_DESCRIPTION',
} as const;
