import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { WHSeries } from '@/appliances/model/series';
import type { Moment } from '@/app/core/dates';
import { isProgramName10HEATING, isProgramNameUV } from './acPrograms';
import type { SchedulingInfo } from './schedulingInfo';
import { checkDaysArray, WEEKEND_DAYS, WORKING_DAYS, type Identifiers } from './vocabulary';

/** A row of a schedule form, with the text keys of its title and its placeholder. */
export interface FormStep {
  id: Identifiers;
  title: string;
  label: string;
  icon?: AnyIcon;
  /** The row's value text, for steps that only one type of appliance has. Others use `stepValues`. */
  textOf?: (form: SchedulingInfo, today: Moment) => string;
  /** The text key of why it's disabled. */
  disabledReason?: string;
}

const step = (id: Identifiers, title: string, label: string): FormStep => ({ id, title, label });

const whProgram = step(
  'PROGRAM',
  'WH.SCHEDULE_PROGRAM.PROGRAM_TO_SCHEDULE',
  'WH.SCHEDULE_PROGRAM.PROGRAM_TO_SCHEDULE_LABEL',
);
const whFrequency = step('FREQUENCY', 'WH.SCHEDULE_PROGRAM.FREQUENCY', 'WH.SCHEDULE_PROGRAM.FREQUENCY_LABEL');
const whTime = step('START_TIME', 'WH.SCHEDULE_PROGRAM.SET_TIME', 'WH.SCHEDULE_PROGRAM.SET_TIME_LABEL');

export const scheduleWH = (hidesFrequency = false): FormStep[] => [
  whProgram,
  step('TEMPERATURE', 'WH.SCHEDULE_PROGRAM.TEMPERATURE', 'WH.SCHEDULE_PROGRAM.TEMPERATURE_LABEL'),
  ...(hidesFrequency ? [] : [whFrequency]),
  whTime,
];

const uvType = step('SET_UV_TYPE', 'AC.PROGRAM_SCHEDULE.SET_UV_TYPE_TITLE', 'AC.PROGRAM_SCHEDULE.SET_UV_TYPE_SUBTITLE');
const acFrequency = step(
  'FREQUENCY',
  'AC.PROGRAM_SCHEDULE.FREQUENCY_TITLE',
  'AC.PROGRAM_SCHEDULE.FREQUENCY_DESCRIPTION',
);

export const scheduleAC = (enableUV = false, isSmartTariff = false): FormStep[] => [
  step(
    'PROGRAM',
    'AC.PROGRAM_SCHEDULE.PROGRAM_TO_SCHEDULE_TITLE',
    'AC.PROGRAM_SCHEDULE.PROGRAM_TO_SCHEDULE_DESCRIPTION',
  ),
  ...(enableUV ? [uvType] : []),
  step('OPTIONS', 'AC.PROGRAM_SCHEDULE.PROGRAM_DETAILS', 'AC.PROGRAM_SCHEDULE.PROGRAM_DETAILS_DESCRIPTION'),
  ...(isSmartTariff ? [] : [acFrequency]),
  step('TIME', 'AC.PROGRAM_SCHEDULE.TIME', 'AC.PROGRAM_SCHEDULE.TIME_DESCRIPTION'),
];

export const WH_ECO_MODE = 'PROGRAMS.WH.ECO';
export const WH_MAX_MODE = 'PROGRAMS.WH.MAX';

/** The programs that choose their temperature themselves, by series. */
const selfRegulating: Readonly<Record<string, readonly string[] | undefined>> = {
  [WHSeries.UB3]: [WH_ECO_MODE, WH_MAX_MODE],
  [WHSeries.UB5]: [WH_ECO_MODE],
};

type Form = Partial<SchedulingInfo>;

const lacksUVType = ({ programName, programUVType }: Form) => isProgramNameUV(programName) && !programUVType;

const isDisabled: { [Id in Identifiers]?: (form: Form, series: string) => boolean } = {
  SET_UV_TYPE: ({ programName }) => !isProgramNameUV(programName),
  OPTIONS: (form) => !form.programName || lacksUVType(form) || isProgramName10HEATING(form.programName),
  AREA: () => true,
  ROOMS: ({ options }) => !options?.powerMode,
  TEMPERATURE: ({ programName }, series) => !programName || !!selfRegulating[series]?.includes(programName),
};

export const getIsItemDisabled = (id: Identifiers, form: Form = {}, series = ''): boolean =>
  isDisabled[id]?.(form, series) ?? false;

/** If `endTime` is undefined, no end is wanted; an empty string means that it still has to be chosen. */
export const isACButtonSaveDisabled = (form: Form): boolean =>
  lacksUVType(form) ||
  !form.programName ||
  (!form.frequency && !(form.days && form.weeks && form.date)) ||
  form.time?.startTime === '' ||
  form.time?.endTime === '';

/** The matching entry of the week list for these days. */
export function weekChoiceOf(days: readonly number[]) {
  if (checkDaysArray(days, WORKING_DAYS)) return 'AC.FREQUENCY_LIST.FROM_MONDAY_TO_FRIDAY';
  return checkDaysArray(days, WEEKEND_DAYS) ? 'AC.FREQUENCY_LIST.SATURDAY_AND_SUNDAY' : 'AC.FREQUENCY_LIST.CUSTOMIZE';
}
