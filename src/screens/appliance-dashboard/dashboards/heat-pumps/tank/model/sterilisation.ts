import type { NumberRange } from '@/_shared/blocks/option-drawer/model/numberRange';
import type { SettingSection, SettingValues } from '@/_shared/blocks/settings-page/model/DraftRow';

export type SterilisationName =
  | 'sterilizationMode'
  | 'tempSelSterilizationMode'
  | 'weekRepSterilizationMode'
  | 'startTimeSterilizationMode';
type Values = SettingValues<SterilisationName>;

/** The tank's codes for Monday to Sunday. It counts from Sunday. */
const tankDays = ['2', '3', '4', '5', '6', '7', '1'];

const isOn = ({ sterilizationMode }: Values) => sterilizationMode === '1';

const CHOOSE = 'WM.SCHEDULE_PROGRAM.SCHEDULE_INVERTER.TIMESLOT_CARD_DESCRIPTION';

export const sterilisationSections = (range: NumberRange): readonly SettingSection<SterilisationName>[] => [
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
        isShown: isOn,
      },
      {
        name: 'startTimeSterilizationMode',
        kind: 'time',
        title: 'WH.SCHEDULE_PROGRAM.SET_TIME',
        minuteStep: 15,
        placeholder: CHOOSE,
        isShown: isOn,
      },
    ],
  },
];

/** The text key of what is missing before it can be switched on. */
export function sterilisationProblem(values: Values): string | undefined {
  if (!isOn(values)) return undefined;
  if (!tankDays.includes(values.weekRepSterilizationMode)) return 'ATW.STERILIZATION.DAY_MISSING';
  return values.startTimeSterilizationMode ? undefined : 'ATW.STERILIZATION.TIME_MISSING';
}

/** It's only switched on with its day and time. Switching it off doesn't send them, so that the tank keeps them. */
export const sterilisationCommand = (values: Values): Partial<Values> =>
  isOn(values) ? values : { sterilizationMode: '0' };
