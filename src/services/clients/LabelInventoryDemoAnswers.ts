import { addDays, format } from 'date-fns';
import { ProviderType } from '../configuration/model/configEnums';
import type {
  FoodCatalogueItem,
  FoodCategory,
  FoodList,
  FoodListItem,
  FoodLocatorEntry,
  ShoppingListItem,
  SmartInventoryItem,
  SmartInventoryPosition,
} from '../model/records/foodRecords';
import type { DemoAnswers } from '../model/endpoint';
import type { labelInventoryEndpoints } from '../model/labelInventoryEndpoints';
import { careRulesOf, mixedDishes, mixedLaundry, sampleGarments as labels } from './wardrobeSamples';

/** Category: degrees at which it keeps best. */
const temperatures = { DAIRY: 4, MEAT: 2, FISH: 1, FRUIT: 6, VEGETABLES: 5, EGGS: 5, DRINKS: 6, WINE: 8, LEFTOVERS: 3 };
const names = Object.keys(temperatures);
const categories = names.map((name, index): FoodCategory => ({ id: index + 1, name: `REF.FOOD_CATEGORY.${name}` }));
const categoryOf = (name: keyof typeof temperatures) => names.indexOf(name) + 1;

const food = (name: string, category: keyof typeof temperatures, fridge: number, freezer: number) => ({
  name,
  defaultCategoryId: categoryOf(category),
  fridgeExpiryTime: fridge,
  freezerExpiryTime: freezer,
});
const foodItems = [
  food('Milk', 'DAIRY', 7, 90),
  food('Yoghurt', 'DAIRY', 14, 60),
  food('Cheddar', 'DAIRY', 30, 180),
  food('Chicken', 'MEAT', 2, 270),
  food('Salmon', 'FISH', 2, 90),
  food('Eggs', 'EGGS', 28, 0),
  food('Apples', 'FRUIT', 30, 240),
  food('Spinach', 'VEGETABLES', 5, 300),
  food('Carrots', 'VEGETABLES', 28, 300),
  food('Apple juice', 'DRINKS', 10, 240),
].map((item, index): FoodCatalogueItem => Object.assign(item, { id: index + 1 }));

const foodLists: FoodList[] = [
  { id: 'fridge', name: 'REF.FOOD_LIST.FRIDGE', type: 'fridge' },
  { id: 'freezer', name: 'REF.FOOD_LIST.FREEZER', type: 'freezer' },
  { id: 'pantry', name: 'REF.FOOD_LIST.PANTRY', type: 'pantry' },
];

const inDays = (days: number) => addDays(new Date(), days);
const stored = (id: string, name: string, qty: number, category: keyof typeof temperatures, days: number) => ({
  id,
  name,
  qty,
  foodCategoryId: categoryOf(category),
  expiryDate: inDays(days).toISOString(),
  tags: [],
});
const inFridge: FoodListItem[] = [
  stored('demo-milk', 'Milk', 2, 'DAIRY', 5),
  stored('demo-salmon', 'Salmon', 1, 'FISH', 1),
  stored('demo-carrots', 'Carrots', 6, 'VEGETABLES', 12),
];

const toBuy: ShoppingListItem[] = [
  { id: 'demo-eggs', listId: 'demo-weekend', name: 'Eggs', quantity: 10, categoryId: categoryOf('EGGS') },
  { id: 'demo-spinach', listId: 'demo-weekend', name: 'Spinach', quantity: 1, categoryId: categoryOf('VEGETABLES') },
];

const inventory: SmartInventoryItem[] = [
  {
    id: 'demo-rice',
    name: 'Basmati rice',
    quantity: 1,
    unit: 'kg',
    preservationType: 'pantry',
    idMacrocategoryCategory: 3,
    expirationDate: format(inDays(200), 'yyyy/MM/dd'),
  },
  {
    id: 'demo-peas',
    name: 'Peas',
    quantity: 450,
    unit: 'g',
    preservationType: 'freezer',
    idMacrocategoryCategory: 2,
    expirationDate: format(inDays(90), 'yyyy/MM/dd'),
  },
];
const positions = ['fridge', 'freezer', 'pantry'].map((name): SmartInventoryPosition => ({
  id: name,
  type: 'default',
  customName: `SMART_INVENTORY.POSITION.${name.toUpperCase()}`,
  preservationType: name,
}));
const inventoryCategories = [
  { id: 1, name: 'SMART_INVENTORY.CATEGORY.DAIRY', macrocategory: 'FRESH' },
  { id: 2, name: 'SMART_INVENTORY.CATEGORY.VEGETABLES', macrocategory: 'FRESH' },
  { id: 3, name: 'SMART_INVENTORY.CATEGORY.GRAIN', macrocategory: 'DRY' },
];

/** The zone of the refrigerator that suits a category. */
const places = Object.entries({
  LOWEST_SHELF: ['MEAT', 'FISH'],
  MIDDLE_SHELF: ['DAIRY', 'LEFTOVERS'],
  DRAWER: ['FRUIT', 'VEGETABLES'],
  DOOR: ['EGGS', 'DRINKS', 'WINE'],
}).flatMap(([zone, foods]) => foods.map((name): FoodLocatorEntry => ({ foodCategory: name, zone })));

const { EDF, EDISON, IBERDROLA, OCTOPUS, OSTROM } = ProviderType;

export const labelInventoryDemoAnswers: DemoAnswers<typeof labelInventoryEndpoints> = {
  retrieveEnergyProvider: () => ({ payload: [EDF, EDISON, IBERDROLA, OCTOPUS, OSTROM].map((name) => ({ name })) }),
  retrieveFoodItemRefrigerator: () => ({ payload: { foodItems } }),
  retrieveFoodCategoryRefrigerator: () => ({ payload: { items: categories } }),
  retrieveFoodCategoryTemperature: () => ({ payload: temperatures }),
  retrieveFoodLocatorRefrigerator: ({ foodCategory }) => ({
    payload: places.filter((place) => foodCategory.endsWith(place.foodCategory)),
  }),
  updateTarNixCategory: (_, { categories: [...chosen] }) => ({
    payload: categories.filter(({ id }) => id === chosen.slice(0, 3).find(Boolean)),
  }),
  retrieveFoodListRefrigerator: () => ({ payload: { foodLists } }),
  retrieveFoodListInventory: () => ({ payload: inFridge }),
  retrieveShoppingListRef: () => ({
    payload: { foodLists: [{ id: 'demo-weekend', name: 'Weekend', icon: null, completed: false }] },
  }),
  retrieveDetailShoppingList: () => ({ payload: { items: toBuy } }),

  retrieveSmartInventoryCategories: () => ({ payload: { items: inventoryCategories } }),
  retrieveSmartInventoryMacroCategories: () => ({ payload: { records: [{ id: 'FRESH' }, { id: 'DRY' }] } }),
  retrieveSmartInventoryTags: () => ({
    payload: {
      records: [
        { id: 1, name: 'Organic' },
        { id: 2, name: 'Open' },
      ],
    },
  }),
  retrieveSmartInventoryItemList: () => ({ payload: inventory }),
  fetchSmartInventoryPositions: () => ({ payload: positions }),
  createSmartInventoryPosition: ({ customName }) => ({
    payload: { id: `demo-${Date.now()}`, type: 'custom', customName, preservationType: 'custom' },
  }),
  updateSmartInventoryPosition: ({ id, customName }) => ({
    payload: { records: [{ id, type: 'custom', customName, preservationType: 'custom' }] },
  }),
  deleteSmartInventoryPosition: ({ id }) => ({
    payload: [{ id, type: 'custom', customName: '', preservationType: 'custom' }],
  }),

  itemList: () => ({ payload: { labels } }),
  updateItem: (garment) => ({ payload: garment }),
  deleteItem: () => ({ payload: { labels } }),
  tagList: () => ({ payload: { tags: ['Tag1', 'Tag2', 'Tag3', 'Tag4'] } }),
  retrieveSnapWashCycle: () => ({ payload: mixedLaundry }),
  retrieveSnapWashDW: () => ({ payload: mixedDishes }),
  retrieveInventoryRules: (applianceType) => ({ payload: careRulesOf(applianceType) }),
};
