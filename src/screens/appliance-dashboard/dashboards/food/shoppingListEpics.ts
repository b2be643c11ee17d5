import { NavigationService } from '@/app/core/NavigationService';
import { requestEpic } from '@/app/frame/requestEpic';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { shoppingListsSlice } from './state/shoppingListsSlice';
import { smartInventorySlice } from './state/smartInventorySlice';
import { httpClients } from '@/services/httpClients';
import { given } from '@/services/model/given';

const { actions } = shoppingListsSlice;
const client = httpClients.labelInventoryMicroService;

const LISTS = 'retrieveShoppingListRef';
const LIST = 'shoppingListRefrigeratorLoading';
const tellFailure = () => [smartInventorySlice.actions.setGenericErrorInventory(true)];

/** Some screens would rather see the old entries than a loader. */
const unlessQuiet = (isLoading: boolean, { noLoading = false }: { noLoading?: boolean }) =>
  loadersSlice.actions.setLoader({ loaderName: LIST, value: isLoading && !noLoading });

const goBackFrom = ({ fromDetails }: { fromDetails?: boolean }) => {
  if (fromDetails) NavigationService.goBack();
};

/** The lists of a refrigerator, then those of the smart inventory. Changes go one after another: each of them counts. */
export const shoppingListEpics = [
  requestEpic('retrieveShoppingListRefEpic', {
    on: actions.retrieveShoppingListRef,
    call: (of) => client.retrieveShoppingListRef(of),
    store: ({ payload }) => actions.storeShoppingList(given(payload.foodLists)),
    loader: LISTS,
    failureText: 'error in retrieveShoppingListRefEpic',
  }),

  requestEpic('createShoppingListRefEpic', {
    on: actions.createShoppingListRef,
    order: 'inTurn',
    call: (list) => client.createShoppingListRef(list),
    store: (_, { macAddress }) => actions.retrieveShoppingListRef({ macAddress }),
    onFailure: tellFailure,
  }),

  requestEpic('editShoppingListRefEpic', {
    on: actions.editShoppingListRef,
    order: 'inTurn',
    call: (list) => client.editShoppingListRef(list),
    store: (_, { macAddress, shoppingListId: shoppingList }) => [
      actions.retrieveShoppingListRef({ macAddress }),
      actions.retrieveItemsDetailShoppingList({ macAddress, shoppingList }),
    ],
    onFailure: tellFailure,
  }),

  requestEpic('deleteShoppingListRefEpic', {
    on: actions.deleteShoppingListRef,
    order: 'inTurn',
    call: ({ macAddress, shoppingListId }) => client.deleteShoppingListRef({ macAddress, shoppingListId }),
    store(_, list) {
      goBackFrom(list);
      return [
        actions.storeLastItemDeletedInShoppingList(list.data),
        actions.retrieveShoppingListRef({ macAddress: list.macAddress }),
      ];
    },
    loader: LIST,
    onFailure: tellFailure,
  }),

  requestEpic('retrieveDetailShoppingListRefEpic', {
    on: actions.retrieveItemsDetailShoppingList,
    call: ({ macAddress, shoppingList }) => client.retrieveDetailShoppingList({ macAddress, shoppingList }),
    store: ({ payload }) => actions.storeCurrentShoppingListRef(given(payload.items)),
    loader: unlessQuiet,
    failureText: 'error in retrieveDetailShoppingListRefEpic',
  }),

  requestEpic('editFoodItemToShoppingListEpic', {
    on: actions.editItemToShoppingList,
    order: 'inTurn',
    call: ({ macAddress, shoppingList, shoppingListItem, data }) =>
      client.editFoodItemShoppingList({ macAddress, shoppingList, shoppingListItem, data }),
    store: () => [
      actions.storeShoppingListTempFoodItem({}),
      actions.setShoppingListEditItemStatus('REF.SHOPPING_LIST.SAVED'),
    ],
    loader: unlessQuiet,
    onFailure: () => [...tellFailure(), actions.setShoppingListEditItemStatus('')],
  }),

  requestEpic('deleteFoodItemToShoppingListEpic', {
    on: actions.deleteFoodItemToShoppingList,
    order: 'inTurn',
    call: ({ macAddress, shoppingList, shoppingListItem }) =>
      client.deleteFoodItemShoppingList({ macAddress, shoppingList, shoppingListItem }),
    store(_, item) {
      goBackFrom(item);
      const { macAddress, shoppingList } = item;
      return actions.retrieveItemsDetailShoppingList({ macAddress, shoppingList });
    },
    loader: LIST,
    onFailure: tellFailure,
  }),

  requestEpic('retrieveSmartStorageShoppingListEpic', {
    on: actions.retrieveSmartStorageShoppingList,
    call: (of) => client.retrieveSmartStorageShoppingList(of),
    store: ({ payload }) => actions.storeShoppingList(given(payload.foodLists)),
    loader: LISTS,
    failureText: 'error in retrieveSmartStorageShoppingListEpic',
  }),

  requestEpic('createSmartStorageShoppingList', {
    on: actions.createSmartStorageShoppingList,
    order: 'inTurn',
    call: (list) => client.createSmartStorageShoppingList(list),
    store: (_, { macAddress }) => actions.retrieveSmartStorageShoppingList({ macAddress }),
    onFailure: tellFailure,
  }),

  requestEpic('retrieveSmartStorageDetailShoppingListEpic', {
    on: actions.retrieveSmartStorageDetailShoppingList,
    call: ({ macAddress, shoppingList }) => client.retrieveSmartStorageDetailShoppingList({ macAddress, shoppingList }),
    store: ({ payload }) => actions.storeCurrentShoppingListRef(given(payload.items)),
    loader: unlessQuiet,
    failureText: 'error in retrieveSmartStorageDetailShoppingListEpic',
  }),

  requestEpic('addFoodItemToSmartStorageShoppingListEpic', {
    on: actions.addItemToSmartStorageShoppingList,
    order: 'inTurn',
    call: ({ macAddress, shoppingList, data }) =>
      client.addFoodItemToSmartStorageShoppingList({ macAddress, shoppingList, data }),
    store: (_, { macAddress, shoppingList, data }) => [
      actions.storeLastItemAddedInShoppingList(data),
      actions.retrieveSmartStorageDetailShoppingList({ macAddress, shoppingList }),
    ],
    loader: LIST,
    onFailure: tellFailure,
  }),

  requestEpic('manageSmartStorageShoppingListCartEpic', {
    on: actions.manageSmartStorageShoppingListCart,
    order: 'inTurn',
    call: ({ shoppingListItem, inCart }) => client.manageSmartStorageShoppingListCart({ shoppingListItem, inCart }),
    store: (_, { macAddress, shoppingList }) =>
      actions.retrieveSmartStorageDetailShoppingList({ macAddress, shoppingList }),
    loader: LIST,
    onFailure: tellFailure,
  }),
];
