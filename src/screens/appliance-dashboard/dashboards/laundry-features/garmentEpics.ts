import { requestEpic } from '@/app/frame/requestEpic';
import { isLC } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { garmentsSlice } from './state/garmentsSlice';
import { httpClients } from '@/services/httpClients';
import { given } from '@/services/model/given';

const { actions } = garmentsSlice;
const client = httpClients.labelInventoryMicroService;

/** Below it a symbol is more of a guess. */
const LEAST_CONFIDENCE = 0.9;

export const garmentEpics = [
  requestEpic('retrieveLabelInventoryListEpic', {
    on: actions.retrieveLabelInventoryList,
    call: () => client.itemList(),
    store: ({ payload }) => actions.storeLabelInventoryList(given(payload.labels)),
    loader: 'retrieveLabelInventoryList',
  }),

  requestEpic('retrieveLabelInventoryItemDetailsEpic', {
    on: actions.retrieveLabelInventoryItemDetails,
    call: (id) => client.itemDetails(id),
    store: ({ payload }) => actions.storeLabelInventoryItemDetails(payload),
    loader: 'retrieveLabelInventoryItemDetails',
  }),

  requestEpic('updateLabelInventoryItemEpic', {
    on: actions.updateLabelInventoryItem,
    order: 'inTurn',
    call: (garment) => client.updateItem(garment),
    store: ({ payload }) => [actions.storeLabelInventoryItemDetails(payload), actions.retrieveLabelInventoryList()],
    onFailure: () => [appliancesSlice.actions.setHttpError(true)],
  }),

  requestEpic('deleteLabelInventoryItemEpic', {
    on: actions.deleteLabelInventoryItem,
    order: 'inTurn',
    call: (id) => client.deleteItem(id),
    store: (_, id) => actions.removeLabelInventoryItem(id),
    onFailure: () => [appliancesSlice.actions.setHttpError(true)],
  }),

  requestEpic('retrieveLabelInventoryTagListEpic', {
    on: actions.retrieveLabelInventoryTagList,
    call: () => client.tagList(),
    store: ({ payload }) => actions.storeLabelInventoryTagList(given(payload.tags)),
    loader: 'retrieveLabelInventoryTagList',
  }),

  requestEpic('retrieveInventoryListRulesEpic', {
    on: actions.retrieveInventoryListRules,
    call(_, state) {
      const { applianceTypeName, unitName, brand } = appliancesSlice.selectors.getActiveAppliance(state) ?? {};
      const type = isLC(applianceTypeName) ? unitName : applianceTypeName;
      return client.retrieveInventoryRules(type ?? 'WM', brand ?? 'virtual');
    },
    store: ({ payload }) => actions.storeInventoryListRules(payload),
  }),

  requestEpic('predictLabelInventorySymbolsEpic', {
    on: actions.predictLabelInventorySymbols,
    call: (imagePath) => client.predictSymbols(imagePath),
    store: ({ payload }) =>
      actions.storePredictedSymbols(payload.clusters.filter(({ confidence }) => confidence >= LEAST_CONFIDENCE)),
    loader: 'predictLabelInventorySymbols',
    onFailure: () => [actions.storePredictedSymbols([]), appliancesSlice.actions.setHttpError(true)],
  }),
];
