import { minutesOfTime, timeOfDay } from '@/app/core/dates';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { Values } from '@/programs/engine/model/ProgramCommand';
import type { GoodnightOption } from '@/services/configuration/model/Configuration';

export type TimeRange = NonNullable<GoodnightOption['timeRange']>;

/** Platforms name the option differently. Of a program that has both, the first is written. */
const NIGHT_FLAGS = ['goodNight', 'nightWashStatus'] as const;

const USUAL_NIGHT: TimeRange = { eveningTime: '22:00', morningTime: '07:00' };

/** What a record holds while nobody has answered, in the evening or in the morning. */
export const UNANSWERED = {
  isIgnoredByUser: false,
  userChoseInTheMorning: false,
  whatUserChose: '',
  whenUserChose: '',
} as const;

/** The person's own times, and the usual ones where they have none. */
export function nightOf(option?: GoodnightOption): TimeRange {
  const timeAt = (name: keyof TimeRange) => {
    const time = option?.timeRange?.[name] ?? '';
    return Number.isNaN(minutesOfTime(time)) ? USUAL_NIGHT[name] : time;
  };
  return { eveningTime: timeAt('eveningTime'), morningTime: timeAt('morningTime') };
}

/** An evening may also begin after midnight. */
export function isNight(option?: GoodnightOption, now = new Date()) {
  const { eveningTime, morningTime } = nightOf(option);
  const [evening, morning] = [minutesOfTime(eveningTime), minutesOfTime(morningTime)];
  const minute = minutesOfTime(timeOfDay(now));
  return evening > morning ? minute >= evening || minute < morning : minute >= evening && minute < morning;
}

export const restsAtNight = (values: Values = {}) => NIGHT_FLAGS.some((flag) => values[flag] === '1');

/** The change that makes a command rest at night, or not; none for one without the option. */
export function nightValues(values: Values, rests: boolean): Values {
  const flag = NIGHT_FLAGS.find((name) => values[name]);
  return flag ? { [flag]: rests ? '1' : '0' } : {};
}

/** The cloud tells "off" also of an appliance whose owner was never asked: only an answer leaves this mark. */
const wasNeverAsked = (option?: GoodnightOption) => option?.isIgnoredByUser === undefined;

/** Whether the option is to be offered for a program that starts now. */
export const isGoodnightActivated = (
  isWasher: boolean,
  { parameters = {} }: CommandDefinition,
  option: GoodnightOption | undefined,
  now = new Date(),
) =>
  isWasher &&
  NIGHT_FLAGS.some((flag) => parameters[flag] && parameters[flag].typology !== 'fixed') &&
  (!!option?.enabled || wasNeverAsked(option)) &&
  isNight(option, now);

/** The settings as the cloud takes them. It answers with the four marks beside the times. */
export const settingsBody = (enabled: boolean, times: TimeRange): GoodnightOption => ({
  enabled,
  timeRange: { ...times, ...UNANSWERED },
});
