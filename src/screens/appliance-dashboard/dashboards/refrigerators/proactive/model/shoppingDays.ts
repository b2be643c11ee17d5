import type { ShoppingDay } from '@/services/model/records/HabitProfile';

export const templateDays: readonly ShoppingDay[] = [
  'REF.PROFILE_HABIT.QUESTION_WHEN_SELECT_TIME_MONDAY',
  'REF.PROFILE_HABIT.QUESTION_WHEN_SELECT_TIME_TUESDAY',
  'REF.PROFILE_HABIT.QUESTION_WHEN_SELECT_TIME_WEDNESDAY',
  'REF.PROFILE_HABIT.QUESTION_WHEN_SELECT_TIME_THURSDAY',
  'REF.PROFILE_HABIT.QUESTION_WHEN_SELECT_TIME_FRIDAY',
  'REF.PROFILE_HABIT.QUESTION_WHEN_SELECT_TIME_SATURDAY',
  'REF.PROFILE_HABIT.QUESTION_WHEN_SELECT_TIME_SUNDAY',
].map((name) => ({ name, morning: true, evening: false }));

export const isChosen = ({ morning, evening }: ShoppingDay) => morning || evening;

/** The stored days, completed to a whole week. If nothing is stored, the default week. */
export const weekOf = (saved: readonly ShoppingDay[]): readonly ShoppingDay[] =>
  saved.length === 0
    ? templateDays
    : templateDays.map(
        ({ name }) => saved.find((day) => day.name === name) ?? { name, morning: false, evening: false },
      );

/** For the geofences. Undefined if no days are stored: then each arrival counts. */
export const partsOfWeek = (saved: readonly ShoppingDay[]) =>
  saved.length === 0 ? undefined : weekOf(saved).map(({ morning, evening }) => ({ morning, evening }));
