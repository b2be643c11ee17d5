/*
 * Connects actions about food lists, items, categories and locations with the inventory service
 * and turns the answers into store actions. An entry names the action it listens to, the request
 * and what to store; `requestEpic` and `foodChangeEpic` run it. Entries that create, rename or
 * delete a list work out the new stored lists from the state and name a reload, which goes back
 * through the first entry as a dispatched action.
 */
import type { AppState } from '@/app/core/AppState';
import { requestEpic } from '@/app/frame/requestEpic';
import { RefrigeratorSeriesVersion } from '@/appliances/model/series';
import { getActiveApplianceBrand, getActiveApplianceSeriesVersion } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { foodChangeEpic, tellFailure } from './foodChangeEpic';
import { WIDGET, type OfInventory } from './model/inventoryKey';
import { foodListsSlice } from './state/foodListsSlice';
import { httpClients } from '@/services/httpClients';
import { given } from '@/services/model/given';
import { refrigeratorSlice } from '../refrigerators/state/refrigeratorSlice';

const { actions, selectors } = foodListsSlice;
const refrigerator = refrigeratorSlice.actions;
const client = httpClients.labelInventoryMicroService;
const { getActiveApplianceId } = appliancesSlice.selectors;

const LOADER = 'inventoryRefrigeratorLoading';

/**
 * The active appliance's id serves as the MAC address. The fallback keeps the field a string while
 * no appliance is active.
 */
const ofRefrigerator = (state: AppState) => ({ macAddress: getActiveApplianceId(state) ?? '' });
const reload = ({ macAddress }: OfInventory) => actions.retrieveInventoryFoodList({ macAddress });

/** These name a place of their own first, which the food doesn't go to. */
const { multidoorBrik83Kivra5, multidoorBrik83Kivra7 } = RefrigeratorSeriesVersion;
/**
 * The element type includes undefined so that a missing series version can be looked up as well.
 * It isn't in the set, so the first place is used then.
 */
const secondPlace = new Set<string | undefined>([multidoorBrik83Kivra5, multidoorBrik83Kivra7]);

/** The refrigerator's food. */
export const foodListEpics = [
  requestEpic('retrieveFoodListRefrigeratorEpic', {
    on: actions.retrieveInventoryFoodList,
    order: 'inTurn',
    call: ({ macAddress }) => client.retrieveFoodListRefrigerator(macAddress),
    // Another refrigerator's lists may have been asked for meanwhile.
    store: ({ payload }, { macAddress }, state) =>
      selectors.hasAskedForFoodLists(state, macAddress)
        ? actions.storeInventoryFoodListRefrigerator(given(payload.foodLists))
        : [],
    // A service may have none for the home's own inventory, which does without them.
    onFailure: (_, { macAddress }) => (macAddress === WIDGET ? [] : tellFailure()),
  }),

  foodChangeEpic('createInventoryFoodListEpic', {
    on: actions.createInventoryFoodList,
    // The default turns a missing icon into null, because JSON drops a field that is undefined.
    call: ({ name, iconName: icon = null as string | null }, state) =>
      client.createFoodListRefrigerator({ ...ofRefrigerator(state), name, icon }),
    // Storing replaces the lists as a whole, so the new one is appended to those in the state.
    // Storing the answer alone would drop the others.
    store: ({ payload }, _, state) =>
      actions.storeInventoryFoodListRefrigerator([...selectors.getFoodListRefrigerator(state), given(payload)]),
    rereads: (_, state) => reload(ofRefrigerator(state)),
    failureText: 'error in createInventoryFoodList epic',
  }),

  foodChangeEpic('editInventoryFoodListEpic', {
    on: actions.editInventoryFoodList,
    call: ({ name, iconName: icon = null as string | null, inventoryId }, state) =>
      client.editFoodListRefrigerator({ ...ofRefrigerator(state), name, icon, inventoryId }),
    // The answer isn't read; the name comes from the action. With lists 4 and 7, renaming 7
    // replaces that one object and keeps 4 as it is. An id that isn't stored changes nothing.
    store: (_, { inventoryId, name }, state) =>
      actions.storeInventoryFoodListRefrigerator(
        selectors.getFoodListRefrigerator(state).map((list) => (list.id === inventoryId ? { ...list, name } : list)),
      ),
    rereads: (_, state) => reload(ofRefrigerator(state)),
    failureText: 'error in editInventoryFoodList epic',
  }),

  foodChangeEpic('deleteInventoryFoodListEpic', {
    on: actions.deleteInventoryFoodList,
    // The payload is spread last, so a field it shares with `ofRefrigerator` would win.
    call: (list, state) => client.deleteFoodListRefrigerator({ ...ofRefrigerator(state), ...list }),
    // `store` doesn't read the answer, so an empty one is enough.
    inDemo: () => [],
    // The list is taken out of the store here, without waiting for the reload to be answered.
    store: (_, { inventoryId }, state) => [
      actions.storeInventoryFoodListRefrigerator(
        selectors.getFoodListRefrigerator(state).filter(({ id }) => id !== inventoryId),
      ),
      reload(ofRefrigerator(state)),
    ],
    rereads: (_, state) => reload(ofRefrigerator(state)),
    failureText: 'error in deleteInventoryFoodList epic',
  }),

  foodChangeEpic('editFoodItemToListInventoryEpic', {
    on: actions.editFoodItemToInventoryList,
    call: (item) => client.editFoodItemInventoryList(item),
    // Reloads the inventory that the payload names, whereas the list changes above go by the
    // active appliance.
    store: (_, { macAddress }) => reload({ macAddress }),
    loader: LOADER,
  }),

  foodChangeEpic('retrieveFoodItemRefrigeratorEpic', {
    on: actions.retrieveFoodItemRefrigerator,
    call: () => client.retrieveFoodItemRefrigerator(),
    store: ({ payload }) => actions.storeInventoryFoodItemRefrigerator(given(payload.foodItems)),
  }),

  requestEpic('retrieveFoodCategoryRefrigeratorEpic', {
    on: actions.retrieveFoodCategoryRefrigerator,
    call: () => client.retrieveFoodCategoryRefrigerator(),
    store: ({ payload }) => actions.storeInventoryFoodCategoryRefrigerator(given(payload.items)),
    onFailure: tellFailure,
  }),

  requestEpic('retrieveFoodCategoryTemperatureEpic', {
    on: actions.retrieveFoodCategoryTemperature,
    call: (_, state) =>
      client.retrieveFoodCategoryTemperature({
        brand: getActiveApplianceBrand(state),
        seriesVersion: getActiveApplianceSeriesVersion(state),
      }),
    store: ({ payload }) => refrigerator.storeFoodCategoryTemperature(payload),
    loader: 'tarNixTableLoading',
    failureText: 'error in retrieveFoodCategoryTemperatureEpic epic',
  }),

  requestEpic('retrieveTarNixCategoryEpic', {
    on: actions.retrieveFoodCategoryTarNix,
    call: (macAddress) => client.retrieveTarNixCategory(macAddress),
    // The order counts: `category1` becomes the first element. The update below stores its
    // `categories` in the same array form.
    store: ({ payload: { category1, category2 } }) => refrigerator.storeTarNixCategory([category1, category2]),
    failureText: 'error in retrieveTarNixCategoryEpic epic',
  }),

  foodChangeEpic('updateTarNixCategoryEpic', {
    on: actions.updateFoodCategoryTarNix,
    call: ({ macAddress, categories }) => client.updateTarNixCategory(macAddress, { categories }),
    // The stored categories carry no MAC address. If another refrigerator has become active in the
    // meantime, storing these would show them as its own, so nothing is stored.
    store: (_, { macAddress, categories }, state) =>
      macAddress === getActiveApplianceId(state) ? refrigerator.storeTarNixCategory(categories) : undefined,
  }),

  requestEpic('retrieveFoodLocatorCategoriesEpic', {
    on: actions.retrieveFoodLocatorCategories,
    // The payload may be missing; brand and series are then passed on as undefined.
    call: (of) => client.retrieveFoodLocatorCategories(of?.brand, of?.series),
    store: ({ payload }) => actions.storeFoodLocatorCategories(payload ?? []),
    loader: 'retrieveFoodLocatorCategoriesLoading',
    onFailure: tellFailure,
  }),

  requestEpic('retrieveFoodLocatorRefrigeratorEpic', {
    on: actions.retrieveFoodLocatorRefrigerator,
    call: (wanted) => client.retrieveFoodLocatorRefrigerator(wanted),
    // The answer is an array of places. For a series in `secondPlace`, two places give the second,
    // and a single one gives the first, as `second` is undefined. Other series take the first. An
    // empty answer makes `first` null, and null is stored in place of a location. The requested
    // category is added to the entry from the action, not from the answer.
    store({ payload: [first = null, second] }, { foodCategory }, state) {
      const entry = (secondPlace.has(getActiveApplianceSeriesVersion(state)) && second) || first;
      return refrigerator.setFoodLocator(entry && { ...entry, foodCategory });
    },
    loader: 'retrieveFoodLocatorRefLoading',
    failureText: 'retrieveFoodLocatorRefrigeratorEpic error: ',
  }),
];
