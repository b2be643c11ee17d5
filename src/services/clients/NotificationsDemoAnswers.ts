import { addDays, format, subDays } from 'date-fns';
import { demoAppliances } from '@/appliances/demo/demoAppliances';
import { MultipleModeSelection, type NotificationEntry } from '@/notifications/model/notificationRecords';
import type { PetTask } from '../model/records/PetTask';
import type { DemoAnswers } from '../model/endpoint';
import type { notificationsEndpoints } from '../model/notificationsEndpoints';
import { sampleHistory } from './sampleNotices';

const addressOf = (type: string) =>
  demoAppliances.find(({ model }) => model.record.applianceTypeName === type)?.macAddress;

/** What is read or deleted stays so until the app is started again. */
let history: NotificationEntry[] = sampleHistory(addressOf);

const present = () => ({ payload: { history } });
const markAsRead = (isMeant: (date: string) => boolean) => {
  history = history.map((notice) => (isMeant(notice.date) ? { ...notice, readed: true } : notice));
  return present();
};
const takeOut = (ids: readonly string[]) => {
  history = history.filter(({ date }) => !ids.includes(date));
  return present();
};

const day = (daysAhead: number) => format(addDays(new Date(), daysAhead), 'yyyy-MM-dd');
const category = (name: string) => `PET.TASK_CATEGORY.${name}`;
const upcoming: PetTask[] = [
  {
    id: 'demo-vaccine',
    taskName: 'Booster for Luna',
    category: category('VACCINE_TRACKER'),
    startDate: day(12),
    taskTime: '10:30',
    nextNotificationDate: day(12),
    taskDates: [day(12)],
    isDone: false,
  },
  {
    id: 'demo-brushing',
    taskName: 'Brush Milo',
    category: category('GROOMING'),
    frequencyType: 'WEEKLY',
    startDate: day(2),
    taskTime: '18:00',
    nextNotificationDate: day(2),
    taskDates: [day(2), day(9), day(16)],
    isDone: false,
  },
];
const defaults = ['GROOMING', 'CLEANING'].map((name): PetTask => ({
  id: `default-${name}`,
  taskName: `PET.DEFAULT_TASKS_TITLE.${name}`,
  description: `PET.DEFAULT_TASKS_DESCRIPTION.${name}`,
  category: category(name),
  isDefault: true,
  isActive: name === 'GROOMING',
}));
const done = {
  ...upcoming[1]!,
  id: 'demo-brushed',
  isDone: true,
  notificationDate: subDays(new Date(), 5).toISOString(),
};
const oneUpdated = () => ({ numberOfRecordsUpdated: 1 });

export const notificationsDemoAnswers: DemoAnswers<typeof notificationsEndpoints> = {
  retrieveNotifications: present,
  retrieveNotification: present,
  setAsReadNotification: (id) => markAsRead((date) => date === id),
  setNotificationsAsRead: ({ ids }) => markAsRead((date) => ids.includes(date)),
  setAllNotificationsAsRead: () => markAsRead(() => true),
  updateNotificationList: ({ actionType, ids }) =>
    actionType === MultipleModeSelection.DELETE ? takeOut(ids) : markAsRead((date) => ids.includes(date)),
  deleteNotification: ({ ids }) => takeOut(ids),
  retrieveAutodoseStatus: () => ({ enabled: true }),
  retrieveProactiveTemperatureHabitsMode: () => ({ command: { status: 'AUTO', scheduledLocalTimeForCron: '17:30' } }),

  retrieveUpcomingPetTasks: () => ({ payload: upcoming }),
  retrieveDefaultPetTasks: () => ({ payload: defaults }),
  retrievePetTasksHistory: () => ({ payload: [done] }),
  postponePetTask: oneUpdated,
  skipPetTaskDate: oneUpdated,
  updateTaskStatus: oneUpdated,
  updateTaskSettings: oneUpdated,
};
