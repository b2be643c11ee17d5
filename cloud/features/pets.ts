import { addDays, format, parseISO } from 'date-fns';
import { notificationsDemoAnswers as demo } from '@/services/clients/NotificationsDemoAnswers';
import { utilityDemoAnswers } from '@/services/clients/UtilityDemoAnswers';
import { notificationsEndpoints } from '@/services/model/notificationsEndpoints';
import type { PetTask } from '@/services/model/records/PetTask';
import { utilityEndpoints } from '@/services/model/utilityEndpoints';
import type { Person } from '../accounts/Person';
import { merged, payloadOf } from '../api/answers';
import { publish } from '../api/assets';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';

const PETS = 'api/pet/v3/pet';
const TASKS = 'api/pet/v3/pet-tasks';

const moved = (day: string, days: number) => format(addDays(parseISO(day), days), 'yyyy-MM-dd');
const tasksOf = ({ records }: Person) => records.list(TASKS) as PetTask[];

/** A task is kept by its own day, and told by that of its reminder. One whose days are over isn't upcoming. */
const upcomingOf = (person: Person) =>
  tasksOf(person).flatMap((task) => {
    const day = task.nextNotificationDate;
    return day ? [{ ...task, nextNotificationDate: task.remindOnPreviousDay ? moved(day, -1) : day }] : [];
  });

const historyOf = (person: Person) => tasksOf(person).filter(({ isDone }) => isDone);

/** Changes a task, if there is such a one and the rule has a change for it. */
function change(person: Person, id: string | undefined, rule: (task: PetTask) => object | undefined) {
  const task = tasksOf(person).find((each) => each.id === id);
  const changes = task && rule(task);
  if (changes) person.records.merge(`${TASKS}/${id}`, changes);
  return { numberOfRecordsUpdated: changes ? 1 : 0 };
}

const startingWith = (taskDates: readonly string[]) => ({ taskDates, nextNotificationDate: taskDates[0] });

function aDayLater({ nextNotificationDate, taskDates = [], endsAt }: PetTask) {
  const day = nextNotificationDate && moved(nextNotificationDate, 1);
  if (!day || (endsAt && day > endsAt)) return undefined;
  return startingWith([day, ...taskDates.filter((later) => later > day)]);
}

const taskHandlers: Handlers<typeof notificationsEndpoints> = {
  retrieveUpcomingPetTasks: ({ person }) => ({ payload: upcomingOf(person) }),
  retrieveDefaultPetTasks: ({ person }) => ({
    payload: (demo.retrieveDefaultPetTasks?.()?.payload ?? []).map((task) =>
      Object.assign({}, task, person.records.read(`${TASKS}/default/${task.id}`)),
    ),
  }),
  retrievePetTasksHistory: ({ person }) => ({ payload: historyOf(person) }),
  addPetTask: ({ person, address, body }) => ({
    payload: person.records.add(address, {
      nextNotificationDate: body.startDate?.slice(0, 10),
      isDone: false,
      ...body,
    }),
  }),
  updatePetTask: merged(),
  postponePetTask: ({ person, path }) => change(person, path.id, aDayLater),
  skipPetTaskDate: ({ person, path, body }) =>
    change(person, path.id, ({ taskDates = [] }) =>
      startingWith(taskDates.filter((day) => day !== (body?.date ?? taskDates[0]))),
    ),
  updateTaskStatus: ({ person, path, body }) => change(person, path.id, () => body),
  updateTaskSettings({ person, address, body }) {
    person.records.merge(address, body);
    return { numberOfRecordsUpdated: 1 };
  },
};

const photoHandlers: Handlers<typeof utilityEndpoints> = {
  uploadPetPhoto: async ({ headers, body }) => ({ url: await publish(body.get('image'), `http://${headers.host}`) }),
};

export const feature: Feature = () => ({
  clients: [
    serve('notifications', notificationsEndpoints, taskHandlers),
    serve('commands', utilityEndpoints, photoHandlers),
  ],
  homeModules: {
    pets: ({ person }) => person.records.list(PETS),
    petTasks: ({ person }) => upcomingOf(person),
    petTasksHistory: ({ person }) => historyOf(person),
  },
  furnishHome({ person, isLivedIn }) {
    if (!isLivedIn) return;
    person.records.addAll(PETS, utilityDemoAnswers.retrievePetData?.());
    person.records.addAll(TASKS, payloadOf(demo.retrieveUpcomingPetTasks?.()));
  },
});
