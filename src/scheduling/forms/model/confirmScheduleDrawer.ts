/*
 * Turns a drawer's selection into the form fields that have to change together, without touching
 * the form or the selection. `changes` holds just the affected fields, and `next` is set when the
 * selection alone leaves a question open.
 */
import { minutesOfTime, timeOfMinutes, WEEKDAYS } from '@/app/core/dates';
import { WhFrequency } from '../../model/frequency';
import type { SchedulingInfo } from '../../model/schedulingInfo';
import { WEEKEND_DAYS, WORKING_DAYS, type Identifiers } from '../../model/vocabulary';

export interface Confirmed {
  changes: Partial<SchedulingInfo>;
  /** The drawer to open next, instead of just closing. */
  next?: Identifiers;
}

type Selection =
  | { body: 'PROGRAM'; programName: string; temperature: number }
  | { body: 'FREQUENCY'; frequency: string }
  | { body: 'START_TIME'; time: string }
  | { body: 'DAYS'; days: readonly number[] }
  | { body: 'TEMPERATURE'; temperature: number };

/**
 * A frequency without an entry here leaves the days to the person. Days count from Monday as 0, so
 * the weekend is 5 and 6.
 */
const presets: Readonly<Record<string, readonly number[] | undefined>> = {
  [WhFrequency.FROM_MONDAY_TO_FRIDAY]: WORKING_DAYS,
  [WhFrequency.EVERYDAY]: WEEKDAYS,
  [WhFrequency.WEEKEND]: WEEKEND_DAYS,
};

/** The changes to the form that follow from a drawer's selection. */
export function confirmScheduleDrawer(selection: Selection): Confirmed {
  switch (selection.body) {
    case 'PROGRAM':
      return { changes: { programName: selection.programName, temperature: selection.temperature } };
    case 'FREQUENCY': {
      const { frequency } = selection;
      const days = presets[frequency];
      return days ? { changes: { frequency, days } } : { changes: { frequency }, next: 'DAYS' };
    }
    // The time is kept both as text and as numbers, so three fields change together: '07:30' is
    // 450 minutes, which gives 7 and 30.
    case 'START_TIME': {
      const minutes = minutesOfTime(selection.time);
      return { changes: { startTime: timeOfMinutes(minutes), hours: Math.floor(minutes / 60), minutes: minutes % 60 } };
    }
    // `sort` works in place, so it gets a copy of the read-only selection; [4, 0] becomes [0, 4].
    case 'DAYS':
      return { changes: { days: [...selection.days].sort((a, b) => a - b) } };
    case 'TEMPERATURE':
      return { changes: { temperature: selection.temperature } };
  }
}
