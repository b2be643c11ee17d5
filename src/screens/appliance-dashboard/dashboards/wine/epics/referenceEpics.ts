/*
 * Fetches the lists of countries, regions, grapes and the inventory and puts each response's
 * payload into the wine state. The countries are the same for all cellars, while the others are
 * requested for the cellar named in the action or else the active one.
 */
import { requestEpic } from '@/app/frame/requestEpic';
import { httpClients } from '@/services/httpClients';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { cellarEpic } from './cellarEpic';

const { actions } = wineCellarSlice;
const { winecellarMicroservice: client } = httpClients;

/** The options for pickers and filters. */
export const referenceEpics = [
  requestEpic('retrieveAllStaticData', {
    on: actions.retrieveAllStaticData,
    call: () => client.getCountryList(),
    store: ({ payload }) => actions.storeCountryList(payload),
  }),
  cellarEpic('retrieveAllRegions', {
    on: actions.retrieveAllRegions,
    call: (macAddress) => client.getAllRegions({ macAddress }),
    // The address isn't passed on here, so the stored regions don't tell which cellar they came
    // from. The same holds for grapes and inventory.
    store: ({ payload }) => actions.storeAllRegions(payload),
  }),
  cellarEpic('retrieveAllGrapes', {
    on: actions.retrieveAllGrapes,
    call: (macAddress) => client.getAllGrapes({ macAddress }),
    store: ({ payload }) => actions.storeAllGrapes(payload),
  }),
  cellarEpic('retrieveInventory', {
    on: actions.retrieveInventory,
    call: (macAddress) => client.retrieveInventory({ macAddress }),
    store: ({ payload }) => actions.storeInventory(payload),
  }),
];
