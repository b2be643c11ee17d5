import { catchError, concatMap, EMPTY, filter, from, map, mergeMap, toArray } from 'rxjs';
import { defineEpic } from '@/app/core/defineEpic';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { untilSessionEnds } from '@/app/core/untilSessionEnds';
import { requestEpic } from '@/app/frame/requestEpic';
import { foodCountSlice } from './state/foodCountSlice';
import { shoppingListsSlice } from './state/shoppingListsSlice';
import { smartInventorySlice } from './state/smartInventorySlice';
import { httpClients } from '@/services/httpClients';
import { given } from '@/services/model/given';
import { REMOVE_TYPE } from './model/inventoryActions';
import { sanitizeItem } from './model/smartInventoryForm';

const { actions, selectors } = smartInventorySlice;
const client = httpClients.labelInventoryMicroService;

const LOADER = 'retrieveSmartInventoryBarcode';
const tellFailure = () => [actions.setGenericErrorInventory(true)];
const reload = ({ macAddress }: { macAddress: string }) => actions.retrieveSmartInventoryItems({ macAddress });

/** The items of the smart inventory. Changes go one after another: each of them counts. */
export const smartInventoryEpics = [
  requestEpic('retrieveSmartInventoryItemsEpic', {
    on: actions.retrieveSmartInventoryItems,
    call: ({ macAddress }) => client.retrieveSmartInventoryItemList({ macAddress }),
    store: ({ payload }, { macAddress }) => [
      actions.storeSmartInventoryItems(given(payload)),
      foodCountSlice.actions.storeFoodInventoryCount({ macAddress, items: given(payload) }),
    ],
  }),

  requestEpic('retrieveFoodInventoryCountEpic', {
    on: foodCountSlice.actions.retrieveFoodInventoryCount,
    order: 'sideBySide',
    call: (macAddress) => client.retrieveSmartInventoryItemList({ macAddress }),
    store: ({ payload }, macAddress) =>
      foodCountSlice.actions.storeFoodInventoryCount({ macAddress, items: given(payload) }),
  }),

  requestEpic('editSmartInventoryItemsEpic', {
    on: actions.editSmartInventoryItems,
    order: 'inTurn',
    call: (change) => client.editSmartInventoryItems(change),
    store: (_, change) => reload(change),
    loader: 'retrieveSmartInventoryLoading',
    onFailure: tellFailure,
  }),

  requestEpic('deleteSmartInventoryItemEpic', {
    on: actions.deleteSmartInventoryItem,
    order: 'inTurn',
    call: ({ macAddress, itemId }) => client.removeSmartInventoryItems({ macAddress, itemIds: [itemId] }),
    store(_, item) {
      if (item.fromDetails) NavigationService.goBack();
      return reload(item);
    },
    onFailure: tellFailure,
  }),

  requestEpic('removeSmartInventoryItemsEpic', {
    on: actions.removeSmartInventoryItems,
    order: 'inTurn',
    call: ({ macAddress }, state) =>
      client.removeSmartInventoryItems({
        macAddress,
        itemIds: selectors.getSmartInventoryRemoveItems(state).map(({ id }) => id),
      }),
    store: (_, of) => [actions.removeSmartInventoryRemoveItem({ id: REMOVE_TYPE.ALL }), reload(of)],
    loader: LOADER,
    failureText: 'error in removeSmartInventoryItemsEpic',
    onFailure: tellFailure,
  }),

  requestEpic('multipleInsertSmartInventoryItemsEpic', {
    on: actions.multipleInsertSmartInventoryItems,
    order: 'inTurn',
    call: ({ macAddress, items }) =>
      client.multipleInsertSmartInventoryItems({ macAddress, items: items.map(sanitizeItem) }),
    store: (_, of) => reload(of),
    onFailure: tellFailure,
  }),

  requestEpic('createSmartInventoryScannedItemsEpic', {
    on: actions.createSmartInventoryAddScannedItems,
    order: 'inTurn',
    call({ macAddress }, state) {
      const [first] = selectors.getSmartInventoryScannedItems(state);
      return macAddress && first
        ? client.createSmartInventoryItem({ macAddress, item: sanitizeItem(first) })
        : undefined;
    },
    store(_, of) {
      NavigationService.replace(Screen.SmartInventoryWidget);
      return reload(of);
    },
    failureText: 'error in createSmartInventoryScannedItems',
    onFailure: tellFailure,
  }),

  /** What is recognised waits to be stored in the place that was chosen, or to be removed from where it is. */
  requestEpic('sendSmartInventoryBarcodeEpic', {
    on: actions.sendSmartInventoryBarcode,
    order: 'inTurn',
    call: (code) => client.sendBarcode(code),
    store({ payload }, { eanRecognized: eanCode, inventoryId }, state) {
      if (inventoryId === undefined) {
        const known = selectors.getSmartInventoryItems(state).find((item) => item.eanCode === eanCode);
        return known && actions.markSmartInventoryRemoveItem(known);
      }
      const { category, ...item } = payload as { name: string; category?: string };
      const scanned = { id: eanCode, quantity: 1, idMacrocategoryCategory: category, ...item, eanCode };
      const place = { preservationType: String(inventoryId) };
      return actions.setSmartInventoryScannedItem([
        ...selectors.getSmartInventoryScannedItems(state),
        { ...scanned, ...place },
      ]);
    },
    loader: LOADER,
    onFailure: tellFailure,
  }),

  /** Only what has arrived on the list leaves the inventory. */
  defineEpic(
    'moveSmartInventoryItemsToShoppingListEpic',
    actions.moveSmartInventoryItemsToShoppingList,
    'inTurn',
    ({ payload: { items, macAddress, shoppingList } }) =>
      untilSessionEnds(
        from(items).pipe(
          concatMap((data) =>
            client.addFoodItemToSmartStorageShoppingList({ macAddress, shoppingList, data }).pipe(
              map(() => data.id),
              catchError((error: unknown) => {
                logger.warn('error in moveSmartInventoryItemsToShoppingListEpic', error);
                return EMPTY;
              }),
            ),
          ),
          toArray(),
          filter((itemIds) => itemIds.length > 0),
          concatMap((itemIds) =>
            client.removeSmartInventoryItems({ macAddress, itemIds }).pipe(map(() => itemIds.length)),
          ),
          mergeMap((moved) => [
            shoppingListsSlice.actions.retrieveSmartStorageDetailShoppingList({ macAddress, shoppingList }),
            reload({ macAddress }),
            ...(moved < items.length ? tellFailure() : []),
          ]),
        ),
      ),
    { onFailure: tellFailure },
  ),
];
