/*
 * Turns a task into groups of titled rows for display: when it happens, its category with that
 * category's facts, and its place. taskDetails runs the three builders in this order and drops
 * empty groups. The first two always return at least one row, so only the place can be absent and
 * the first two positions are fixed.
 */
import type { IconName } from '@/_shared/kuv-ui/components/visuals/model/IconName';
import { isoDay, weekdaysText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import type { PetTask } from '@/services/model/records/PetTask';
import { getTaskCategoryIcon } from '../../model/petLooks';
import { PetFrequencyType } from '../../model/petTaskEnums';
import { factsOf, factTexts } from './taskFacts';

export interface DetailRow {
  title: string;
  subtitle: string;
  iconName?: IconName;
  /** Never truncated. */
  isWhole?: boolean;
}

type Task = Omit<PetTask, 'id'>;

/** "12.03.2026". */
const shortDay = (day: string | undefined) => (day ? isoDay(day).split('-').toReversed().join('.') : '');

/**
 * Without a `taskDate` the date row shows the start of the series.
 */
function whenRows(task: Task, taskDate = task.startDate): DetailRow[] {
  const row = (name: string, subtitle: string, iconName: IconName) => ({
    title: translate(`PET.TASK_DETAILS.${name}`),
    subtitle,
    iconName,
  });
  const never = translate('PET.TASK_DETAILS.NEVER');
  // The type becomes part of the text key. A missing or non-numeric frequency counts as 1.
  const repeat = task.frequencyType
    ? translate(`PET.TASK_DETAILS.${task.frequencyType.toUpperCase()}`, { count: Number(task.frequency) || 1 })
    : never;
  // The service counts from Sunday.
  const days = task.frequencyType === PetFrequencyType.WEEKLY ? (task.frequencyDays ?? []) : [];
  // False if there are no weekdays. Otherwise "0" (Sunday) becomes 6 and "1" (Monday) becomes 0,
  // as the shift by 6 makes Monday the first.
  const weekdays = days.length > 0 && weekdaysText(days.map((day) => (Number(day) + 6) % 7));
  const repeatRow = {
    ...row('REPEAT', weekdays ? `${repeat} · ${weekdays}` : repeat, 'time-schedule'),
    isWhole: !!weekdays,
  };
  // A default task shows only its repetition, even if it has a date, a time or a reminder.
  if (task.isDefault) return [repeatRow];
  return [
    row('DATE', shortDay(taskDate), 'calendarEmpty'),
    ...(task.taskTime ? [row('HOUR', task.taskTime, 'clock')] : []),
    repeatRow,
    ...(task.frequencyType ? [row('ENDS_AT', shortDay(task.endsAt ?? undefined) || never, 'calendarEnd')] : []),
    ...(task.remindOnPreviousDay ? [row('REMINDER', translate('PET.TASK_DETAILS.24_BEFORE'), 'bell')] : []),
  ];
}

function categoryRows(task: Task): DetailRow[] {
  const iconName = getTaskCategoryIcon(task.category);
  // One row per text, so three vaccines give three rows with the same title and icon.
  const facts = factsOf(task.category).flatMap((fact) =>
    factTexts(fact, task).map((subtitle) => ({ title: translate(fact.title), subtitle, iconName, isWhole: true })),
  );
  return [{ title: translate('PET.TASK_DETAIL.CATEGORY'), subtitle: translate(task.category), iconName }, ...facts];
}

const placeRows = ({ location }: Task): DetailRow[] =>
  location
    ? [
        {
          title: translate('PET.TASK_DETAILS.LOCATION'),
          subtitle: location,
          iconName: 'geolocation-marker',
          isWhole: true,
        },
      ]
    : [];

/** A task's details in groups: time, category and place. `taskDate` is the date of a specific occurrence. */
export const taskDetails = (task: Task, taskDate?: string): DetailRow[][] =>
  [whenRows(task, taskDate), categoryRows(task), placeRows(task)].filter((rows) => rows.length > 0);
