import type { Action } from '@reduxjs/toolkit';
import { switchMap } from 'rxjs';
import { httpClients } from '@/services/httpClients';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { newWine, preparedWine } from '../model/preparedWine';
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

/** Not 'latest', as several wines can be changed quickly, and each response is needed. */
const changeEpic = <Payload, Body>(
  name: string,
  row: Omit<CellarRow<Payload, Body>, 'order' | 'loader' | 'onFailure'>,
) =>
  cellarEpic(name, {
    ...row,
    order: 'sideBySide',
    loader: actions.trackChange,
    onFailure: () => [actions.setErrorOnUpdate(true)],
  });

/** All requests that change wines. */
export const bottleEpics = [
  changeEpic('sendNewBottle', {
    on: actions.sendNewBottle,
    call: (macAddress, wine) => client.addBottle({ macAddress, data: newWine(wine) }),
    store: storeWith((wine, macAddress) => actions.storeNewBottle({ macAddress, wine })),
    rereads: actions.retrieveAllWines,
  }),
  changeEpic('editBottle', {
    on: actions.editBottle,
    call: (macAddress, wine) => client.editBottle({ macAddress, data: preparedWine(wine) }),
    store: stored,
    failureText: 'edit bottle epic error:',
  }),
  changeEpic('sendMoreBottles', {
    on: actions.sendMoreBottles,
    // The list is read first, as another phone may have changed the wine.
    call: (macAddress, { id, quantity, ...entered }) =>
      client.getMyWines({ macAddress }).pipe(
        switchMap(({ data }) => {
          const known = data.payload.find((wine) => wine.id === id);
          if (!known) throw new Error('The wine isn’t in the list any more');
          const wine = wholeWine(known);
          const edited = { ...wine, ...entered, quantity: wine.quantity + quantity };
          return client.editBottle({ macAddress, data: preparedWine(edited) });
        }),
      ),
    store: stored,
    rereads: actions.retrieveAllWines,
  }),
  changeEpic('deleteBottle', {
    on: actions.deleteBottle,
    call: (macAddress, id) => client.deleteBottle({ macAddress, id }),
    store: (_, macAddress, id) => [actions.storeDeleteBottle(id), newestActivities(macAddress)],
  }),

  changeEpic('sendAddWine', {
    on: actions.sendAddWine,
    call: (macAddress, { id }) => client.addOne({ macAddress, id }),
    store: stored,
    rereads: actions.retrieveAllWines,
  }),
  changeEpic('sendDrankWine', {
    on: actions.sendDrankWine,
    call: (macAddress, { id }) => client.sendDrink({ macAddress, id }),
    store: stored,
    rereads: actions.retrieveAllWines,
  }),
  changeEpic('sendLikedWine', {
    on: actions.sendLikedWine,
    call: (macAddress, favourite) => client.sendLike({ macAddress, favourite }),
    store: stored,
  }),
];
