/*
 * Wraps `requestEpic` for changes to pets and tasks, so that they all report their outcome through
 * the same error flag. The caller's own actions come first and the flag last.
 */
import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { requestEpic, type RequestRow } from '@/app/frame/requestEpic';
import { petsSlice } from './state/petsSlice';

const { setErrorOnUpdate, retrievePetData, retrieveUpcomingPetTasks } = petsSlice.actions;

interface ChangeRow<Payload, Data> extends Omit<RequestRow<Payload, Data>, 'store' | 'onFailure'> {
  store: (data: Data, payload: Payload, state: AppState) => readonly Action[];
  onFailure?: (payload: Payload) => readonly Action[];
}

/** A request that changes a pet or a task. It stores whether that has succeeded. */
export const petChangeEpic = <Payload, Data>(name: string, { store, onFailure, ...row }: ChangeRow<Payload, Data>) =>
  requestEpic<Payload, Data>(name, {
    order: 'sideBySide',
    // These defaults stand before `...row`, so a row can replace them, as the epics for adding and
    // editing a pet do with `order`.
    rereads: () => [retrievePetData(), retrieveUpcomingPetTasks()],
    ...row,
    store: (data, payload, state) => [...store(data, payload, state), setErrorOnUpdate(false)],
    onFailure: (_, payload) => [...(onFailure?.(payload) ?? []), setErrorOnUpdate(true)],
  });
