/*
 * Holds the rules of a favourite's periodical reminder: which steps each frequency asks for, when
 * a draft is complete, and how a draft and a saved reminder turn into each other. `draftOf` opens
 * a reminder for editing, `isAnswered` tells whether it may go on, and `reminderOf` makes the
 * reminder to save. The `frequencies` table drives all of this, so a step added to a row there is
 * also demanded, saved and walked through. Times are local in the draft and UTC in the reminder.
 */
import { dateText, timeText, weekdayName } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { localTimeOf, weeklyReminder, type Reminder } from '@/appliances/favourites/model/Reminder';

/** The steps of the picker, each named by the key of its title. */
export const contents = {
  FREQUENCY: 'WASHING_CMD&CTRL.PERIODICAL_REMINDER.MODAL_TITLE_PERIODICAL_REMINDER',
  MONTH: 'WASHING_CMD&CTRL.PERIODICAL_REMINDER.MONTH',
  MONTHS_WEEK: 'WASHING_CMD&CTRL.PERIODICAL_REMINDER.MONTHS_WEEK',
  DAY: 'WASHING_CMD&CTRL.PERIODICAL_REMINDER.DAY',
  DAY_TIME: 'WASHING_CMD&CTRL.PERIODICAL_REMINDER.DAY_TIME',
} as const;
export type Step = keyof typeof contents;

/** In the order of their numbers. `steps` are what each has to ask. */
export const frequencies = [
  {
    frequency: 0,
    name: 'WASHING_CMD&CTRL.PERIODICAL_REMINDER.WEEKLY',
    recap: 'WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL_OTHER_OPTIONS.PERIODICAL_REMINDER_WEEKLY_DATA',
    steps: ['DAY', 'DAY_TIME'],
  },
  {
    frequency: 1,
    name: 'WASHING_CMD&CTRL.PERIODICAL_REMINDER.MONTHLY',
    recap: 'WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL_OTHER_OPTIONS.PERIODICAL_REMINDER_MONTHLY_DATA',
    steps: ['MONTHS_WEEK', 'DAY', 'DAY_TIME'],
  },
  {
    frequency: 2,
    name: 'WASHING_CMD&CTRL.PERIODICAL_REMINDER.YEARLY',
    recap: 'WASHING_CMD&CTRL.PROGRAM_CYCLE_DETAIL_OTHER_OPTIONS.PERIODICAL_REMINDER_YEARLY_DATA',
    steps: ['MONTH', 'MONTHS_WEEK', 'DAY', 'DAY_TIME'],
  },
] as const;

/**
 * Undefined as long as no frequency is chosen, or if the number is unknown.
 */
export const frequencyOf = (chosen: Pick<Reminder, 'frequency'>) =>
  frequencies.find(({ frequency }) => frequency === chosen.frequency);

/**
 * A reminder's `weekN` holds positions in this list, so the order must not change.
 */
export const monthsWeek = [
  'WASHING_CMD&CTRL.PERIODICAL_REMINDER.FIRST_WEEK',
  'WASHING_CMD&CTRL.PERIODICAL_REMINDER.SECOND_WEEK',
  'WASHING_CMD&CTRL.PERIODICAL_REMINDER.THIRD_WEEK',
  'WASHING_CMD&CTRL.PERIODICAL_REMINDER.FOURTH_WEEK',
];

/** January is 0. */
export const monthName = (month: number) => dateText(new Date(2024, month, 1), { month: 'long' });

/** A reminder while it's being chosen. */
export interface ReminderDraft {
  on: boolean;
  frequency?: Reminder['frequency'];
  /**
   * Monday is 0.
   */
  days: readonly number[];
  weekN: readonly number[];
  months: readonly number[];
  /** "HH:mm", where the phone is. */
  time: string;
}

/**
 * A favourite without a reminder starts switched on but with no frequency, so it can't be saved
 * until one is chosen and its steps are answered.
 */
export const draftOf = (reminder: Reminder | null | undefined): ReminderDraft => ({
  on: true,
  frequency: reminder?.frequency,
  days: reminder?.days ?? [],
  weekN: reminder?.weekN ?? [],
  months: reminder?.months ?? [],
  time: reminder ? localTimeOf(reminder) : '09:00',
});

export const stepsOf = (frequency: Reminder['frequency']): readonly Step[] => frequencyOf({ frequency })?.steps ?? [];

/**
 * DAY_TIME isn't here because a draft has a time from the start, so that step counts as answered.
 */
const choiceOfStep: Partial<Record<Step, 'days' | 'weekN' | 'months'>> = {
  DAY: 'days',
  MONTHS_WEEK: 'weekN',
  MONTH: 'months',
};

/** Whether the step has what it asks for. The first, from which the reminder is saved, needs all of them. */
export function isAnswered(step: Step, draft: ReminderDraft): boolean {
  const steps = stepsOf(draft.frequency);
  // A reminder that is off needs no answers. The length is checked because `every` is true for an
  // empty list, which would let a draft without a frequency pass. The call to itself goes one
  // level deep, as no frequency lists FREQUENCY among its steps.
  if (step === 'FREQUENCY') return !draft.on || (steps.length > 0 && steps.every((other) => isAnswered(other, draft)));
  const choice = choiceOfStep[step];
  return !choice || draft[choice].length > 0;
}

/** What is saved. Weeks and months that were chosen for another frequency aren't part of it. */
export function reminderOf(
  { on, frequency, days, weekN, months, time }: ReminderDraft,
  now = new Date(),
): Reminder | null {
  if (!on) return null;
  // Sorts a copy, since the draft's lists are read-only and `sort` works in place. The comparison
  // is needed because the default one goes by text and would put 10 before 2.
  const inOrder = (chosen: readonly number[]) => [...chosen].sort((a, b) => a - b);
  // Null both for a list the frequency doesn't ask for and for an empty one. With weekN [1],
  // weekly gives null and monthly gives [1].
  const ifAsked = (step: Step, chosen: readonly number[]) =>
    stepsOf(frequency).includes(step) && chosen.length > 0 ? inOrder(chosen) : null;
  // The weekly reminder supplies days, UTC time and offset; the fields after the spread must stay
  // there to override its own.
  return {
    ...weeklyReminder(inOrder(days), time, now),
    frequency,
    weekN: ifAsked('MONTHS_WEEK', weekN),
    months: ifAsked('MONTH', months),
  };
}

/**
 * Ends in a space, so "MONDAY" and "WEDNESDAY" become "MONDAY, WEDNESDAY ". A missing list stays
 * undefined.
 */
const listed = (names: readonly string[] | undefined) => names && `${names.join(', ')} `;

/**
 * Empty when there is no reminder or its frequency is unknown.
 */
export function getReminderDataRecap(reminder: Reminder | null | undefined): string {
  const recap = reminder && frequencyOf(reminder)?.recap;
  if (!reminder || !recap) return '';
  return translate(recap, {
    days: listed(reminder.days?.map((day) => weekdayName(day).toLocaleUpperCase())),
    week: listed(reminder.weekN?.map((week) => translate(monthsWeek[week] ?? ''))),
    months: listed(reminder.months?.map(monthName)),
    time: timeText(localTimeOf(reminder)),
  });
}
