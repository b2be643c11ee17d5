/*
 * Draws the note with no schedule, an active one and an inactive one, and looks for the test ID of
 * its button in the result.
 */
import { expect, test } from 'vitest';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { createKuvStore } from '@/app/shell/store';
import { subsystems } from '@/app/shell/subsystems';
import { WhFrequency } from '@/scheduling/model/frequency';
import { scheduleSlice } from '@/scheduling/state/scheduleSlice';
import { SchedulesNote } from './SchedulesNote';

test('who leaves is warned of schedules that would heat the water', () => {
  const store = createKuvStore();
  store.register(subsystems);
  const isWarned = () => drawOnce(store, <SchedulesNote macAddress="a" />).includes('see-schedules');
  const withSchedule = (isActive: boolean) => {
    const scheduledPrograms = [{ isActive, frequency: WhFrequency.EVERYDAY, days: [0, 1, 2, 3, 4, 5, 6], hours: 7 }];
    store.dispatch(scheduleSlice.actions.storeAllProgramSchedule({ macAddress: 'a', scheduledPrograms }));
    return isWarned();
  };
  // The elements are evaluated from left to right, so the first drawing happens before a schedule
  // is stored. The order matters, as all three share one store.
  expect([isWarned(), withSchedule(true), withSchedule(false)]).toEqual([false, true, false]);
});
