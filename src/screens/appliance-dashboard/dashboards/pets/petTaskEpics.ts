/*
 * Reads and changes pet tasks through the notifications service. Some answers arrive without an
 * HTTP error although nothing was changed, so adding and editing must return status 200, and
 * postponing, skipping and switching must report an updated record. Changes go through
 * `petChangeEpic`, which sets the error flag, and a successful one reloads the upcoming tasks
 * instead of working out the new list here.
 */
import { tap, type Observable } from 'rxjs';
import { isoDay } from '@/app/core/dates';
import { changeStored } from '@/app/frame/changeStored';
import { requestEpic } from '@/app/frame/requestEpic';
import { refusal } from '@/services/HttpFailure';
import { httpClients } from '@/services/httpClients';
import type { Answer } from '@/services/model/endpoint';
import { onItsOwnDay } from './model/petTaskDates';
import { petChangeEpic } from './petChangeEpic';
import { petsSlice } from './state/petsSlice';

const { actions, selectors } = petsSlice;
const client = httpClients.notificationsMicroService;

const reload = actions.retrieveUpcomingPetTasks;
const loaded = () => actions.setPetTasksLoading(false);

/** Turns responses that report a refusal without an HTTP error into failures. */
const demanding =
  (isAgreed: (answer: Answer<{ numberOfRecordsUpdated?: number }>) => boolean) =>
  <Data extends object>(request: Observable<Answer<Data>>) =>
    request.pipe(
      tap((answer) => {
        // Throwing inside `tap` makes the request fail, so `onFailure` runs instead of `store`. An
        // agreed answer passes on unchanged.
        if (!isAgreed(answer)) throw refusal('The service has not changed the task');
      }),
    );
const saving = demanding(({ status }) => status === 200);
/**
 * A missing count is taken as 0 and so as a refusal.
 */
const changing = demanding(({ data }) => (data.numberOfRecordsUpdated ?? 0) > 0);

export const petTaskEpics = [
  requestEpic('retrieveUpcomingPetTasksEpic', {
    on: reload,
    call: () => client.retrieveUpcomingPetTasks(),
    store: ({ payload }) => [actions.storeUpcomingPetTasks(payload), loaded()],
    onFailure: () => [loaded()],
  }),

  requestEpic('retrieveDefaultPetTasksEpic', {
    on: actions.retrieveDefaultPetTasks,
    call: () => client.retrieveDefaultPetTasks(),
    // An empty or missing list is not stored, so default tasks that have already come remain.
    store: ({ payload }) => [...(payload?.length ? [actions.storeDefaultPetTasks(payload)] : []), loaded()],
    onFailure: () => [loaded()],
  }),

  requestEpic('retrievePetTasksHistoryEpic', {
    on: actions.retrievePetTasksHistory,
    call: () => client.retrievePetTasksHistory(),
    store: ({ payload }) => actions.storePetTasksHistory(payload),
    // The slice decides what this means: a history that was loaded before stays ready.
    onFailure: () => [actions.taskHistoryFailed()],
  }),

  petChangeEpic('addPetTaskEpic', {
    on: actions.addPetTask,
    // A new task is sent without an id; the reload brings the one it has at the service.
    call: ({ id: _id, ...task }) => saving(client.addPetTask(task)),
    store: () => [reload()],
    onFailure: () => [loaded()],
  }),

  petChangeEpic('updatePetTaskEpic', {
    on: actions.editPetTask,
    call: ({ id, ...task }) => saving(client.updatePetTask(id, task)),
    store: () => [reload()],
    onFailure: () => [loaded()],
  }),

  petChangeEpic('deletePetTaskEpic', {
    on: actions.deletePetTask,
    call: ({ id, deleteAll }) => client.deletePetTask(id, deleteAll),
    store: () => [reload()],
    failureText: 'deletePetTaskEpic: ',
  }),

  petChangeEpic('postponePetTaskEpic', {
    on: actions.postponePetTask,
    // It's about the day in sight: another phone may have postponed the task, or an earlier press whose answer was lost.
    call(id, state) {
      // Compares ids as strings, because the service may send numbers while the store holds
      // strings.
      const dayIn = (tasks: readonly { id: string | number; nextNotificationDate?: string }[]) =>
        isoDay(tasks.find((task) => String(task.id) === id)?.nextNotificationDate ?? '');
      // Taken from the state before the tasks are read again, so it is the day the user was
      // looking at.
      const day = dayIn(selectors.getPetTasks(state));
      // If the task is shown for 1 May but the service already has 2 May, the days differ, the
      // result is undefined and no postponement is sent. The fresh tasks need `onItsOwnDay` first,
      // or one with a reminder on the previous day would seem to be a day early.
      return changeStored(
        client.retrieveUpcomingPetTasks(),
        ({ payload }) => (dayIn(payload.map(onItsOwnDay)) === day ? id : undefined),
        (shown) => changing(client.postponePetTask(shown)),
      );
    },
    // Reloads the tasks too, as only the service computes their later dates.
    store: (_, id) => [actions.setPostponedPetTask(id), reload()],
  }),

  petChangeEpic('skipPetTaskDateEpic', {
    on: actions.skipPetTaskDate,
    call: (skipped) => changing(client.skipPetTaskDate(skipped)),
    store: () => [reload()],
  }),

  petChangeEpic('updatePetTaskActiveStatusEpic', {
    on: actions.updatePetTaskActiveStatus,
    call: ({ id, newStatus }) => changing(client.updateTaskStatus(id, newStatus)),
    // Marks the task at once, so the list needn't wait for the reload. The history is read as
    // well, since a task that is done appears there.
    store: (_, { id, newStatus }) => [
      actions.updatePetTask({ id, data: { isDone: newStatus } }),
      // Reloads the tasks, as the response to an earlier request may overwrite this change.
      reload(),
      actions.retrievePetTasksHistory(),
    ],
    // Replaces the default, which would read the pets but not the history.
    rereads: () => [reload(), actions.retrievePetTasksHistory()],
  }),

  petChangeEpic('updatePetTaskSettingsEpic', {
    on: actions.updatePetTaskSettings,
    call: ({ id, newStatus }) => changing(client.updateTaskSettings(id, newStatus)),
    // The switch affects two lists: the default task is updated in place, while the upcoming tasks
    // are shown as loading until `reload` ends that state.
    store: (_, { id, newStatus }) => [
      actions.updatePetTaskDefault({ id, data: { isActive: newStatus } }),
      actions.setPetTasksLoading(true),
      reload(),
    ],
    rereads: () => [actions.retrieveDefaultPetTasks(), reload()],
  }),
];
