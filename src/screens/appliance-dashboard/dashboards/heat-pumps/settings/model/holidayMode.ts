import type { SettingSection, SettingValues } from '@/_shared/blocks/settings-page/model/DraftRow';
import { dateOf, isoDay } from '@/app/core/dates';

export type HolidayName = 'holidayMode' | 'startTimeHolidayMode' | 'endTimeHolidayMode';
type Values = SettingValues<HolidayName>;

const isOn = ({ holidayMode }: Values) => holidayMode === '1';

/** Ignores a holiday in the past, and the old default date that a heat pump reports if there is none. */
export const holidayOf = (reported: Values, today = isoDay(Date.now())): Values =>
  reported.endTimeHolidayMode >= today
    ? reported
    : { holidayMode: '0', startTimeHolidayMode: '', endTimeHolidayMode: '' };

/** The day after the start, but at least today. */
export function earliestEnd(start: string, today = isoDay(Date.now())) {
  const next = dateOf(start || today);
  next.setDate(next.getDate() + (start ? 1 : 0));
  return isoDay(next) > today ? isoDay(next) : today;
}

/** The drawers only offer dates from today on, so these can't be in the past. */
export const holidaySections: readonly SettingSection<HolidayName>[] = [
  {
    rows: [
      { name: 'holidayMode', kind: 'switch', title: 'ATW.HOLIDAY_MODE.NAME' },
      {
        name: 'startTimeHolidayMode',
        kind: 'date',
        title: 'ATW.HOLIDAY_MODE.START_DATE',
        description: 'ATW.HOLIDAY_MODE.START_DATE_DESCRIPTION',
        isShown: isOn,
        problemOf: (start, { endTimeHolidayMode: end }) =>
          end && start >= end ? 'ATW.HOLIDAY_MODE.STARTS_TOO_LATE' : undefined,
      },
      {
        name: 'endTimeHolidayMode',
        kind: 'date',
        title: 'ATW.HOLIDAY_MODE.END_DATE',
        description: 'ATW.HOLIDAY_MODE.END_DATE_DESCRIPTION',
        isShown: isOn,
        earliest: ({ startTimeHolidayMode: start }) => earliestEnd(start),
      },
    ],
  },
];

export const holidayProblem = (values: Values) =>
  isOn(values) && !(values.startTimeHolidayMode && values.endTimeHolidayMode)
    ? 'ATW.HOLIDAY_MODE.DATES_MISSING'
    : undefined;

interface InForce {
  onGoingTurboMode: boolean;
  onGoingQuietMode: boolean;
}

/**
 * A holiday that begins today also ends turbo mode and quiet mode, which are useless in an empty home. Until a later one
 * begins, people still sleep there.
 */
export function holidayParameters(
  values: Values,
  { onGoingTurboMode, onGoingQuietMode }: InForce,
  today = isoDay(Date.now()),
) {
  if (!isOn(values)) return { holidayMode: '0' };
  const beginsNow = values.startTimeHolidayMode === today;
  return {
    ...values,
    ...(beginsNow && onGoingTurboMode && { turboMode: '0' }),
    ...(beginsNow && onGoingQuietMode && { quietMode1: '0', quietMode2: '0' }),
  };
}
