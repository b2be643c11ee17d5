import { addDays } from 'date-fns/addDays';
import type { SaveQuestion } from '@/_shared/blocks/settings-page/model/SaveQuestion';
import type { SettingSection, SettingValues } from '@/_shared/blocks/settings-page/model/DraftRow';
import { dateOf, isoDay } from '@/app/core/dates';
import { HPWHMachMode } from '@/appliances/model/machineModes';
import type { HeaterValues } from '../../model/parameters';

/** The heater's value for "no date". */
export const NO_DATE = '2000-01-01';

/** `programName` is the mode after the holiday, and `tempSel` its temperature; '' for the mode's own. */
export type HolidayName = 'holiday' | 'vacStartDate' | 'vacEndDate' | 'programName' | 'tempSel';
export type HolidayValues = SettingValues<HolidayName>;

const isOn = ({ holiday }: HolidayValues) => holiday === '1';
const dateIn = (date: string | undefined) => (date === NO_DATE ? '' : (date ?? ''));

/**
 * The reported holiday; one in the past is ignored. Some heaters stay in their mode until its first day. After that, a
 * heater in another mode has left its holiday.
 */
export function holidayOf(
  { machMode, vacStartDate, vacEndDate }: HeaterValues,
  today = isoDay(Date.now()),
): HolidayValues {
  const end = dateIn(vacEndDate);
  const start = dateIn(vacStartDate);
  const isSet = end > today && (machMode === HPWHMachMode.VAC || start > today);
  const after = { programName: '', tempSel: '' };
  return isSet
    ? { holiday: '1', vacStartDate: start, vacEndDate: end, ...after }
    : { holiday: '0', vacStartDate: '', vacEndDate: '', ...after };
}

/** Whether at least one night of a holiday has passed. */
export const hasBegun = (start: string, today: string) => start !== '' && start < today;

/** Adds a number of days to a date. */
const later = (day: string, days: number) => isoDay(addDays(dateOf(day), days));

const LONGEST_DAYS = 365;
/** A holiday has at least one night. */
export const earliestEnd = (start: string) => later(start, 1);
const firstDay = ({ vacStartDate }: HolidayValues) => vacStartDate || isoDay(Date.now());

export const holidaySections: readonly SettingSection<HolidayName>[] = [
  { rows: [{ name: 'holiday', kind: 'switch', title: 'WATER_HEATER_MENU.HOLIDAY' }] },
  {
    title: 'HPWH.VAC_MODE.PERIOD',
    rows: [
      {
        name: 'vacStartDate',
        kind: 'date',
        title: 'HPWH.VAC_MODE.START_DATE',
        description: 'HPWH.VAC_MODE.SET_START_HOLIDAY',
        isShown: isOn,
        latest: () => later(isoDay(Date.now()), LONGEST_DAYS),
        // An end date that is no longer valid is cleared.
        also: (start, { vacEndDate: end }) =>
          end <= start || end > later(start, LONGEST_DAYS) ? { vacEndDate: '' } : {},
      },
      {
        name: 'vacEndDate',
        kind: 'date',
        title: 'HPWH.VAC_MODE.END_DATE',
        description: 'HPWH.VAC_MODE.SET_START_HOLIDAY',
        isShown: isOn,
        earliest: (values) => earliestEnd(firstDay(values)),
        latest: (values) => later(firstDay(values), LONGEST_DAYS),
      },
    ],
  },
];

export function holidayProblem(values: HolidayValues): string | undefined {
  if (!isOn(values)) return values.programName ? undefined : 'WH.MODE_SETTINGS.CHOOSE';
  return values.vacStartDate && values.vacEndDate ? undefined : 'HPWH.VAC_MODE.DATES_MISSING';
}

/** An energy plan doesn't know about the holiday, and would go on heating the water. */
export function holidayQuestion(values: HolidayValues, plan: 'on' | 'off' | 'unread'): SaveQuestion | undefined {
  if (!isOn(values) || plan === 'off') return undefined;
  return plan === 'on'
    ? {
        title: 'WH_CMD&CTRL.SMART_SOLAR.CHANGE_TEMPERATURE_TITLE',
        description: 'SMART_ENERGY.HOLIDAY.ENDS_PLAN',
        confirmLabel: 'GLOBALS.GENERAL.YES_CONFIRM',
      }
    : {
        title: 'AC.HOLIDAY_MODE.PLAN_UNREAD_TITLE',
        description: 'HPWH.VAC_MODE.PLAN_UNREAD',
        confirmLabel: 'AC.HOLIDAY_MODE.SAVE',
      };
}

/** What ends a holiday, also one that is still to come. */
export const noHoliday: HeaterValues = { vacStartDate: NO_DATE, vacEndDate: NO_DATE };
