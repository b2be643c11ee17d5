import { MultipleModeSelection, type NotificationEntry } from '@/notifications/model/notificationRecords';
import { notificationsDemoAnswers as demo } from '@/services/clients/NotificationsDemoAnswers';
import { notificationsEndpoints } from '@/services/model/notificationsEndpoints';
import type { PetTask } from '@/services/model/records/PetTask';
import type { Person } from '../accounts/Person';
import { kept, merged, payloadOf, saved } from '../api/answers';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';

const HISTORY = 'api/notifications/history';
const historyOf = ({ records }: Person) => ({
  payload: { history: (records.list(HISTORY) as NotificationEntry[]).toReversed() },
});

function markAsRead(person: Person, ids: readonly string[]) {
  for (const { id = '' } of historyOf(person).payload.history)
    if (ids.includes(id)) person.records.merge(`${HISTORY}/${id}`, { readed: true });
  return historyOf(person);
}
function takeOut(person: Person, ids: readonly string[]) {
  for (const id of ids) person.records.remove(`${HISTORY}/${id}`);
  return historyOf(person);
}

const TASKS = 'api/pet/v3/pet-tasks';
const tasksOf = ({ records }: Person) => records.list(TASKS) as PetTask[];
const withNextDate = (task: PetTask) => ({
  nextNotificationDate: task.startDate?.slice(0, 10),
  isDone: false,
  ...task,
});

/** Changes a task, if there is such a one. */
function change(person: Person, address: string, changes: object | undefined) {
  if (!changes || !person.records.read(address)) return { numberOfRecordsUpdated: 0 };
  person.records.merge(address, changes);
  return { numberOfRecordsUpdated: 1 };
}

/** Goes on to the next of the task's days. */
function toNextDate(person: Person, id: string | undefined) {
  const [, ...taskDates] = tasksOf(person).find((task) => task.id === id)?.taskDates ?? [];
  return change(person, `${TASKS}/${id}`, { taskDates, nextNotificationDate: taskDates[0] });
}

const handlers: Handlers<typeof notificationsEndpoints> = {
  retrieveNotifications: ({ person }) => historyOf(person),
  retrieveNotification: ({ person, path }) => ({
    payload: { history: historyOf(person).payload.history.filter(({ id }) => id === path.id) },
  }),
  setAsReadNotification: ({ person, path }) => markAsRead(person, [path.id!]),
  setNotificationsAsRead: ({ person, body }) => markAsRead(person, body.ids),
  setAllNotificationsAsRead: ({ person }) =>
    markAsRead(
      person,
      historyOf(person).payload.history.map(({ id = '' }) => id),
    ),
  updateNotificationList: ({ person, body: { actionType, ids } }) =>
    (actionType === MultipleModeSelection.DELETE ? takeOut : markAsRead)(person, ids),
  deleteNotification: ({ person, body }) => takeOut(person, body.ids),
  setNotificationSetting: merged(),
  retrieveAutodoseStatus: saved('', { enabled: true }),
  updateAutodoseStatus: kept(),

  retrieveUpcomingPetTasks: ({ person }) => ({ payload: tasksOf(person).filter(({ isDefault }) => !isDefault) }),
  retrieveDefaultPetTasks: ({ person }) => ({
    payload: (demo.retrieveDefaultPetTasks?.()?.payload ?? []).map((task) =>
      Object.assign({}, task, person.records.read(`${TASKS}/default/${task.id}`)),
    ),
  }),
  retrievePetTasksHistory: ({ person }) => ({ payload: tasksOf(person).filter(({ isDone }) => isDone) }),
  addPetTask: ({ person, address, body }) => ({ payload: person.records.add(address, withNextDate(body)) }),
  updatePetTask: merged(),
  postponePetTask: ({ person, path }) => toNextDate(person, path.id),
  skipPetTaskDate: ({ person, path }) => toNextDate(person, path.id),
  updateTaskStatus: ({ person, address, body }) => change(person, address, body),
  updateTaskSettings({ person, address, body }) {
    person.records.merge(address, body);
    return { numberOfRecordsUpdated: 1 };
  },
};

export const feature: Feature = () => ({
  clients: [serve('notifications', notificationsEndpoints, handlers, demo)],
  furnishHome({ person, isLivedIn }, appliances) {
    if (!isLivedIn) return;
    const history: NotificationEntry[] = payloadOf(demo.retrieveNotifications?.()).history;
    const senders = ['WD', 'DW', 'REF'].map((type) =>
      appliances.find(({ record }) => record.applianceTypeName === type),
    );
    const own = history.map((notice, index) => ({
      ...notice,
      id: notice.date,
      macAddress: senders[index]?.macAddress,
    }));
    person.records.addAll('api/notifications/history', own.toReversed());
  },
});
