import { format } from 'date-fns';
import { movedDay, taskDays } from '@/screens/appliance-dashboard/dashboards/pets/tasks/model/taskDays';
import { sampleDefaultTasks, samplePetTaskHistory, samplePetTasks } from '@/services/clients/samplePetTasks';
import { notificationsEndpoints } from '@/services/model/notificationsEndpoints';
import type { PetTask } from '@/services/model/records/PetTask';
import type { Person } from '../accounts/Person';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';

const TASKS = 'api/pet/v3/pet-tasks';
const DEFAULTS = `${TASKS}/default`;
const HISTORY = `${TASKS}/history`;

/** How many upcoming days of a task are returned. */
const DAYS_TOLD = 10;

const startingWith = (taskDates: readonly string[]) => ({ taskDates, nextNotificationDate: taskDates[0] });
const today = () => format(new Date(), 'yyyy-MM-dd');
const listed = ({ records }: Person, address: string) => records.list(address) as PetTask[];

/** The suggested tasks exist for everybody. Only a person's changes to them are stored. */
const defaultsOf = ({ records }: Person) =>
  sampleDefaultTasks.map((task) => Object.assign({}, task, records.read(`${DEFAULTS}/${task.id}`)));

/** Moves past days into the history, and adds new days to repeating tasks. */
function moveOn(person: Person) {
  const now = today();
  const lists = { [TASKS]: listed(person, TASKS), [DEFAULTS]: defaultsOf(person) };
  for (const [address, tasks] of Object.entries(lists)) {
    for (const task of tasks) {
      const { id, taskDates = [], isDefault, isActive, isDone } = task;
      const over = taskDates.filter((day) => day < now);
      if (over.length === 0) continue;
      const told = isDefault && !isActive ? [] : over;
      person.records.addAll(
        HISTORY,
        told.map((day) => ({ ...task, id: `${id}-${day}`, notificationDate: day, isDone: isDone && day === over[0] })),
      );
      const ahead = taskDates.slice(over.length);
      const unknown = [movedDay(taskDates.at(-1)!, 1), now].toSorted().at(-1)!;
      const days = [...ahead, ...taskDays(task, unknown, DAYS_TOLD - ahead.length)];
      person.records.merge(`${address}/${id}`, { ...startingWith(days), isDone: false });
    }
  }
}

const activeOf = (person: Person) => {
  moveOn(person);
  return [...listed(person, TASKS), ...defaultsOf(person).filter(({ isActive }) => isActive)];
};

/**
 * Tasks are stored with their own date but returned with that of their reminder. Tasks without further days are left
 * out.
 */
const upcomingOf = (person: Person) =>
  activeOf(person).flatMap((task) => {
    const day = task.nextNotificationDate;
    return day ? [{ ...task, nextNotificationDate: task.remindOnPreviousDay ? movedDay(day, -1) : day }] : [];
  });

function historyOf(person: Person) {
  const done = activeOf(person).filter(({ isDone }) => isDone);
  return [
    ...listed(person, HISTORY),
    ...done.map((task) => ({ ...task, notificationDate: task.nextNotificationDate })),
  ];
}

/** Deletes the tasks of a pet, except those that are also for other pets. */
export function forgetPet(person: Person, petId: string | undefined) {
  for (const address of [TASKS, HISTORY]) {
    for (const { id, petIds = [] } of listed(person, address)) {
      if (!petIds.some((each) => each === petId)) continue;
      const others = petIds.filter((each) => each !== petId);
      if (others.length > 0) person.records.merge(`${address}/${id}`, { petIds: others });
      else person.records.remove(`${address}/${id}`);
    }
  }
}

/** Updates a task if it exists and `rule` returns changes for it. */
function change(person: Person, id: string | undefined, rule: (task: PetTask) => object | undefined) {
  const lists = { [TASKS]: listed(person, TASKS), [DEFAULTS]: defaultsOf(person), [HISTORY]: listed(person, HISTORY) };
  for (const [address, tasks] of Object.entries(lists)) {
    const task = tasks.find((each) => each.id === id);
    const changes = task && rule(task);
    if (!changes) continue;
    person.records.merge(`${address}/${id}`, changes);
    return { numberOfRecordsUpdated: 1 };
  }
  return { numberOfRecordsUpdated: 0 };
}

const withDays = (task: Omit<PetTask, 'id'>) => ({
  ...task,
  ...startingWith(taskDays(task, today(), DAYS_TOLD)),
  isDone: false,
});

function aDayLater({ nextNotificationDate, taskDates = [], endsAt }: PetTask) {
  const day = nextNotificationDate && movedDay(nextNotificationDate, 1);
  if (!day || (endsAt && day > endsAt)) return undefined;
  return startingWith([day, ...taskDates.filter((later) => later > day)]);
}

const without =
  (date?: string) =>
  ({ taskDates = [] }: PetTask) =>
    startingWith(taskDates.filter((day) => day !== (date ?? taskDates[0])));

const handlers: Handlers<typeof notificationsEndpoints> = {
  retrieveUpcomingPetTasks: ({ person }) => ({ payload: upcomingOf(person) }),
  retrieveDefaultPetTasks: ({ person }) => ({ payload: defaultsOf(person) }),
  retrievePetTasksHistory: ({ person }) => ({ payload: historyOf(person) }),
  addPetTask: ({ person, address, body }) => ({ payload: person.records.add(address, withDays(body)) }),
  updatePetTask({ person, address, path, body }) {
    const known = listed(person, TASKS).find(({ id }) => id === path.id);
    // Skipped or postponed days stay as they are, unless the update changes the task's days.
    const isMoved = !known || taskDays(known, today(), DAYS_TOLD).join() !== taskDays(body, today(), DAYS_TOLD).join();
    const { taskDates, nextNotificationDate, isDone } = isMoved ? withDays(body) : known;
    const task = { ...body, taskDates, nextNotificationDate, isDone, id: path.id };
    return { payload: person.records.replace(address, task) };
  },
  deletePetTask({ person, address, path, query }) {
    const task = listed(person, TASKS).find(({ id }) => id === path.id);
    if (query.all === 'true' || !task?.frequencyType) person.records.remove(address);
    else change(person, path.id, without());
    return { payload: {} };
  },
  postponePetTask: ({ person, path }) => change(person, path.id, aDayLater),
  skipPetTaskDate: ({ person, path, body }) => change(person, path.id, without(body?.date)),
  updateTaskStatus: ({ person, path, body }) => change(person, path.id, () => body),
  updateTaskSettings: ({ person, path, body }) => change(person, path.id, () => body),
};

export const feature: Feature = () => ({
  clients: [serve('notifications', notificationsEndpoints, handlers)],
  homeModules: {
    petTasks: ({ person }) => upcomingOf(person),
    petTasksHistory: ({ person }) => historyOf(person),
  },
  furnishHome({ person, isLivedIn }) {
    if (!isLivedIn) return;
    person.records.addAll(TASKS, samplePetTasks);
    person.records.addAll(HISTORY, samplePetTaskHistory);
  },
});
