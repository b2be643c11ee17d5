export const EnumFrequency = {
  ONCE: 'once',
  DAILY: 'daily',
  EVERYDAY: 'everyday',
  WEEKLY: 'weekly',
  FIFTEEN_DAYS: '15days',
  MONTHLY: 'monthly',
  THREE_MONTHS: 'every3months',
  ONLY_TODAY: 'only today',
  EVERY: 'every',
} as const;
export type EnumFrequency = (typeof EnumFrequency)[keyof typeof EnumFrequency];

/** The values in an air conditioner's form. */
export const AcFrequency = {
  ONCE: 'AC.FREQUENCY_LIST.ONCE',
  DAILY: 'AC.FREQUENCY_LIST.DAILY',
  WEEKLY: 'AC.FREQUENCY_LIST.WEEKLY',
} as const;

/** The values for water heaters, in the form and in the cloud. */
export const WhFrequency = {
  ONCE: 'WH.SCHEDULE_PROGRAM.ONCE',
  EVERYDAY: 'WH.SCHEDULE_PROGRAM.EVERYDAY',
  FROM_MONDAY_TO_FRIDAY: 'WH.SCHEDULE_PROGRAM.FROM_MONDAY_TO_FRIDAY',
  WEEKEND: 'WH.SCHEDULE_PROGRAM.WEEKEND',
  CUSTOM_WEEK: 'WH.SCHEDULE_PROGRAM.CUSTOM_WEEK',
} as const;

/** The same for robots. */
export const RobotFrequency = {
  ONE_TIME: 'RVC.SCHEDULE_DRAWER_REPEAT.ONE_TIME',
  ON_DAYS: 'RVC.SCHEDULE_DRAWER_REPEAT.ON_DAYS',
} as const;

const textKeys: ReadonlyMap<string | undefined, string> = new Map([
  [EnumFrequency.ONCE, AcFrequency.ONCE],
  [EnumFrequency.DAILY, AcFrequency.DAILY],
  [EnumFrequency.EVERYDAY, 'AC.FREQUENCY_LIST.EVERY_DAY'],
  [EnumFrequency.WEEKLY, AcFrequency.WEEKLY],
  [EnumFrequency.FIFTEEN_DAYS, 'AC.FREQUENCY_LIST.FIFTEEN_DAYS'],
  [EnumFrequency.MONTHLY, 'AC.FREQUENCY_LIST.MONTHLY'],
  [EnumFrequency.THREE_MONTHS, 'AC.FREQUENCY_LIST.EVERY_THREE_MONTHS'],
]);

/** The text key of a frequency; '' for an unknown one. */
export const getFrequencyString = (frequency: string | undefined): string => textKeys.get(frequency) ?? '';

const frequencies: ReadonlyMap<string | undefined, EnumFrequency> = new Map([
  ...Object.values(EnumFrequency).flatMap((value) =>
    [value, getFrequencyString(value) || value].map((spelling) => [spelling, value] as const),
  ),
  [WhFrequency.ONCE, EnumFrequency.ONCE],
  [WhFrequency.EVERYDAY, EnumFrequency.DAILY],
  [WhFrequency.FROM_MONDAY_TO_FRIDAY, EnumFrequency.WEEKLY],
  [WhFrequency.WEEKEND, EnumFrequency.WEEKLY],
  [WhFrequency.CUSTOM_WEEK, EnumFrequency.WEEKLY],
  [RobotFrequency.ONE_TIME, EnumFrequency.ONCE],
  [RobotFrequency.ON_DAYS, EnumFrequency.WEEKLY],
]);

/** Normalizes a frequency, as forms and stored schedules may contain its text key instead. Use it before comparing. */
export const getFrequency = (frequency: string | undefined): EnumFrequency | undefined => frequencies.get(frequency);

export const isOnce = (frequency: string | undefined) =>
  getFrequency(frequency) === EnumFrequency.ONCE || frequency === EnumFrequency.ONLY_TODAY;

export const isDaily = (frequency: string | undefined) =>
  getFrequency(frequency) === EnumFrequency.DAILY || getFrequency(frequency) === EnumFrequency.EVERYDAY;

/** The choices in an air conditioner's form. */
export const standardFrequency = [EnumFrequency.ONCE, EnumFrequency.DAILY, EnumFrequency.WEEKLY].map((value) => ({
  title: getFrequencyString(value),
  payloadText: { value },
}));
