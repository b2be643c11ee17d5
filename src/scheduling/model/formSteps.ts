import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { translate } from '@/app/core/translate';
import { WHSeries } from '@/appliances/model/series';
import { isProgramName10HEATING, isProgramNameUV } from './acPrograms';
import { AcFrequency, EnumFrequency } from './frequency';
import type { SchedulingInfo } from './schedulingInfo';
import { checkDaysArray, daysIndex, FrequencySteps, WEEKEND_DAYS, WORKING_DAYS, type Identifiers } from './vocabulary';

/** A row of a schedule form, with the keys of its title and of what it says while it has no value. */
export interface FormStep {
  id: Identifiers;
  title: string;
  label: string;
  icon?: AnyIcon;
  /** What it says of the form, for a step of one family alone. */
  textOf?: (form: SchedulingInfo) => string;
  /** The key of why it can't be chosen now. */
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

/** A start without an end has no `endTime` at all: an empty one is still to be chosen. */
export const isACButtonSaveDisabled = (form: Form): boolean =>
  lacksUVType(form) ||
  !form.programName ||
  (!form.frequency && !(form.days && form.weeks && form.date)) ||
  form.time?.startTime === '' ||
  form.time?.endTime === '';

/** The entry of the week list that stands for these days. */
export function weekChoiceOf(...dayLists: (readonly (number | string)[] | undefined)[]) {
  const isAny = (reference: readonly number[]) => dayLists.some((days) => checkDaysArray(days, reference));
  if (isAny(WORKING_DAYS)) return 'AC.FREQUENCY_LIST.FROM_MONDAY_TO_FRIDAY';
  return isAny(WEEKEND_DAYS) ? 'AC.FREQUENCY_LIST.SATURDAY_AND_SUNDAY' : 'AC.FREQUENCY_LIST.CUSTOMIZE';
}

/** Whether an option of the frequency drawer is shown as chosen. `chosenTexts` are those of the steps before. */
export function checkSelectedFrequency(
  value: string | number,
  key: string,
  frequency: string | undefined,
  selectedDays: readonly string[],
  { multipleDays }: Form,
  chosenTexts: readonly string[],
  frequencyStep: FrequencySteps,
  isOnce: boolean,
  isMultiDay: boolean,
): boolean {
  const text = String(value);
  const wasChosen = (label: string) => chosenTexts.includes(translate(label));
  if (isOnce && frequency === EnumFrequency.ONCE) return true;
  if (frequencyStep === FrequencySteps.FIRST && frequency === key) return true;
  if (frequencyStep === FrequencySteps.SECOND && wasChosen(text))
    return (
      key ===
      weekChoiceOf(
        multipleDays,
        selectedDays.map((day) => daysIndex.indexOf(day)),
      )
    );
  if (frequencyStep === FrequencySteps.THIRD && selectedDays.includes(key)) return true;
  if (wasChosen(key) && wasChosen(text) && frequency === AcFrequency.ONCE) return true;
  return (
    text.toLowerCase() === translate(key).toLowerCase() ||
    value === key ||
    (frequencyStep !== FrequencySteps.FIRST && isMultiDay && !!multipleDays?.includes(text))
  );
}
