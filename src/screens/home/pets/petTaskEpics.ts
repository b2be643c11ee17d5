/*
 * Carries the requests about pet tasks to the notifications service. Some answers refuse a change
 * without an error status, so `saving` and `changing` turn these into errors before anything is
 * stored. After a success the upcoming tasks are either read again or patched in the store,
 * depending on the change. Most failures end in `errorOnUpdate`, while the loading flag is turned
 * off by `loaded`.
 */
import { concat, map, mergeMap, of, tap, timer, type Observable } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { requestEpic } from '@/app/frame/requestEpic';
import { httpClients } from '@/services/httpClients';
import type { Answer } from '@/services/model/endpoint';
import { petsSlice } from './state/petsSlice';

const { actions } = petsSlice;
const client = httpClients.notificationsMicroService;

/**
 * After a task is added the list is read at once, and `errorOnUpdate` is reset only this much
 * later.
 */
const ERROR_CLEARED_AFTER_MS = 1500;

const reload = actions.retrieveUpcomingPetTasks;
const loaded = () => actions.setPetTasksLoading(false);
const succeeded = () => actions.setErrorOnUpdate(false);
const failed = () => [actions.setErrorOnUpdate(true)];

/** The service has ways to say no without an error status. */
const demanding =
  (isAgreed: (answer: Answer<{ numberOfRecordsUpdated?: number }>) => boolean) =>
  <Data extends object>(request: Observable<Answer<Data>>) =>
    request.pipe(
      tap((answer) => {
        // Throwing inside `tap` makes the answer an error of the stream, so the success actions
        // are skipped.
        if (!isAgreed(answer)) throw new Error('The service has not changed the task');
      }),
    );
/**
 * Exactly 200 counts; even a 201 would be a failure.
 */
const saving = demanding(({ status }) => status === 200);
/**
 * A missing count is taken as 0, and so as a failure.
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
    // An empty or missing list leaves the stored default tasks as they are.
    store: ({ payload }) => (payload?.length ? actions.storeDefaultPetTasks(payload) : undefined),
  }),

  requestEpic('retrievePetTasksHistoryEpic', {
    on: actions.retrievePetTasksHistory,
    call: () => client.retrievePetTasksHistory(),
    store: ({ payload }) => actions.storePetTasksHistory(payload),
  }),

  defineEpic(
    'addPetTaskEpic',
    actions.addPetTask,
    'latest',
    ({ payload: { id: _id, ...task } }) =>
      untilSessionEnds(
        saving(client.addPetTask(task)).pipe(
          mergeMap(() => concat(of(reload()), timer(ERROR_CLEARED_AFTER_MS).pipe(map(succeeded)))),
        ),
      ),
    { onFailure: () => [loaded(), ...failed()] },
  ),

  requestEpic('updatePetTaskEpic', {
    on: actions.editPetTask,
    call: ({ id, ...task }) => saving(client.updatePetTask(id, task)),
    store: () => reload(),
    // Turns off the loader without setting `errorOnUpdate`, unlike a failed add.
    onFailure: () => [loaded()],
  }),

  requestEpic('deletePetTaskEpic', {
    on: actions.deletePetTask,
    call: ({ id, deleteAll }) => client.deletePetTask(id, deleteAll),
    store: () => reload(),
    failureText: 'deletePetTaskEpic: ',
  }),

  requestEpic('postponePetTaskEpic', {
    on: actions.postponePetTask,
    call: (id) => changing(client.postponePetTask(id)),
    // The task is moved in the store by its id, without another read.
    store: (_, id) => [actions.setPostponedPetTask(id), succeeded()],
    onFailure: failed,
  }),

  requestEpic('skipPetTaskDateEpic', {
    on: actions.skipPetTaskDate,
    call: (skipped) => changing(client.skipPetTaskDate(skipped)),
    // The date after a skipped one comes from the service, hence the new read.
    store: () => [succeeded(), reload()],
    onFailure: failed,
  }),

  requestEpic('updatePetTaskActiveStatusEpic', {
    on: actions.updatePetTaskActiveStatus,
    call: ({ id, newStatus }) => changing(client.updateTaskStatus(id, newStatus)),
    store: (_, { id, newStatus }) => [succeeded(), actions.updatePetTask({ id, data: { isDone: newStatus } })],
    onFailure: failed,
  }),

  requestEpic('updatePetTaskSettingsEpic', {
    on: actions.updatePetTaskSettings,
    call: ({ id, newStatus }) => changing(client.updateTaskSettings(id, newStatus)),
    // The default task is patched here, as only the upcoming tasks are read again. Loading is
    // turned on before `reload`, whose answer or failure turns it off.
    store: (_, { id, newStatus }) => [
      succeeded(),
      actions.updatePetTaskDefault({ id, data: { isActive: newStatus } }),
      actions.setPetTasksLoading(true),
      reload(),
    ],
    onFailure: failed,
  }),
];
