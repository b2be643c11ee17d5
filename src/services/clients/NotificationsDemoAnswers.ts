/*
 * Answers the notification service's calls in the demo, including those for pet tasks. The notices
 * are kept in one history per session, so a notice that is read or deleted stays so until the
 * session ends. Each change replaces the history and returns the new one. Pet tasks come from
 * fixed samples, and changes to them are only confirmed.
 */
import { perSession } from '@/app/core/untilSessionEnds';
import { demoAppliances } from '@/appliances/demo/demoAppliances';
import { MultipleModeSelection } from '@/notifications/model/notificationRecords';
import type { DemoAnswers } from '../model/endpoint';
import type { notificationsEndpoints } from '../model/notificationsEndpoints';
import { inWords } from './inWords';
import { sampleHistory } from './sampleNotices';
import { sampleDefaultTasks, samplePetTaskHistory, samplePetTasks } from './samplePetTasks';

/**
 * Undefined if the demo has no appliance of this type; with several, the first one counts.
 */
const addressOf = (type: string) =>
  demoAppliances.find(({ model }) => model.record.applianceTypeName === type)?.macAddress;

const notices = perSession(() => ({ history: sampleHistory(addressOf) }));

/**
 * The copy keeps an answer already given as it was: a later change sets history on the kept
 * object, not on the copy.
 */
const present = () => ({ payload: { ...notices() } });
/**
 * Makes new notice objects instead of changing the old ones, so lists returned earlier keep their
 * state.
 */
const markAsRead = (isMeant: (date: string) => boolean) => {
  const kept = notices();
  kept.history = kept.history.map((notice) => (isMeant(notice.date) ? { ...notice, readed: true } : notice));
  return present();
};
/**
 * The date serves as the id, so notices with the same date are removed together.
 */
const takeOut = (ids: readonly string[]) => {
  const kept = notices();
  kept.history = kept.history.filter(({ date }) => !ids.includes(date));
  return present();
};

const oneUpdated = () => ({ numberOfRecordsUpdated: 1 });

/**
 * Both retrieve calls return the whole history, whatever id is asked for.
 */
export const notificationsDemoAnswers: DemoAnswers<typeof notificationsEndpoints> = {
  retrieveNotifications: present,
  retrieveNotification: present,
  setAsReadNotification: (id) => markAsRead((date) => date === id),
  setNotificationsAsRead: ({ ids }) => markAsRead((date) => ids.includes(date)),
  setAllNotificationsAsRead: () => markAsRead(() => true),
  // Any action other than DELETE marks the notices as read.
  updateNotificationList: ({ actionType, ids }) =>
    actionType === MultipleModeSelection.DELETE ? takeOut(ids) : markAsRead((date) => ids.includes(date)),
  deleteNotification: ({ ids }) => takeOut(ids),
  retrieveAutodoseStatus: () => ({ enabled: true }),
  retrieveProactiveTemperatureHabitsMode: () => ({ command: { status: 'AUTO', scheduledLocalTimeForCron: '17:30' } }),

  retrieveUpcomingPetTasks: () => ({
    payload: [...inWords(samplePetTasks), ...sampleDefaultTasks.filter(({ isActive }) => isActive)],
  }),
  retrieveDefaultPetTasks: () => ({ payload: sampleDefaultTasks }),
  retrievePetTasksHistory: () => ({ payload: inWords(samplePetTaskHistory) }),
  postponePetTask: oneUpdated,
  skipPetTaskDate: oneUpdated,
  updateTaskStatus: oneUpdated,
  updateTaskSettings: oneUpdated,
};
