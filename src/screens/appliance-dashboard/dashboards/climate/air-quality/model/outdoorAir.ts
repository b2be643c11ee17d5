import { isoDay } from '@/app/core/dates';
import { numberOf } from '@/app/core/units';
import type { AirDay, AirQuality, AirValues, Particle, Pollen } from '@/services/model/records/air';
import { loadOf, type AQEnums } from './bands';

export type AirParameter = Particle | Pollen;

export const parametersOf = {
  AQI: ['PM10', 'PM25'],
  POLLEN: ['birch', 'grass', 'olive', 'ragweed'],
} as const satisfies Record<AQEnums, readonly AirParameter[]>;

export const parameterTitle = (name: AirParameter) => `AP.AIR_QUALITY.NAME.${name.toUpperCase()}`;

/** A bar in the chart. `value` is undefined for a day without a measurement. */
export interface DayValue {
  day: string;
  value: number | undefined;
  /** Its place on the scale, if that isn't the value itself. */
  load?: number;
}

/** The current values. */
export const liveValuesOf = (air: AirQuality | undefined): AirValues =>
  Object.fromEntries([
    ...parametersOf.AQI.map((name) => [name, numberOf(air?.livePollution?.values?.[name]?.aqi)]),
    ...parametersOf.POLLEN.map((name) => [name, numberOf(air?.livePollen?.values?.[name]?.value_gpm)]),
  ]);

/** The parameter with the worst level, which determines the air quality. Undefined if none has been measured. */
export function worstOf(names: readonly AirParameter[], values: AirValues | undefined) {
  const measured = names.flatMap((name) => {
    const value = numberOf(values?.[name]);
    return value === undefined ? [] : { name, value, load: loadOf(name, value) };
  });
  return measured.sort((one, other) => other.load - one.load)[0];
}

const listed = (days: readonly AirDay[] | undefined): readonly AirDay[] =>
  Array.isArray(days) ? days.filter((entry) => entry?.day) : [];

const DAYS_BACK = { week: 6, month: 30 };

/**
 * The data of the last week or month. The first data set combines all parameters, the others are for one parameter
 * each.
 */
export function buildGeneralObjectsAQI_POLLENS(air: AirQuality | undefined, kind: AQEnums, choosedMonth: boolean) {
  const today = isoDay(Date.now());
  const before = listed(air?.history).filter(({ day }) => day < today);
  const days = [
    ...before.slice(-DAYS_BACK[choosedMonth ? 'month' : 'week']),
    { day: today, values: liveValuesOf(air) },
  ];
  const dataSet = (title: string, names: readonly AirParameter[]) => ({
    title,
    days: days.map(({ day, values }): DayValue => ({ day, value: undefined, ...worstOf(names, values) })),
  });
  return [
    dataSet('GLOBALS.GENERAL.ALL', parametersOf[kind]),
    ...parametersOf[kind].map((name) => dataSet(parameterTitle(name), [name])),
  ] as const;
}

/** The forecast for the next days, each with its worst parameter. */
export const buildForecastObjectsAQI_POLLENS = (air: AirQuality | undefined, kind: AQEnums) =>
  listed(air?.forecast).flatMap(({ day, values }) => {
    const worst = worstOf(parametersOf[kind], values);
    return worst ? { day, ...worst } : [];
  });

/** Whether there was no pollen on any day. Days without a measurement don't count as 0. */
export const isAllergyFree = (days: readonly DayValue[]) => days.length > 1 && days.every(({ value }) => value === 0);
