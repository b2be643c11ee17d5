import type { NumberRange } from '@/_shared/blocks/option-drawer/model/numberRange';
import type { SettingSection, SettingValues } from '@/_shared/blocks/settings-page/model/DraftRow';

export type SterilisationName =
  | 'sterilizationMode'
  | 'tempSelSterilizationMode'
  | 'weekRepSterilizationMode'
  | 'startTimeSterilizationMode';
type Values = SettingValues<SterilisationName>;

/** The day and the time. A tank that lacks them chooses by itself. */
export const sterilisationTimes = ['weekRepSterilizationMode', 'startTimeSterilizationMode'] as const;
type Times = readonly (typeof sterilisationTimes)[number][];

/** The tank's codes for Monday to Sunday. It counts from Sunday. */
const tankDays = ['2', '3', '4', '5', '6', '7', '1'];

const isOn = ({ sterilizationMode }: Values) => sterilizationMode === '1';

const CHOOSE = 'WM.SCHEDULE_PROGRAM.SCHEDULE_INVERTER.TIMESLOT_CARD_DESCRIPTION';

export const sterilisationSections = (
  range: NumberRange,
  times: Times,
): readonly SettingSection<SterilisationName>[] => [
  {
    rows: [
      {
        name: 'sterilizationMode',
        kind: 'switch',
        title: 'ATW.DHW_DETAIL.OPTIONS.STERILIZATION',
        description: 'ATW.DHW_DETAIL.OPTIONS.STERILIZATION_DESCRIPTION',
      },
    ],
  },
  {
    title: 'GLOBALS.GENERAL.SETTINGS',
    rows: [
      {
        name: 'tempSelSterilizationMode',
        kind: 'number',
        title: 'HPWH.SETTINGS.TARGET_TEMPERATURE',
        range,
        unit: '°C',
        isShown: isOn,
      },
      {
        name: 'weekRepSterilizationMode',
        kind: 'day',
        title: 'AC.FREQUENCY_LIST.ONCE_HEADER_TITLE',
        codes: tankDays,
        placeholder: CHOOSE,
        isShown: (values) => isOn(values) && times.includes('weekRepSterilizationMode'),
      },
      {
        name: 'startTimeSterilizationMode',
        kind: 'time',
        title: 'WH.SCHEDULE_PROGRAM.SET_TIME',
        minuteStep: 15,
        placeholder: CHOOSE,
        isShown: (values) => isOn(values) && times.includes('startTimeSterilizationMode'),
      },
    ],
  },
];

/** The text key of what is missing before it can be switched on. */
export function sterilisationProblem(values: Values, times: Times): string | undefined {
  const { weekRepSterilizationMode: day, startTimeSterilizationMode: time } = values;
  if (!isOn(values)) return undefined;
  if (times.includes('weekRepSterilizationMode') && !tankDays.includes(day)) return 'ATW.STERILIZATION.DAY_MISSING';
  return times.includes('startTimeSterilizationMode') && !time ? 'ATW.STERILIZATION.TIME_MISSING' : undefined;
}

/** Switching it off doesn't send day and time, so that the tank keeps them. */
export function sterilisationCommand(values: Values, times: Times): Partial<Values> {
  const { sterilizationMode, tempSelSterilizationMode } = values;
  if (!isOn(values)) return { sterilizationMode: '0' };
  return {
    sterilizationMode,
    tempSelSterilizationMode,
    ...Object.fromEntries(times.map((name) => [name, values[name]])),
  };
}
