import type { SettingSection, SettingValues } from '@/_shared/blocks/settings-page/model/DraftRow';
import type { PetTaskTiming } from '@/services/model/records/PetTask';
import { PetFrequencyType } from '../../model/petTaskEnums';
import { movedDay, taskDays, weekdayValue } from './taskDays';

/** A task without repetition. */
export const emptyTaskTiming = (startDate?: string): PetTaskTiming => ({ startDate });

/** Repeated weekly, on the weekday of its start. */
export const defaultTaskTiming = (startDate?: string): PetTaskTiming => ({
  startDate,
  frequency: '1',
  frequencyType: PetFrequencyType.WEEKLY,
  frequencyDays: [startDate ? weekdayValue(startDate) : '1'],
});

const mostOften: Readonly<Record<string, number>> = { WEEKLY: 4, MONTHLY: 12 };

/** The possible intervals, in days, weeks or months. */
export const frequenciesOf = (frequencyType?: string) =>
  Array.from({ length: mostOften[frequencyType ?? ''] ?? 6 }, (_, place) => String(place + 1));

const isEveryDay = ({ frequencyType, frequency }: PetTaskTiming) =>
  frequencyType === PetFrequencyType.DAILY && frequency === '1';

const everyWeekday = ['1', '2', '3', '4', '5', '6', '0'];

/** The selected weekdays, where Monday is 0. Undefined if the task isn't repeated by weekday. */
export function chosenWeekdays(timing: PetTaskTiming): number[] | undefined {
  if (!isEveryDay(timing) && timing.frequencyType !== PetFrequencyType.WEEKLY) return undefined;
  const chosen = isEveryDay(timing) ? everyWeekday : (timing.frequencyDays ?? []);
  return chosen.map((value) => everyWeekday.indexOf(value));
}

/** If a weekday is removed from a daily task, it becomes a weekly one. */
export const withWeekdays = (timing: PetTaskTiming, days: readonly number[]): PetTaskTiming => ({
  ...timing,
  frequencyType: PetFrequencyType.WEEKLY,
  frequencyDays: days.map((day) => everyWeekday[day]!),
});

type Name = 'startDate' | 'repeats' | 'frequencyType' | 'frequency' | 'ends' | 'endsAt';

const FIRST_END = 30;

export const timingValues = (timing: PetTaskTiming): SettingValues<Name> => ({
  startDate: timing.startDate ?? '',
  repeats: timing.frequencyType ? '1' : '0',
  frequencyType: timing.frequencyType ?? '',
  frequency: timing.frequency ?? '',
  ends: timing.endsAt ? '1' : '0',
  endsAt: timing.endsAt ?? '',
});

/** Applies a changed value, and resets others that are no longer valid. */
export function withTimingValue(timing: PetTaskTiming, changed: Partial<SettingValues<Name>>): PetTaskTiming {
  const { startDate = '' } = timing;
  const { repeats, ends, ...values } = changed;
  if (repeats) return repeats === '1' ? defaultTaskTiming(startDate) : emptyTaskTiming(startDate);
  if (ends) return { ...timing, endsAt: ends === '1' ? movedDay(startDate, FIRST_END) : undefined };
  const next = { ...timing, ...values };
  if (values.frequencyType) {
    if (!frequenciesOf(values.frequencyType).includes(next.frequency ?? '')) next.frequency = '1';
    next.frequencyDays = values.frequencyType === PetFrequencyType.WEEKLY ? [weekdayValue(startDate)] : [];
  }
  // If the start's weekday is the only one, it's moved together with the start.
  if (values.startDate && next.frequencyDays?.join() === weekdayValue(startDate)) {
    next.frequencyDays = [weekdayValue(values.startDate)];
  }
  return next;
}

/** The text key of why the schedule isn't valid. */
export function timingProblem(timing: PetTaskTiming): string | undefined {
  const { startDate, endsAt } = timing;
  if (!startDate) return 'PET.ADD_TASK.NO_START';
  if (chosenWeekdays(timing)?.length === 0) return 'PET.ADD_TASK.NO_WEEKDAY';
  if (endsAt && endsAt < startDate) return 'PET.ADD_TASK.END_BEFORE_START';
  return taskDays(timing, startDate, 1).length === 0 ? 'PET.ADD_TASK.NEVER_HAPPENS' : undefined;
}

/** A reminder on the previous day is only possible if there is an occurrence after tomorrow. */
export const canRemindOnPreviousDay = (timing: PetTaskTiming, today: string) =>
  taskDays(timing, movedDay(today, 2), 1).length > 0;

const repeats = (values: SettingValues<Name>) => values.repeats === '1';

/** A task that has already started keeps its start date. */
export const timingSections = (timing: PetTaskTiming, earliest: string): readonly SettingSection<Name>[] => [
  {
    rows: [
      { name: 'startDate', kind: 'date', title: 'PET.ADD_TASK.START_DATE', earliest: () => earliest },
      { name: 'repeats', kind: 'switch', title: 'PET.ADD_TASK.REPEATS' },
      {
        name: 'frequencyType',
        kind: 'choice',
        title: 'PET.ADD_TASK.FREQUENCY_TYPE',
        isShown: repeats,
        choices: Object.values(PetFrequencyType).map((value) => ({ value, label: `PET.ADD_TASK.${value}` })),
      },
      {
        name: 'frequency',
        kind: 'choice',
        title: `PET.ADD_TASK.APART_${timing.frequencyType}`,
        isShown: repeats,
        choices: frequenciesOf(timing.frequencyType).map((value) => ({ value, label: value })),
      },
      { name: 'ends', kind: 'switch', title: 'PET.ADD_TASK.ENDS', isShown: repeats },
      {
        name: 'endsAt',
        kind: 'date',
        title: 'PET.ADD_TASK.ENDS_AT',
        isShown: (values) => values.ends === '1',
        earliest: (values) => values.startDate,
      },
    ],
  },
];
