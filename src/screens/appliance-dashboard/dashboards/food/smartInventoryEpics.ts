/*
 * Turns the inventory's requests into calls of the label inventory client and their answers into
 * store actions. The four epics that change items in the inventory also ask for a reload, which
 * runs through the first epic and stores the list anew. In the demo, itemsOf answers from the
 * store as soon as it has items, so a change must be in the store before the reload reads it.
 * Moving food to a shopping list doesn't remove it directly: it emits the delete action, which the
 * delete epic below takes up.
 */
import { catchError, concat, concatMap, EMPTY, from, map, mergeMap, of, type Observable } from 'rxjs';
import { nanoid, type Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { changeStored } from '@/app/frame/changeStored';
import { requestEpic } from '@/app/frame/requestEpic';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { httpClients } from '@/services/httpClients';
import { isUnconfirmed } from '@/services/HttpFailure';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { utilsSlice } from '@/services/state/utilsSlice';
import { itemToBuy } from './editor/model/entries';
import { foodChangeEpic, tellFailure } from './foodChangeEpic';
import type { OfInventory } from './model/inventoryKey';
import { chosenIn } from './model/filters';
import { placeIdOf, placeOf } from './model/places';
import { asStored, sanitizeItem } from './model/smartInventoryForm';
import { addedInDemo } from './state/addedInDemo';
import { foodCountSlice } from './state/foodCountSlice';
import { getAllPositions, getPlaces } from './state/inventoryView';
import { shoppingListsSlice } from './state/shoppingListsSlice';
import { smartInventorySlice, type ItemChange } from './state/smartInventorySlice';

const { actions, selectors } = smartInventorySlice;
const shopping = shoppingListsSlice.actions;
const { storeFoodInventoryCount, retrieveFoodInventoryCount } = foodCountSlice.actions;
const { getIsDemoMode } = demoSlice.selectors;
const client = httpClients.labelInventoryMicroService;

type Items = readonly SmartInventoryItem[];

/**
 * Shared by the barcode request and the removal of marked items, so both show through the same
 * loading flag.
 */
const LOADER = 'retrieveSmartInventoryBarcode';
/**
 * Picks out the MAC address, so callers can hand in a whole insert or change without its items
 * ending up in the request.
 */
const reload = ({ macAddress }: OfInventory) => actions.retrieveSmartInventoryItems({ macAddress });
const idsOf = (items: Items) => items.map(({ id }) => id);

/** The demo's items are loaded once; from then on the store has the only copy. */
function itemsOf(macAddress: string, state: AppState) {
  if (!getIsDemoMode(state)) return client.retrieveSmartInventoryItemList({ macAddress });
  // Wrapped like an answer of the service, so the same store step handles both. A reload in the
  // demo thereby writes back the store's own items instead of undoing local changes.
  if (selectors.hasSmartInventoryItems(state, macAddress))
    return of({ status: 200, data: { payload: [...selectors.getSmartInventoryItems(state, macAddress)] } });
  // An appliance that isn't found counts as no freezer, so its items aren't filtered.
  const isFreezer = appliancesSlice.selectors.getAppliance(state, macAddress)?.applianceTypeName === 'FRE';
  const belongs = ({ preservationType }: SmartInventoryItem) => !isFreezer || preservationType === 'freezer';
  return client
    .retrieveSmartInventoryItemList({ macAddress })
    .pipe(map((answer) => ({ ...answer, data: { payload: answer.data.payload.filter(belongs) } })));
}

/** Removes the items that have been stored from the inventory's scanned items. */
function leaveScanned({ macAddress, items: stored }: OfInventory<{ items: Items }>, state: AppState) {
  const ids = idsOf(stored);
  // Filters by id instead of emptying the list: with 'a', 'b' and 'c' scanned and 'a' and 'b'
  // stored, 'c' stays for a later insert.
  const items = selectors.getSmartInventoryScannedItems(state, macAddress).filter(({ id }) => !ids.includes(id));
  return actions.setSmartInventoryScannedItem({ macAddress, items });
}

/** The list shows new food, whatever it was filtered by. */
function showAdded({ macAddress, items }: OfInventory<{ items: Items }>, state: AppState) {
  const filters = selectors.getSmartInventoryFilters(state, macAddress);
  const shown = chosenIn(filters.positions);
  const areAllThere = items.every((item) => shown.has(placeOf(item, getPlaces(state)).id));
  // The chosen positions survive only if they cover every added item. If one of two items lies
  // elsewhere, the position filter is emptied; categories and tags are emptied in either case.
  const positions = areAllThere ? filters.positions : [];
  return actions.setSmartInventoryFilters({ macAddress, filters: { ...filters, positions, categories: [], tags: [] } });
}

/**
 * The order matters in the demo: the new items must be stored before the reload, which reads them
 * from there. Outside the demo addedInDemo contributes nothing, and the reload brings the new
 * items.
 */
const afterInsert = (insert: OfInventory<{ items: Items }>, state: AppState) => [
  ...addedInDemo(insert, state),
  showAdded(insert, state),
  leaveScanned(insert, state),
  actions.showSmartInventoryAddItemAlert(true),
  reload(insert),
];

const afterEdit = (items: Items, { macAddress, quickEdit }: OfInventory<{ quickEdit?: boolean }>) => [
  actions.smartInventoryItemsEdited({ macAddress, quickEdit, items }),
  reload({ macAddress }),
];

/** The changed items as a whole. Those that are gone by now are left out. */
const withChanges = (known: Items, changes: readonly ItemChange[]) =>
  changes.flatMap((change) => {
    const item = known.find(({ id }) => id === change.id);
    // The change's fields win over the known ones, and flatMap drops the empty array. With items 1
    // and 2 known, changes to 2 and 5 give just item 2.
    return item ? asStored({ ...item, ...change }) : [];
  });

type ToList = OfInventory<{ shoppingList: SmartInventoryItem['id'] }>;

/**
 * Handles one item and catches its failure here, so the items queued after it still get their turn
 * and the list is still reloaded at the end. The item leaves the inventory only through the last
 * action, which a failure never reaches.
 */
function putOnList(item: SmartInventoryItem, list: ToList, state: AppState): Observable<Action> {
  // The details aren't open in this case; with fromDetails set, the delete epic would navigate
  // back.
  const leave = actions.deleteSmartInventoryItem({ macAddress: list.macAddress, itemId: item.id, fromDetails: false });
  const data = itemToBuy(item);
  if (getIsDemoMode(state)) {
    const entry = { ...data, category: data.idMacrocategoryCategory };
    return of(shopping.addItemToSmartStorageShoppingList({ ...list, data: entry }), leave);
  }
  const { macAddress, shoppingList } = list;
  // An earlier press may have moved it meanwhile.
  if (selectors.getSmartInventoryItems(state, macAddress).every(({ id }) => id !== item.id)) return EMPTY;
  // The item is already on this list, so just its removal is left to do; adding it again would put
  // it there twice. For this, the step below notes the item as listed before it asks for the
  // removal, which may fail on its own.
  if (selectors.getListOfItem(state, data.id) === shoppingList) return of(leave);
  return client.addFoodItemToSmartStorageShoppingList({ ...list, data }).pipe(
    mergeMap(() => [actions.smartInventoryItemListed({ itemId: data.id, shoppingList }), leave]),
    catchError((error: unknown) => {
      logger.warn('error in moveSmartInventoryItemsToShoppingListEpic', error);
      // While offline the general error is shown, even if isUnconfirmed holds for the failure.
      const isLost = !utilsSlice.selectors.getIsOffline(state) && isUnconfirmed(error);
      return of(actions.setGenericErrorInventory(isLost ? 'unconfirmed' : true));
    }),
  );
}

/** The items of the smart inventory. */
export const smartInventoryEpics = [
  /** Queued instead of 'latest', so that a request for one inventory doesn't cancel that for another. */
  requestEpic('retrieveSmartInventoryItemsEpic', {
    on: actions.retrieveSmartInventoryItems,
    order: 'inTurn',
    call: ({ macAddress }, state) => itemsOf(macAddress, state),
    // The count takes the items as they came, since it uses nothing but their ids; the list needs
    // them in their stored form.
    store: ({ payload: items }, { macAddress }) => [
      actions.storeSmartInventoryItems({ macAddress, items: items.map(asStored) }),
      storeFoodInventoryCount({ macAddress, items }),
    ],
    onFailure: (_, inventory) => [actions.smartInventoryItemsFailed(inventory)],
  }),

  requestEpic('retrieveFoodInventoryCountEpic', {
    on: retrieveFoodInventoryCount,
    order: 'sideBySide',
    call: itemsOf,
    // The request is the MAC address itself. Just the count is written here, not the inventory's
    // items.
    store: ({ payload: items }, macAddress) => storeFoodInventoryCount({ macAddress, items }),
  }),

  foodChangeEpic('editSmartInventoryItemsEpic', {
    on: actions.editSmartInventoryItems,
    // Lays the changes over the list read from the service, not over the store's copy, so fields
    // that a change doesn't carry go out with the service's values.
    call: ({ macAddress, quickEdit = false, items: changes }) =>
      changeStored(
        client.retrieveSmartInventoryItemList({ macAddress }),
        ({ payload }) => {
          const items = withChanges(payload, changes);
          return items.length > 0 ? items : undefined;
        },
        // A new item names its category so. Whether a changed one does too isn't known.
        (changed) => {
          const items = changed.map((item) => {
            const category = item.idMacrocategoryCategory;
            // Without this check, an item lacking idMacrocategoryCategory would have its category
            // overwritten with undefined.
            return category === undefined ? item : { ...item, category };
          });
          return client.editSmartInventoryItems({ macAddress, quickEdit, items });
        },
      ),
    store: ({ sent }, change) => afterEdit(sent, change),
    inDemo: (change, state) =>
      afterEdit(withChanges(selectors.getSmartInventoryItems(state, change.macAddress), change.items), change),
    loader: 'retrieveSmartInventoryLoading',
    rereads: reload,
  }),

  foodChangeEpic('deleteSmartInventoryItemEpic', {
    on: actions.deleteSmartInventoryItem,
    call: ({ macAddress, itemId }) => client.removeSmartInventoryItems({ macAddress, itemIds: [itemId] }),
    store(_, { macAddress, itemId, fromDetails }) {
      // Runs before the returned actions are dispatched, so the details are left while their item
      // is still in the store.
      if (fromDetails) NavigationService.goBack();
      return [actions.smartInventoryItemsRemoved({ macAddress, itemIds: [itemId] }), reload({ macAddress })];
    },
    rereads: reload,
  }),

  foodChangeEpic('removeSmartInventoryItemsEpic', {
    on: actions.removeSmartInventoryItems,
    call({ macAddress }, state) {
      const itemIds = idsOf(selectors.getSmartInventoryRemoveItems(state, macAddress));
      // Replaces the answer's data with the ids that were sent, so the store step removes exactly
      // those. If 3 and 4 were sent and 5 is marked during the call, 5 stays marked.
      return client
        .removeSmartInventoryItems({ macAddress, itemIds })
        .pipe(map((answer) => ({ ...answer, data: itemIds })));
    },
    // Others may have been marked meanwhile.
    store: (itemIds, { macAddress }) => [
      actions.smartInventoryItemsRemoved({ macAddress, itemIds }),
      ...itemIds.map((id) => actions.removeSmartInventoryRemoveItem({ id })),
      actions.showSmartInventoryRemoveItemAlert(true),
      reload({ macAddress }),
    ],
    loader: LOADER,
    loaderStays: 1000,
    rereads: reload,
    failureText: 'error in removeSmartInventoryItemsEpic',
    onFailure: () => [loadersSlice.actions.setLoader({ loaderName: LOADER, value: false })],
  }),

  foodChangeEpic('multipleInsertSmartInventoryItemsEpic', {
    on: actions.multipleInsertSmartInventoryItems,
    call: ({ macAddress, items }) =>
      client.multipleInsertSmartInventoryItems({ macAddress, items: items.map(sanitizeItem) }),
    store: (_, insert, state) => afterInsert(insert, state),
    loader: 'retrieveSmartInventoryLoading',
    rereads: reload,
    failureText: 'error in multipleInsertSmartInventoryItemsEpic',
  }),

  /** Adds a recognised product to the scanned items, with the position that was chosen for it. */
  requestEpic('sendSmartInventoryBarcodeEpic', {
    on: actions.sendSmartInventoryBarcode,
    order: 'inTurn',
    // The MAC address isn't part of the code to look up; the store step takes it from the request.
    call: ({ macAddress: _, ...code }) => client.sendBarcode(code),
    store({ payload }, { macAddress, eanRecognized: eanCode, inventoryId }, state) {
      // An answer without a payload means an unknown product: its code is kept for adding it by
      // hand, and nothing joins the scanned items.
      if (!payload) return [actions.setUnknownBarcode(eanCode), actions.showSmartInventoryAddItemManuallyAlert(true)];
      const { category, ...product } = payload;
      const idMacrocategoryCategory = payload.idMacrocategoryCategory ?? category;
      const position = getAllPositions(state).find(({ id }) => id === inventoryId);
      // The random part keeps two scans of the same product apart, as scanned items are later
      // removed by id. Without a matching position, preservationType is undefined and also
      // overrides the product's own, since the packet is spread after it.
      const packet = { id: `${eanCode}-${nanoid()}`, preservationType: position && placeIdOf(position) };
      // A quantity of 0 becomes 1 too, which ?? wouldn't do.
      const quantity = product.quantity || 1;
      const item = { ...product, quantity, ...packet, idMacrocategoryCategory, eanCode };
      return actions.addSmartInventoryScannedItem({ macAddress, item });
    },
    loader: LOADER,
    onFailure: tellFailure,
  }),

  /** Items are removed from the inventory only after they have been added to the shopping list. */
  defineEpic(
    'moveSmartInventoryItemsToShoppingListEpic',
    actions.moveSmartInventoryItemsToShoppingList,
    'inTurn',
    ({ payload: { items, ...list } }, _, getState) =>
      untilSessionEnds(
        concat(
          from(items).pipe(concatMap((item) => putOnList(item, list, getState()))),
          of(shopping.retrieveSmartStorageDetailShoppingList(list)),
        ),
      ),
    { onFailure: tellFailure },
  ),
];
