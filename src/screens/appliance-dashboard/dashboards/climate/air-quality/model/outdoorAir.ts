import { isoDay } from '@/app/core/dates';
import { numberOf } from '@/app/core/units';
import type { AirDay, AirQuality, AirValues, Particle, Pollen } from '@/services/model/records/air';
import type { AQEnums } from './bands';

export type AirParameter = Particle | Pollen;

export const parametersOf = {
  AQI: ['PM10', 'PM25'],
  POLLEN: ['birch', 'grass', 'olive', 'ragweed'],
} as const satisfies Record<AQEnums, readonly AirParameter[]>;

export const parameterTitle = (name: AirParameter) => `AP.AIR_QUALITY.NAME.${name.toUpperCase()}`;

/** A bar of a chart. A day without a measurement has no value. */
export interface DayValue {
  day: string;
  value: number | undefined;
}

/** What is measured now. */
export const liveValuesOf = (air: AirQuality | undefined): AirValues =>
  Object.fromEntries([
    ...parametersOf.AQI.map((name) => [name, numberOf(air?.livePollution?.values?.[name]?.aqi)]),
    ...parametersOf.POLLEN.map((name) => [name, numberOf(air?.livePollen?.values?.[name]?.value_gpm)]),
  ]);

/** The air is as good as the worst that is in it. Nothing when none of them is measured. */
export function worstOf(names: readonly AirParameter[], values: AirValues | undefined) {
  const measured = names.flatMap((name) => {
    const value = numberOf(values?.[name]);
    return value === undefined ? [] : { name, value };
  });
  return measured.sort((one, other) => other.value - one.value)[0];
}

const listed = (days: readonly AirDay[] | undefined): readonly AirDay[] =>
  Array.isArray(days) ? days.filter((entry) => entry?.day) : [];

const DAYS_BACK = { week: 6, month: 30 };

/** A week or a month that ends with today. The first data set takes all parameters together, the others one each. */
export function buildGeneralObjectsAQI_POLLENS(air: AirQuality | undefined, kind: AQEnums, choosedMonth: boolean) {
  const today = isoDay(Date.now());
  const before = listed(air?.history).filter(({ day }) => day < today);
  const days = [
    ...before.slice(-DAYS_BACK[choosedMonth ? 'month' : 'week']),
    { day: today, values: liveValuesOf(air) },
  ];
  const dataSet = (title: string, names: readonly AirParameter[]) => ({
    title,
    days: days.map(({ day, values }): DayValue => ({ day, value: worstOf(names, values)?.value })),
  });
  return [
    dataSet('GLOBALS.GENERAL.ALL', parametersOf[kind]),
    ...parametersOf[kind].map((name) => dataSet(parameterTitle(name), [name])),
  ] as const;
}

/** The days to come, each with what will be worst on it. */
export const buildForecastObjectsAQI_POLLENS = (air: AirQuality | undefined, kind: AQEnums) =>
  listed(air?.forecast).flatMap(({ day, values }) => {
    const worst = worstOf(parametersOf[kind], values);
    return worst ? { day, ...worst } : [];
  });

/** No pollen on any day. What wasn't measured is no all-clear. */
export const isAllergyFree = (days: readonly DayValue[]) => days.length > 1 && days.every(({ value }) => value === 0);
