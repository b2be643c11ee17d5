/*
 * Answers the label inventory service's calls in the demo, for food, shopping lists, inventory
 * positions, garments and laundry photos. The category lists are derived once from
 * foodCategoryNames when the module loads, and the handlers select from these lists and from the
 * sample modules. Changes aren't stored here: a create or update call just returns a record in the
 * shape the caller expects. Several answers go through inWords before they are returned.
 */
import { ProviderType } from '../configuration/model/configEnums';
import { foodCategoryId, foodCategoryKey, foodCategoryNames, macroCategoryOf } from '../model/records/foodCategories';
import type { FoodCategory } from '../model/records/foodRecords';
import { asFoodListItem } from '../model/records/foodViews';
import { foodPlacesOf } from './foodPlaces';
import {
  defaultFoodLists,
  defaultPositions,
  foodCatalogue,
  productOf,
  sampleItems,
  sampleShoppingLists,
  sampleTags,
} from './foodSamples';
import type { DemoAnswers } from '../model/endpoint';
import type { labelInventoryEndpoints } from '../model/labelInventoryEndpoints';
import { inWords } from './inWords';
import { tarNixTable } from './tarNixTable';
import { careRulesOf, mixedDishes, mixedLaundry, sampleGarments as labels } from './wardrobeSamples';

/**
 * The ids and name keys are made by the same functions as in inventoryCategories, so a category
 * has the same id in both lists.
 */
const categories = foodCategoryNames.map((name): FoodCategory => ({
  id: foodCategoryId(name),
  name: foodCategoryKey(name),
}));
const inventoryCategories = foodCategoryNames.map((name) => ({
  id: foodCategoryId(name),
  name: foodCategoryKey(name),
  macrocategory: macroCategoryOf[name],
}));
/**
 * Several categories can share a macro category, so the Set reduces the values to one entry each,
 * in the order of first appearance.
 */
const macroCategories = [...new Set(Object.values(macroCategoryOf))].map((id) => ({
  id,
  name: `SMART_INVENTORY.MACRO_CATEGORY.${id}`,
}));

const { EDF, EDISON, IBERDROLA, OCTOPUS, OSTROM } = ProviderType;

export const labelInventoryDemoAnswers: DemoAnswers<typeof labelInventoryEndpoints> = {
  retrieveEnergyProvider: () => ({ payload: [EDF, EDISON, IBERDROLA, OCTOPUS, OSTROM].map((name) => ({ name })) }),
  retrieveFoodItemRefrigerator: () => ({ payload: { foodItems: foodCatalogue } }),
  retrieveFoodCategoryRefrigerator: () => ({ payload: { items: categories } }),
  retrieveFoodCategoryTemperature: () => ({ payload: tarNixTable }),
  retrieveFoodLocatorRefrigerator: ({ foodCategory }) => ({ payload: foodPlacesOf(foodCategory) }),
  // Only the first three choices count, and the first that isn't empty wins: for ['', 'a', 'b']
  // the answer is the category with the id 'a'. With no choice or an unknown id, the payload is an
  // empty list. The name categories in the body refers to the module's list, since the parameter
  // is renamed to chosen.
  updateTarNixCategory: (_, { categories: [...chosen] }) => ({
    payload: categories.filter(({ id }) => id === chosen.slice(0, 3).find(Boolean)),
  }),
  retrieveFoodListRefrigerator: () => ({ payload: { foodLists: defaultFoodLists } }),
  retrieveFoodListInventory: (macAddress) => ({ payload: sampleItems(macAddress).map(asFoodListItem) }),
  retrieveShoppingListRef: ({ macAddress }) => ({
    payload: { foodLists: sampleShoppingLists(macAddress).map(({ list }) => inWords(list)) },
  }),
  // An unknown list id gives an empty list of items instead of an error.
  retrieveDetailShoppingList: ({ macAddress, shoppingList }) => ({
    payload: { items: sampleShoppingLists(macAddress).find(({ list }) => list.id === shoppingList)?.entries ?? [] },
  }),

  retrieveSmartInventoryCategories: () => ({ payload: { items: inventoryCategories } }),
  retrieveSmartInventoryMacroCategories: () => ({ payload: { records: macroCategories } }),
  // Tags have no separate id here, so the name serves as both.
  retrieveSmartInventoryTags: () => ({ payload: { records: sampleTags.map((name) => ({ id: name, name })) } }),
  retrieveSmartInventoryItemList: ({ macAddress }) => ({ payload: sampleItems(macAddress) }),
  sendBarcode: ({ eanRecognized, inventoryId }) => ({ payload: productOf(eanRecognized, inventoryId) }),
  fetchSmartInventoryPositions: () => ({ payload: defaultPositions }),
  // The current time makes the id differ between positions created at different moments. The new
  // position isn't added to defaultPositions, so fetchSmartInventoryPositions returns the same
  // list as before.
  createSmartInventoryPosition: ({ customName }) => ({
    payload: { id: `demo-${Date.now()}`, type: 'custom', customName, preservationType: 'custom' },
  }),
  updateSmartInventoryPosition: ({ id, customName }) => ({
    payload: { records: [{ id, type: 'custom', customName, preservationType: 'custom' }] },
  }),
  // Only the id is known from the request, so the name in the returned record is empty.
  deleteSmartInventoryPosition: ({ id }) => ({
    payload: [{ id, type: 'custom', customName: '', preservationType: 'custom' }],
  }),

  itemList: () => ({ payload: { labels: inWords(labels) } }),
  updateItem: (garment) => ({ payload: garment }),
  deleteItem: () => ({ payload: { labels } }),
  tagList: () => ({ payload: { tags: ['Tag1', 'Tag2', 'Tag3', 'Tag4'] } }),
  retrieveSnapWashCycle: () => ({ payload: mixedLaundry }),
  retrieveSnapWashDW: () => ({ payload: mixedDishes }),
  retrieveInventoryRules: (applianceType) => ({ payload: careRulesOf(applianceType) }),
};
