/*
 * Converts a heater's sterilisation settings into form values and back again, and describes the
 * form between the two. Reported values pass through sterilisationOf, which makes gaps and unknown
 * codes into empty fields or defaults. The user edits them in the rows of sterilisationSections,
 * sterilisationProblem holds back an incomplete form, and sterilisationCommand builds what is
 * sent. That check has to come before the command, which converts the time without testing for an
 * empty one. The table of intervals serves both the choices in the form and the summary text.
 */
import type { NumberRange } from '@/_shared/blocks/option-drawer/model/numberRange';
import type { SettingSection, SettingValues } from '@/_shared/blocks/settings-page/model/DraftRow';
import { minutesOfTime, timeOfMinutes, timeText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import type { HeaterValues } from '../../model/parameters';

/**
 * Expands to four names, such as sterilizationTempSel. They are also the heater's parameter names,
 * so the form's values can be spread straight into a command.
 */
export type SterilisationName = `sterilization${'Status' | 'Interval' | 'Time' | 'TempSel'}`;
type Values = SettingValues<SterilisationName>;

const isOn = ({ sterilizationStatus }: Values) => sterilizationStatus === '1';

/** The frequency by the heater's code. */
const intervals: Readonly<Record<string, { label: string; schedule: string }>> = {
  1: { label: 'HPWH.SETTINGS.STERILIZE_FREQUENCY_SINGLE_TIME', schedule: 'WH.CMD&CTRL.PHASE_SCHEDULED_SUBTITLE' },
  2: { label: 'HPWH.SETTINGS.STERILIZE_FREQUENCY_WEEK', schedule: 'HPWH.SCHEDULE_INFO.ONLY_WEEK' },
  3: { label: 'HPWH.SETTINGS.STERILIZE_FREQUENCY_MONTH', schedule: 'HPWH.SCHEDULE_INFO.ONLY_MONTH' },
};

/** The heater reports 07:00 as "7:0". */
function timeIn(sterilizationTime: string | undefined) {
  // An empty string splits into one part, which Number turns into 0, so it is the missing minutes
  // that make the result NaN. A value without a colon, such as "7", ends the same way.
  const [hours = Number.NaN, minutes = Number.NaN] = (sterilizationTime ?? '').split(':').map(Number);
  // "7:0" gives 7 * 60 + 0 = 420, and NaN in either part carries over into the sum.
  const ofDay = hours * 60 + minutes;
  // An empty time counts as not chosen, which sterilisationProblem reports once sterilisation is
  // on.
  return Number.isNaN(ofDay) ? '' : timeOfMinutes(ofDay);
}

/**
 * The reverse of timeIn, without leading zeros: 420 minutes become "7:0", and 390 become "6:30".
 */
const timeOut = (time: string) => `${Math.floor(minutesOfTime(time) / 60)}:${minutesOfTime(time) % 60}`;

/** The default in °C if the heater doesn't report it. */
const USUAL_TEMPERATURE = '65';

/** Converts the reported values to those of the form. */
export const sterilisationOf = (values: HeaterValues): Values => ({
  sterilizationStatus: values.sterilizationStatus === '1' ? '1' : '0',
  sterilizationInterval: intervals[values.sterilizationInterval ?? ''] ? (values.sterilizationInterval ?? '') : '',
  sterilizationTime: timeIn(values.sterilizationTime),
  sterilizationTempSel: values.sterilizationTempSel || USUAL_TEMPERATURE,
});

/** "Every week at 07:00". Empty if the sterilisation is never repeated. */
export function sterilisationText({ sterilizationInterval, sterilizationTime }: Values): string {
  // An empty interval, which sterilisationOf gives for an unknown code, finds no entry here and
  // leads to an empty text.
  const interval = intervals[sterilizationInterval];
  return interval && sterilizationTime ? translate(interval.schedule, { start: timeText(sterilizationTime) }) : '';
}

export const sterilisationSections = (
  range: NumberRange,
  minuteStep: number,
): readonly SettingSection<SterilisationName>[] => [
  {
    rows: [
      {
        name: 'sterilizationStatus',
        kind: 'switch',
        title: 'HPWH.OPTION_SETTINGS.STERILIZE_OPTION_TITLE',
        description: 'HPWH.OPTION_SETTINGS.STERILIZE_OPTION_DESCR',
      },
    ],
  },
  {
    title: 'GLOBALS.GENERAL.SETTINGS',
    rows: [
      {
        name: 'sterilizationTempSel',
        kind: 'temperature',
        title: 'HPWH.SETTINGS.STERILIZE_TEMPERATURE',
        range,
        isShown: isOn,
      },
      {
        name: 'sterilizationTime',
        kind: 'time',
        title: 'HPWH.SETTINGS.STERILIZE_START_TIME',
        description: 'HPWH.SETTINGS.STERILIZE_START_TIME_DESCRIPTION',
        minuteStep,
        isShown: isOn,
      },
      {
        name: 'sterilizationInterval',
        kind: 'choice',
        title: 'HPWH.OPTION_SETTINGS.FREQUENCIES',
        choices: Object.entries(intervals).map(([value, { label }]) => ({ value, label })),
        isShown: isOn,
      },
    ],
  },
];

/** The text key of what is missing before it can be switched on. */
export function sterilisationProblem(values: Values): string | undefined {
  // Switching off needs no complete form, because the command then takes the reported values and
  // not those of the form.
  if (!isOn(values)) return undefined;
  // If both are missing, the time is named first. The temperature needs no check, as
  // sterilisationOf fills in a default.
  if (!values.sterilizationTime) return 'HPWH.OPTION_SETTINGS.TIME_MISSING';
  return values.sterilizationInterval ? undefined : 'HPWH.OPTION_SETTINGS.FREQUENCY_MISSING';
}

/**
 * All four values have to be sent together. Switching it off sends the reported time, interval and temperature
 * unchanged.
 */
export const sterilisationCommand = (values: Values, reported: HeaterValues): HeaterValues =>
  isOn(values)
    ? { ...values, sterilizationTime: timeOut(values.sterilizationTime) }
    : {
        sterilizationStatus: '0',
        sterilizationInterval: reported.sterilizationInterval,
        sterilizationTime: reported.sterilizationTime,
        sterilizationTempSel: reported.sterilizationTempSel,
      };
