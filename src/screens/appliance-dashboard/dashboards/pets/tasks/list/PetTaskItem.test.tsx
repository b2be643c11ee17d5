/*
 * Checks that the postponing button is labelled by whether the task is still planned for today or
 * already for a later day.
 */
import { expect, test } from 'vitest';
import { createKuvStore } from '@/app/shell/store';
import { drawOnce } from '@/app/shell/test/drawOnce';
import { petsSlice } from '../../state/petsSlice';
import { PetTaskItem } from './PetTaskItem';

test.each([
  ['2026-03-20', 'Tomorrow'],
  ['2026-03-27', 'Postpone'],
])('after a reminder, a task whose next day is %s offers: %s', (nextNotificationDate, label) => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [petsSlice] }]);
  // The reminder is on the present day in both cases, and only the next date differs.
  const task = { id: 't', taskName: 'Brush Milo', category: '', notificationDate: '2026-03-20', nextNotificationDate };
  const row = drawOnce(store, <PetTaskItem task={task} today="2026-03-20" />);
  expect(row.match(/>(Tomorrow|Postpone)</)?.[1]).toBe(label);
});
