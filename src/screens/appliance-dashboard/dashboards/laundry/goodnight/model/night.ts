import { minutesOfTime, timeOfDay } from '@/app/core/dates';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import type { Named } from '@/appliances/model/ParameterName';
import type { Values } from '@/programs/engine/model/ProgramCommand';
import type { GoodnightOption } from '@/services/configuration/model/Configuration';

export type TimeRange = NonNullable<GoodnightOption['timeRange']>;

/** The option's name depends on the platform. If a program has both, the first one is set. */
const NIGHT_FLAGS = ['goodNight', 'nightWashStatus'] as const;

declare module '@/appliances/model/ParameterName' {
  interface StatusParameters extends Named<(typeof NIGHT_FLAGS)[number]> {}
}

const USUAL_NIGHT: TimeRange = { eveningTime: '22:00', morningTime: '07:00' };

/** The initial values of a record, before the questions in the evening and in the morning are answered. */
export const UNANSWERED = {
  isIgnoredByUser: false,
  userChoseInTheMorning: false,
  whatUserChose: '',
  whenUserChose: '',
} as const;

/** The person's times, or the default ones. */
export function nightOf(option?: GoodnightOption): TimeRange {
  const timeAt = (name: keyof TimeRange) => {
    const time = option?.timeRange?.[name] ?? '';
    return Number.isNaN(minutesOfTime(time)) ? USUAL_NIGHT[name] : time;
  };
  return { eveningTime: timeAt('eveningTime'), morningTime: timeAt('morningTime') };
}

/** The evening time may be after midnight. */
export function isNight(option?: GoodnightOption, now = new Date()) {
  const { eveningTime, morningTime } = nightOf(option);
  const [evening, morning] = [minutesOfTime(eveningTime), minutesOfTime(morningTime)];
  const minute = minutesOfTime(timeOfDay(now));
  return evening > morning ? minute >= evening || minute < morning : minute >= evening && minute < morning;
}

/** The hour before the phone reminds of a wash that still waits. */
export function isJustMorning(option?: GoodnightOption, now = new Date()) {
  const since = minutesOfTime(timeOfDay(now)) - minutesOfTime(nightOf(option).morningTime);
  return (since + 24 * 60) % (24 * 60) < 60;
}

export const restsAtNight = (values: Values = {}) => NIGHT_FLAGS.some((flag) => values[flag] === '1');

/** The parameter that enables or disables the night pause; empty for a program without it. */
export function nightValues(values: Values, rests: boolean): Values {
  const flag = NIGHT_FLAGS.find((name) => values[name]);
  return flag ? { [flag]: rests ? '1' : '0' } : {};
}

/** Only set after an answer. Needed because the cloud also returns "off" if the person was never asked. */
const wasNeverAsked = (option?: GoodnightOption) => option?.isIgnoredByUser === undefined;

/** Whether to offer the night pause for a program that starts now. */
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

/** The request body for the settings. The response also contains four flags. */
export const settingsBody = (enabled: boolean, times: TimeRange): GoodnightOption => ({
  enabled,
  timeRange: { ...times, ...UNANSWERED },
});
