import type { Action } from '@reduxjs/toolkit';
import { asapScheduler, race, subscribeOn, switchMap } from 'rxjs';
import { held } from '@/app/core/held';
import { whenState } from '@/app/core/whenState';
import { changeStored } from '@/app/frame/changeStored';
import { unlessChanged } from '@/app/frame/unlessChanged';
import { httpClients } from '@/services/httpClients';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { newWine, preparedWine, type EditedWine } from '../model/preparedWine';
import { wholeWine } from '../model/wholeWine';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { cellarEpic, type CellarRow } from './cellarEpic';

const { actions } = wineCellarSlice;
const { winecellarMicroservice: client } = httpClients;

/** Reloads the latest entries of the history, bypassing the cache. */
const newestActivities = (macAddress: string) =>
  actions.retrieveAllActivities({
    macAddress,
    offset: 0,
    limit: 20,
    sort: { sortType: 'desc', sortBy: 'date' },
    ignoreCache: true,
  });
/** Stores the changed wine. If the response doesn't have it, the list is read again. */
const storeWith =
  (store: (wine: WineBottle, macAddress: string) => Action) =>
  ({ payload: wine }: { payload?: WineBottle }, macAddress: string) => [
    wine ? store(wine, macAddress) : actions.retrieveAllWines(macAddress),
    newestActivities(macAddress),
  ];
const stored = storeWith((wine) => actions.updateBottle(wine));

/** The service only replaces a wine as a whole. It's read alone, as a large cellar's list may not come in time. */
const changeWine = (macAddress: string, id: string, change: (wine: WineBottle) => EditedWine) =>
  changeStored(
    // A bottle that is drunk meanwhile would come back.
    unlessChanged(client.getSingleBottle({ macAddress, id })),
    ({ payload: known }) =>
      Object.keys(known ?? {}).length > 0 ? preparedWine(change(wholeWine({ ...known, id }))) : undefined,
    (data) => client.editBottle({ macAddress, data }),
  );

/**
 * Emits once no other change of a wine is under way: the whole wine, as it was before that one, would undo it. The caller's
 * own change is counted a moment after it has begun.
 */
const whenAlone = race(
  whenState((state) => wineCellarSlice.select(state).pendingChanges <= 1),
  held(20_000),
).pipe(subscribeOn(asapScheduler));

type BottleRow<Payload, Body> = Omit<CellarRow<Payload, Body>, 'loader' | 'rereads'>;

/** Not 'latest', as several wines can be changed quickly, and each response is needed. */
const bottleEpic = <Payload, Body>(name: string, row: BottleRow<Payload, Body>) =>
  cellarEpic(name, {
    order: 'sideBySide',
    ...row,
    loader: actions.trackChange,
    rereads: actions.retrieveAllWines,
  });

/** All requests that change wines. */
export const bottleEpics = [
  bottleEpic('sendNewBottle', {
    on: actions.sendNewBottle,
    call: (macAddress, wine) => client.addBottle({ macAddress, data: newWine(wine) }),
    store: storeWith((wine, macAddress) => actions.storeNewBottle({ macAddress, wine })),
  }),
  bottleEpic('editBottle', {
    on: actions.editBottle,
    order: 'inTurn',
    // Only here: two that wait would wait for each other.
    call: (macAddress, { id, macAddress: _, ...entered }) =>
      whenAlone.pipe(switchMap(() => changeWine(macAddress, id, (wine) => ({ ...wine, ...entered })))),
    store: ({ body }, macAddress) => stored(body, macAddress),
    failureText: 'edit bottle epic error:',
  }),
  bottleEpic('sendMoreBottles', {
    on: actions.sendMoreBottles,
    call: (macAddress, { id, quantity, tags = [], ...entered }) =>
      changeWine(macAddress, id, (wine) => ({
        ...wine,
        ...entered,
        quantity: wine.quantity + quantity,
        tags: [...new Set([...wine.tags, ...tags])],
      })),
    store: ({ body }, macAddress) => stored(body, macAddress),
  }),
  bottleEpic('deleteBottle', {
    on: actions.deleteBottle,
    call: (macAddress, id) => client.deleteBottle({ macAddress, id }),
    store: (_, macAddress, id) => [actions.storeDeleteBottle(id), newestActivities(macAddress)],
  }),

  bottleEpic('sendAddWine', {
    on: actions.sendAddWine,
    call: (macAddress, { id }) => client.addOne({ macAddress, id }),
    store: stored,
  }),
  bottleEpic('sendDrankWine', {
    on: actions.sendDrankWine,
    call: (macAddress, { id }) => client.sendDrink({ macAddress, id }),
    store: stored,
  }),
  bottleEpic('sendLikedWine', {
    on: actions.sendLikedWine,
    call: (macAddress, favourite) => client.sendLike({ macAddress, favourite }),
    store: stored,
  }),
];
