/*
 * Persists the last change of a temperature's direction and copies it into the slice. The two
 * epics form a chain: setting writes the entry and then emits the retrieve action, whose epic
 * reads the entry and emits the store action. The retrieve action can also be dispatched alone, to
 * load what an earlier write left.
 */
import { map } from 'rxjs';
import { AsyncStorageKeys } from '@/app/core/AsyncStorageKeys';
import { defineEpic } from '@/app/core/defineEpic';
import { ObservableStorage } from '@/app/core/ObservableStorage';
import type { TemperatureChange } from './model/TemperatureDirection';
import { refrigeratorSlice } from './state/refrigeratorSlice';

const { actions } = refrigeratorSlice;
/**
 * Both epics need the same key, or the read after a write would miss it.
 */
const KEY = AsyncStorageKeys.TEMPERATURE_DIRECTION;

/** Reloads the storage after each write, so that the slice always has the stored values. */
export const temperatureDirectionEpics = [
  defineEpic(
    'setTemperatureDirectionEpic',
    actions.setTemperatureDirection,
    'latest',
    ({ payload: { direction, timeStamp } }) =>
      ObservableStorage.getInstance()
        .setItem(KEY, { direction, timeStamp })
        .pipe(map(() => actions.retrieveTemperatureDirection())),
    { failureText: 'Uncaught error in epic setTemperatureDirection:' },
  ),

  defineEpic(
    'retrieveTemperatureDirectionEpic',
    actions.retrieveTemperatureDirection,
    'latest',
    () =>
      ObservableStorage.getInstance()
        .getItem<TemperatureChange>(KEY, true)
        .pipe(map((change) => actions.storeTemperatureDirection(change))),
    { failureText: 'Uncaught error in epic retrieveTemperatureDirectionEpic:' },
  ),
];
