import type { SettingSection, SettingValues } from '@/_shared/blocks/settings-page/model/SettingRow';
import { dateOf, isoDay } from '@/app/core/dates';

export type HolidayName = 'holidayMode' | 'startTimeHolidayMode' | 'endTimeHolidayMode';
type Values = SettingValues<HolidayName>;

const isOn = ({ holidayMode }: Values) => holidayMode === '1';

/** Nothing remains of a holiday that is over, nor of the old date with which a heat pump says that it has none. */
export const holidayOf = (reported: Values, today = isoDay(Date.now())): Values =>
  reported.endTimeHolidayMode >= today
    ? reported
    : { holidayMode: '0', startTimeHolidayMode: '', endTimeHolidayMode: '' };

/** The day after the first one, but no day that has passed. */
export function earliestEnd(start: string, today = isoDay(Date.now())) {
  const next = dateOf(start || today);
  next.setDate(next.getDate() + (start ? 1 : 0));
  return isoDay(next) > today ? isoDay(next) : today;
}

/** Both dates are days from today on: the drawers offer no others. */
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

/** A holiday ends what would keep the heat pump busy, or quiet, in an empty home. */
export const holidayParameters = (values: Values, { onGoingTurboMode, onGoingQuietMode }: InForce) => ({
  ...(isOn(values) ? values : { holidayMode: '0' }),
  ...(onGoingTurboMode && { turboMode: '0' }),
  ...(onGoingQuietMode && { quietMode1: '0', quietMode2: '0' }),
});
