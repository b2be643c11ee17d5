/*
 * Describes calls as rows of a table, which `endpoints` takes as a whole. A row joins the method,
 * the types of arguments and result, the path, and options for the demo, the form of the answer or
 * what a change drops. Parts of a path such as ":id" stand for arguments; where these have to be
 * divided between path and body, `request` does it. Rows for pet tasks and for the carbon filter
 * name another service.
 */
import type {
  MultipleModeSelection,
  NotificationHistory,
  NotificationSettings,
} from '@/notifications/model/notificationRecords';
import type { DeviceToken } from './records/DeviceToken';
import type { PetTask } from './records/PetTask';
import { endpoints, type Body, type QueryParams } from './endpoint';
import {
  aList,
  aRecord,
  get,
  inDemo,
  keptFor,
  listIn,
  notInDemo,
  patch,
  post,
  put,
  remove,
  whole,
  type Done,
} from './rows';

/**
 * The notices that one request marks, changes or deletes together.
 */
type Ids = { ids: readonly string[] };
/**
 * Also the declared result of the calls that mark or delete notices, not just of those that read
 * them.
 */
type History = Body<NotificationHistory>;
/**
 * The count is optional, so a caller must not take a missing one for zero.
 */
type Updated = { numberOfRecordsUpdated?: number };

/** The demo has no settings: the observable neither emits nor completes. */
const silentInDemo = { demo: 'never' } as const;
/**
 * Sends the rows for pet tasks to version 3 of the pet service. With nothing configured,
 * `addressOf` makes "pet/v3/" of these two, below the API's URL. `as const` keeps "pet" a literal
 * type; as a plain string it wouldn't fit `ServiceKey`.
 */
const ofPets = { service: 'pet', version: 'v3', ...inDemo } as const;

/** The notifications service: the person's notices and their settings, and what pets need. */
export const notificationsEndpoints = endpoints({
  retrieveNotifications: get<(params?: QueryParams) => History>('history', listIn('history'), inDemo),
  retrieveNotification: get<(id: string, params?: QueryParams) => History>('history/:id', listIn('history'), inDemo),
  /** Drops nothing: the history may be that of years, and the store knows what was read. */
  setAsReadNotification: put<(id: string) => History>('history/:id', inDemo, { drops: [] }),
  setNotificationsAsRead: post<(notices: Ids) => History>('history/read-many', inDemo),
  setAllNotificationsAsRead: post<() => History>('history/read-all', inDemo),
  updateNotificationList: post<(change: Ids & { actionType: MultipleModeSelection }) => History>(
    'update-history-list',
    inDemo,
  ),
  deleteNotification: post<(notices: Ids) => History>('history/remove-many', inDemo),
  retrieveNotificationSettings: get<(params?: QueryParams) => Body<NotificationSettings>>(
    'settings',
    aRecord,
    keptFor(0),
    silentInDemo,
  ),
  setNotificationSetting: post<(settings: NotificationSettings, params?: QueryParams) => Body<NotificationSettings>>(
    'settings',
    silentInDemo,
    { drops: 'settings', request: (settings, params) => ({ body: settings, params }) },
  ),

  /** The cloud has to forget whose token it was before: one phone may have several people, one after the other. */
  registerPushToken: post<(device: DeviceToken) => Done>('push-tokens', notInDemo),
  removePushToken: post<(device: Pick<DeviceToken, 'token'>) => Done>('push-tokens/remove', notInDemo),

  clearCarbonFilter: put<(of: { macAddress: string; parameters: object }) => Done>('appliance/:macAddress', {
    service: 'commands',
    // The address goes into the path and `parameters` alone becomes the body: `{ macAddress: 'a',
    // parameters: { x: 1 } }` puts `{ x: 1 }` to "appliance/a".
    request: ({ macAddress, parameters }) => ({ path: { macAddress }, body: parameters }),
  }),
  clearFilterCleaningCount: post<(macAddress: string) => Done>('filter-cleaning/:macAddress/reset', inDemo),
  retrieveAutodoseStatus: get<(macAddress: string) => { enabled?: boolean }>('autodose/:macAddress', inDemo),
  updateAutodoseStatus: put<(status: { macAddress: string; enabled: boolean }) => Done>(
    'autodose/:macAddress',
    inDemo,
    whole,
  ),
  retrieveProactiveTemperatureHabitsMode: get<
    (macAddress: string) => { command?: { scheduledLocalTimeForCron?: string; status?: string } }
  >('proactive-temperature/:macAddress/habits', inDemo),
  setProactiveTemperatureHabitsMode: put<
    (mode: { macAddress: string; status: string; scheduledLocalTimeForCron?: string; timezoneOffset: number }) => Done
  >('proactive-temperature/:macAddress/habits', inDemo),

  retrieveUpcomingPetTasks: get<() => Body<PetTask[]>>('pet-tasks', ofPets, aList),
  retrieveDefaultPetTasks: get<() => Body<PetTask[]>>('pet-tasks/default', ofPets, aList),
  retrievePetTasksHistory: get<() => Body<PetTask[]>>('pet-tasks/history', ofPets, aList),
  addPetTask: post<(task: Omit<PetTask, 'id'>) => Done>('pet-tasks', ofPets),
  updatePetTask: put<(id: string, task: Omit<PetTask, 'id'>) => Done>('pet-tasks/:id', ofPets),
  deletePetTask: remove<(id: string, deleteAll: boolean) => Done>('pet-tasks/:id?all=:deleteAll', ofPets),
  postponePetTask: post<(id: string) => Updated>('pet-tasks/:id/postpone', ofPets),
  skipPetTaskDate: post<(skipped: { id: string; date?: string }) => Updated>('pet-tasks/:id/skip', ofPets),
  updateTaskStatus: patch<(id: string, isDone: boolean) => Updated>('pet-tasks/:id', ofPets, {
    // The bare boolean needs a name in the body: `('7', true)` patches "pet-tasks/7" with `{
    // isDone: true }`. False is sent as well, which takes the mark back.
    request: (id, isDone) => ({ path: { id }, body: { isDone } }),
  }),
  updateTaskSettings: patch<(id: string, isActive: boolean) => Updated>('pet-tasks/default/:id', ofPets, {
    // Divides the arguments as `updateTaskStatus` does, but the path lies below "default": `('7',
    // false)` patches "pet-tasks/default/7" with `{ isActive: false }`.
    request: (id, isActive) => ({ path: { id }, body: { isActive } }),
  }),
});
