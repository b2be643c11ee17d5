/*
 * Connects the garment actions to the label inventory service. Each entry tells `requestEpic`
 * which action to react to, what to request and which action stores the answer. Some also name a
 * loader, an action for failures or a list to reread. `call` returns undefined where no request is
 * wanted: for demo data that's already in the store, and for flushing symbols.
 */
import { throwIfEmpty } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { requestEpic } from '@/app/frame/requestEpic';
import { unitInSight } from '@/appliances/model/laundryUnits';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { httpClients } from '@/services/httpClients';
import { given } from '@/services/model/given';
import { garmentsSlice } from './state/garmentsSlice';

const { actions, selectors } = garmentsSlice;
const { getIsDemoMode } = demoSlice.selectors;
const client = httpClients.labelInventoryMicroService;

/** Symbols with a lower confidence are ignored. */
const LEAST_CONFIDENCE = 0.9;

/** The heat of the symbol "Tumble dry at low heat". */
const LOW_HEAT = 2;

/** The demo doesn't save changes, so after the first load the store has the only copy of the wardrobe. */
const isOnlyInStore = (state: AppState) => getIsDemoMode(state) && selectors.getProgress(state, 'list') === 'ready';

export const garmentEpics = [
  requestEpic('retrieveLabelInventoryListEpic', {
    on: actions.retrieveLabelInventoryList,
    // Saving and deleting reread the list. In the demo that would bring back a deleted sample, so
    // the request is left out once the list is ready.
    call: (_, state) => (isOnlyInStore(state) ? undefined : client.itemList()),
    store: ({ payload }, _, state) => {
      // In the demo, garments already in the store are kept after the samples. As later demo loads
      // are skipped, the samples aren't added twice. Otherwise the answer replaces the list.
      const added = getIsDemoMode(state) ? selectors.getLabelInventoryList(state) : [];
      return actions.storeLabelInventoryList([...given(payload.labels), ...added]);
    },
    loader: 'retrieveLabelInventoryList',
    onFailure: () => [actions.readingFailed('list')],
  }),

  requestEpic('retrieveLabelInventoryItemDetailsEpic', {
    on: actions.retrieveLabelInventoryItemDetails,
    // In the demo the observable completes without a value.
    call: (id) => client.itemDetails(id).pipe(throwIfEmpty()),
    // An answer for another garment counts as a failure and isn't stored.
    store: ({ payload }, id) =>
      payload.id === id ? actions.storeLabelInventoryItemDetails(payload) : actions.readingFailed('garment'),
    loader: 'retrieveLabelInventoryItemDetails',
    onFailure: () => [actions.readingFailed('garment')],
  }),

  requestEpic('updateLabelInventoryItemEpic', {
    on: actions.updateLabelInventoryItem,
    order: 'inTurn',
    call: (garment) => client.updateItem(garment),
    // Fields in the answer win over those sent; fields it leaves out keep the sent values.
    store: ({ payload }, garment) => actions.storeLabelInventoryItemDetails({ ...garment, ...payload }),
    rereads: () => actions.retrieveLabelInventoryList(),
  }),

  requestEpic('deleteLabelInventoryItemEpic', {
    on: actions.deleteLabelInventoryItem,
    order: 'inTurn',
    call: (id) => client.deleteItem(id),
    // The ID comes from the action, as the answer isn't used.
    store: (_, id) => actions.removeLabelInventoryItem(id),
    rereads: () => actions.retrieveLabelInventoryList(),
  }),

  requestEpic('retrieveLabelInventoryTagListEpic', {
    on: actions.retrieveLabelInventoryTagList,
    // The demo's tag list only has numbered sample names, so the tags of its garments are used instead.
    call: (_, state) => (getIsDemoMode(state) ? undefined : client.tagList()),
    store: ({ payload }) => actions.storeLabelInventoryTagList(given(payload.tags)),
    loader: 'retrieveLabelInventoryTagList',
  }),

  requestEpic('retrieveInventoryListRulesEpic', {
    on: actions.retrieveInventoryListRules,
    call(_, state) {
      const appliance = appliancesSlice.selectors.getActiveAppliance(state);
      // With `||`, an empty result of `unitInSight` also falls back to the appliance's type. If
      // there's no type either, the rules for 'WM' are requested, and without a brand those for
      // 'virtual'.
      const type = unitInSight(appliance) || appliance?.applianceTypeName;
      return client.retrieveInventoryRules(type ?? 'WM', appliance?.brand ?? 'virtual');
    },
    store({ payload }) {
      const rules = given(payload);
      const low = rules.TUMBLE_LOW;
      // Only a missing heat is filled in: a rule with 1 keeps 1, a rule without a heat gets 2. If
      // there's no `TUMBLE_LOW` rule, `gentle` is undefined and spreading it adds nothing.
      const gentle = low && { TUMBLE_LOW: { ...low, tempLevel: low.tempLevel ?? LOW_HEAT } };
      return actions.storeInventoryListRules({ ...rules, ...gentle });
    },
    onFailure: () => [actions.readingFailed('rules')],
  }),

  requestEpic('predictLabelInventorySymbolsEpic', {
    on: [actions.predictLabelInventorySymbols, actions.flushPredictedSymbols],
    // `flushPredictedSymbols` has no path, so it makes no request.
    call: (imagePath: string | void) => (imagePath ? client.predictSymbols(imagePath) : undefined),
    // The limit itself is included: a confidence of 0.9 is kept, 0.89 is dropped.
    store: ({ payload }) =>
      actions.storePredictedSymbols(payload.clusters.filter(({ confidence }) => confidence >= LEAST_CONFIDENCE)),
    loader: 'predictLabelInventorySymbols',
    onFailure: () => [actions.readingFailed('symbols')],
  }),
];
