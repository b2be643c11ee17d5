/*
 * Tests how pet tasks move on when days pass, and what is left of them when a pet is deleted.
 * `home` stores the given tasks for a new person under a fake clock and calls the feature's home
 * modules directly, without a server.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { PetTask } from '@/services/model/records/PetTask';
import { createPerson } from '../accounts/Person';
import type { Call } from '../api/Handlers';
import type { Cloud } from '../Cloud';
import { feature, forgetPet } from './petTasks';

const TASKS = 'api/pet/v3/pet-tasks';

afterEach(() => void vi.useRealTimers());

function home(...tasks: object[]) {
  vi.useFakeTimers({ now: new Date('2026-03-08T12:00') });
  const person = createPerson({ email: 'tom@kuv.example', name: 'Tom', surname: 'Keller', country: 'GB' });
  person.records.addAll(TASKS, tasks);
  // An empty object will do as the cloud, because this feature doesn't use its argument.
  const { petTasks, petTasksHistory } = feature({} as Cloud).homeModules!;
  // The suggested tasks exist for everybody and would otherwise appear among the expected ones.
  const own = (given: unknown) => (given as PetTask[]).filter(({ isDefault }) => !isDefault);
  const call = { person } as unknown as Call;
  return { person, upcoming: () => own(petTasks!(call)), history: () => own(petTasksHistory!(call)) };
}

test('after some days a repeating task gets new dates, and past tasks move into the history', () => {
  const days = { startDate: '2026-03-08', nextNotificationDate: '2026-03-08', isDone: true };
  const { upcoming, history } = home(
    { id: 'drops', ...days, frequencyType: 'DAILY', taskDates: ['2026-03-08', '2026-03-09'] },
    { id: 'vet', ...days, taskDates: ['2026-03-08'] },
  );
  // This reading on the first day moves nothing, as no day is over yet.
  expect(upcoming()).toHaveLength(2);
  vi.setSystemTime(new Date('2026-03-10T00:01'));

  // Both days of `drops` are over, so its new days begin today and aren't done. `vet` doesn't
  // repeat and has no day left.
  expect(upcoming()).toMatchObject([{ id: 'drops', nextNotificationDate: '2026-03-10', isDone: false }]);
  const told = history().map(({ id, notificationDate, isDone }) => [id, notificationDate, isDone]);
  expect(told).toEqual([
    ['drops', '2026-03-08', true],
    ['drops', '2026-03-09', false],
    ['vet', '2026-03-08', true],
  ]);
});

test('deleting a pet deletes the tasks that were only for it', () => {
  const { person } = home({ id: 'one', petIds: ['luna'] }, { id: 'both', petIds: ['luna', 'milo'] }, { id: 'none' });
  forgetPet(person, 'luna');
  expect(person.records.list(TASKS)).toEqual([{ id: 'both', petIds: ['milo'] }, { id: 'none' }]);
});
