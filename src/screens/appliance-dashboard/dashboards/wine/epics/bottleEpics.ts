import { httpClients } from '@/services/httpClients';
import type { WineBottle } from '@/services/model/records/wineRecords';
import { newWine, preparedWine } from '../model/preparedWine';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { cellarEpic } from './cellarEpic';

const { actions } = wineCellarSlice;
const { winecellarMicroservice: client } = httpClients;

const onFailure = () => [actions.setErrorOnUpdate(true)];
const loader = 'changeWine';

/** Reloads the latest entries of the history, bypassing the cache. */
const newestActivities = (macAddress: string) =>
  actions.retrieveAllActivities({
    macAddress,
    offset: 0,
    limit: 20,
    sort: { sortType: 'desc', sortBy: 'date' },
    ignoreCache: true,
  });
/** The response may have no wine. */
const stored = ({ payload }: { payload?: WineBottle }, macAddress: string) =>
  payload && [actions.updateBottle(payload), newestActivities(macAddress)];

/** All requests that change wines. */
export const bottleEpics = [
  cellarEpic('sendNewBottle', {
    on: actions.sendNewBottle,
    call: (macAddress, wine) => client.addBottle({ macAddress, data: newWine(wine) }),
    store: ({ payload: wine }, macAddress) => [
      actions.storeNewBottle({ macAddress, wine }),
      newestActivities(macAddress),
    ],
    loader,
    onFailure,
  }),
  cellarEpic('editBottle', {
    on: actions.editBottle,
    call: (macAddress, wine) => client.editBottle({ macAddress, data: preparedWine(wine) }),
    store: stored,
    loader,
    failureText: 'edit bottle epic error:',
    onFailure,
  }),
  cellarEpic('deleteBottle', {
    on: actions.deleteBottle,
    call: (macAddress, id) => client.deleteBottle({ macAddress, id }),
    store: ({ payload }: { payload?: WineBottle }, macAddress) =>
      payload && [actions.storeDeleteBottle(payload), newestActivities(macAddress)],
    loader,
    onFailure,
  }),

  cellarEpic('sendAddWine', {
    on: actions.sendAddWine,
    call: (macAddress, { id }) => client.addOne({ macAddress, id }),
    store: stored,
    onFailure,
  }),
  cellarEpic('sendDrankWine', {
    on: actions.sendDrankWine,
    call: (macAddress, { id }) => client.sendDrink({ macAddress, id }),
    store: stored,
    onFailure,
  }),
  cellarEpic('sendLikedWine', {
    on: actions.sendLikedWine,
    call: (macAddress, favourite) => client.sendLike({ macAddress, favourite }),
    store: stored,
    onFailure,
  }),
];
