/*
 * Checks that a long history is rendered only in part, by counting the testIDs of its rows in the
 * output.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { petsSlice } from '../../state/petsSlice';
import { pastDays } from '../model/taskList';
import { TaskDays } from './TaskDays';

test('of years of tasks only those near the visible ones are drawn', () => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [petsSlice] }]);
  // All 200 tasks have the same date, so the limit has to hold within a single day too.
  const years = Array.from({ length: 200 }, (_, place) => ({
    id: `${place}`,
    taskName: 'Brush Milo',
    category: '',
    notificationDate: '2026-03-01',
  }));
  const page = <TaskDays days={pastDays(years)} arePast pets={[]} today="2026-03-20" all={years} />;
  // Splitting gives one piece more than there are rows, so at most 28 rows may be drawn.
  expect(drawOnce(store, page).split('data-testid="task-').length).toBeLessThan(30);
});
