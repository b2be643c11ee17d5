/*
 * Keeps a person's pet tasks in three places: their own tasks, their changes to suggested tasks,
 * and past days. No timer moves the tasks on. Reading the upcoming tasks or the history does it
 * first, through `activeOf`, so the result fits the current day. Most requests that alter a task
 * go through `change`, which looks for it in all three places and merges what a rule returns.
 * Newly computed days go through `startingWith`, which makes the first of them the next reminder.
 */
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

/**
 * An empty list gives no next date, and `upcomingOf` then leaves the task out.
 */
const startingWith = (taskDates: readonly string[]) => ({ taskDates, nextNotificationDate: taskDates[0] });
/**
 * Days in this form sort as text in the order of time, so they can be compared with `<` and `>`.
 */
const today = () => format(new Date(), 'yyyy-MM-dd');
const listed = ({ records }: Person, address: string) => records.list(address) as PetTask[];

/** A past day has no id but that of its task. */
const placeOf = (address: string, { id, notificationDate }: PetTask) =>
  address === HISTORY ? `${address}/${id}-${notificationDate}` : `${address}/${id}`;

/**
 * The address contains the day, such as `drops-2026-03-08`, so storing the same day again replaces
 * it instead of adding a second entry.
 */
const remember = ({ records }: Person, past: readonly PetTask[]) =>
  past.forEach((task) => records.replace(placeOf(HISTORY, task), task));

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
      // After a move no past day remains, so further readings on the same day change nothing.
      if (over.length === 0) continue;
      // Suggestions that aren't active get new days too, but their past days were no real
      // reminders and aren't remembered.
      const told = isDefault && !isActive ? [] : over;
      // `isDone` belongs to the earliest day. If 8 and 9 March are over and the task is done, the
      // 8th is stored as done and the 9th as not done.
      remember(
        person,
        told.map((day) => ({ ...task, notificationDate: day, isDone: isDone && day === over[0] })),
      );
      // Relies on ascending days: the past ones must come first for this to cut off exactly those.
      const ahead = taskDates.slice(over.length);
      // The later of today and the day after the last known one. If the last was 9 March and it's
      // now the 20th, new days are sought from the 20th, not in the past.
      const unknown = [movedDay(taskDates.at(-1)!, 1), now].toSorted().at(-1)!;
      // Fills the list up to the limit: with 3 days ahead, 7 more are requested.
      const days = [...ahead, ...taskDays(task, unknown, DAYS_TOLD - ahead.length)];
      person.records.merge(`${address}/${id}`, { ...startingWith(days), isDone: false });
    }
  }
}

const activeOf = (person: Person) => {
  // Must come before the lists are read, or they would still contain past days.
  moveOn(person);
  return [...listed(person, TASKS), ...defaultsOf(person).filter(({ isActive }) => isActive)];
};

/**
 * Tasks are stored with their own date but returned with that of their reminder. Tasks without further days are left
 * out.
 */
const upcomingOf = (person: Person) =>
  activeOf(person).flatMap((task) => {
    // A task for 10 March with a reminder on the previous day is returned with 9 March. The stored
    // date stays the 10th.
    const day = task.nextNotificationDate;
    return day ? [{ ...task, nextNotificationDate: task.remindOnPreviousDay ? movedDay(day, -1) : day }] : [];
  });

function historyOf(person: Person) {
  // A task that is done appears in the history at once, though it's stored there after its day is
  // over.
  const done = activeOf(person).filter(({ isDone }) => isDone);
  return [
    ...listed(person, HISTORY),
    ...done.map((task) => ({ ...task, notificationDate: task.nextNotificationDate })),
  ];
}

/** Deletes the tasks of a pet, except those that are also for other pets. */
export function forgetPet(person: Person, petId: string | undefined) {
  for (const address of [TASKS, HISTORY]) {
    for (const task of listed(person, address)) {
      const { petIds = [] } = task;
      // Without this check a task for no pet would have an empty rest and be removed below.
      if (!petIds.some((each) => each === petId)) continue;
      const others = petIds.filter((each) => each !== petId);
      if (others.length > 0) person.records.merge(placeOf(address, task), { petIds: others });
      else person.records.remove(placeOf(address, task));
    }
  }
}

/** Updates a task if it exists and `rule` returns changes for it. */
function change(person: Person, id: string | undefined, rule: (task: PetTask) => object | undefined) {
  const lists = { [TASKS]: listed(person, TASKS), [DEFAULTS]: defaultsOf(person), [HISTORY]: listed(person, HISTORY) };
  for (const [address, tasks] of Object.entries(lists)) {
    // The history can hold several days of one task under the same id. The last of them is taken.
    const task = tasks.findLast((each) => each.id === id);
    const changes = task && rule(task);
    // If the rule declines, the search goes on in the next list. `mark` uses this to get from a
    // coming task to its past days.
    if (!changes) continue;
    person.records.merge(placeOf(address, task), changes);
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
  // With the days 10, 11 and 12 the result is 11 and 12, as the 11th isn't doubled. With 10 and 17
  // it is 11 and 17. A day after `endsAt` isn't allowed, and nothing changes then.
  const day = nextNotificationDate && movedDay(nextNotificationDate, 1);
  if (!day || (endsAt && day > endsAt)) return undefined;
  return startingWith([day, ...taskDates.filter((later) => later > day)]);
}

/** Marks the latest reminder. Before the first one the coming day is meant. */
function mark(person: Person, id: string | undefined, status: object) {
  const isOver = ({ notificationDate, nextNotificationDate = '' }: PetTask) =>
    !!notificationDate || nextNotificationDate <= today();
  // If today is the 10th and the next reminder is on the 11th, the task is passed over and its
  // last day in the history is marked. The second search accepts the coming day if there is no
  // such entry.
  const marked = change(person, id, (task) => (isOver(task) ? status : undefined));
  return marked.numberOfRecordsUpdated > 0 ? marked : change(person, id, () => status);
}

/**
 * Without a date the first day is dropped: 10, 11 and 12 become 11 and 12, with the 11th as the
 * next reminder.
 */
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
    // What a request leaves out stays as it was.
    const changed = { ...known, ...body };
    // Skipped or postponed days stay as they are, unless the update changes the task's days.
    const isMoved =
      !known || taskDays(known, today(), DAYS_TOLD).join() !== taskDays(changed, today(), DAYS_TOLD).join();
    // `known` exists if the days aren't moved, since a missing task counts as moved. `isDone`
    // comes from the same source as the days, so new days start as not done and kept days keep
    // their mark.
    const { taskDates, nextNotificationDate, isDone } = isMoved ? withDays(changed) : known;
    const task = { ...changed, taskDates, nextNotificationDate, isDone, id: path.id };
    return { payload: person.records.replace(address, task) };
  },
  deletePetTask({ person, address, path, query }) {
    const task = listed(person, TASKS).find(({ id }) => id === path.id);
    // A repeating task loses its next day and goes on, unless the request asks for all of it.
    if (query.all === 'true' || !task?.frequencyType) person.records.remove(address);
    else change(person, path.id, without());
    return { payload: {} };
  },
  postponePetTask: ({ person, path }) => change(person, path.id, aDayLater),
  skipPetTaskDate: ({ person, path, body }) => change(person, path.id, without(body?.date)),
  updateTaskStatus: ({ person, path, body }) => mark(person, path.id, body),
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
    // Stored like days that have really passed, so that each sample gets an address with its day.
    remember(person, samplePetTaskHistory);
  },
});
