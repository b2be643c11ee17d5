/*
 * Holds one table of sample foods and derives the catalogue, scanned products, stored items and
 * shopping lists from it. The food's name is the key that joins the tables, and the compiler
 * checks it wherever FoodName is used. The catalogue, positions and food lists are built once when
 * the module loads, so the tables they read have to be declared before them. Expiry dates are
 * instead counted from the current day at each call, which keeps the samples equally fresh on any
 * day.
 */
import { addDays, format } from 'date-fns';
import { foodCategoryId, type FoodCategoryName } from '../model/records/foodCategories';
import type {
  FoodCatalogueItem,
  FoodList,
  ScannedProduct,
  ShoppingListItem,
  ShoppingListRecord,
  SmartInventoryItem,
  SmartInventoryPosition,
} from '../model/records/foodRecords';

type Known = [category: FoodCategoryName, daysInFridge: number, daysInFreezer: number, amount: number, unit: string];

/**
 * For each food: its category, the days that it keeps in the fridge and the freezer, and the usual amount and unit. 0 is for
 * what doesn't belong into the freezer: shells and jars burst there.
 */
const foods = {
  'Apple juice': ['DRINKS', 10, 240, 1, 'l'],
  Apples: ['FRUIT', 30, 240, 6, 'pz'],
  Bacon: ['COLD_CUTS', 7, 30, 200, 'g'],
  'Basmati rice': ['PASTA', 540, 540, 1, 'kg'],
  Blueberries: ['FRUIT', 7, 300, 250, 'g'],
  Broccoli: ['VEGETABLES', 5, 300, 500, 'g'],
  Butter: ['DAIRY_PRODUCT', 45, 270, 250, 'g'],
  Carrots: ['VEGETABLES', 28, 300, 1, 'kg'],
  Cheddar: ['CHEESES', 30, 180, 350, 'g'],
  'Chicken breast': ['POULTRY', 2, 270, 400, 'g'],
  'Cod fillets': ['FISH', 1, 180, 4, 'pz'],
  'Cooked ham': ['COLD_CUTS', 5, 60, 150, 'g'],
  'Crème fraîche': ['DAIRY_PRODUCT', 14, 90, 200, 'ml'],
  'Dark chocolate': ['SWEETS', 365, 365, 100, 'g'],
  Eggs: ['EGGS', 28, 0, 10, 'pz'],
  Gherkins: ['PICKLES', 90, 0, 330, 'g'],
  'Greek yoghurt': ['YOGURT', 14, 60, 500, 'g'],
  Lasagne: ['LEFTOVERS', 2, 90, 2, 'pt'],
  Lemons: ['FRUIT', 21, 120, 3, 'pz'],
  Milk: ['DAIRY_PRODUCT', 7, 90, 1, 'l'],
  'Minced beef': ['MEAT', 1, 120, 500, 'g'],
  Mozzarella: ['SOFT_CHEESES', 10, 90, 125, 'g'],
  Mustard: ['PICKLES', 180, 0, 200, 'ml'],
  Parmesan: ['CHEESES', 60, 240, 200, 'g'],
  Peas: ['VEGETABLES', 4, 300, 450, 'g'],
  'Pinot Grigio': ['WINE', 730, 0, 75, 'cl'],
  'Pumpkin soup': ['LEFTOVERS', 2, 90, 4, 'pt'],
  Salmon: ['FISH', 1, 90, 300, 'g'],
  'Sourdough bread': ['BREAD', 5, 90, 1, 'pz'],
  Spaghetti: ['PASTA', 720, 720, 500, 'g'],
  Spinach: ['VEGETABLES', 5, 300, 250, 'g'],
  Tomatoes: ['VEGETABLES', 7, 60, 6, 'pz'],
  'Vanilla ice cream': ['SWEETS', 1, 120, 900, 'ml'],
} satisfies Record<string, Known>;
/**
 * This union of exact names exists because the table uses satisfies; an annotation as a Record
 * would widen the keys to string.
 */
export type FoodName = keyof typeof foods;
/**
 * Object.keys returns plain strings, hence the cast. The order is that of the table, and the
 * catalogue's ids depend on it.
 */
export const foodNames = Object.keys(foods) as FoodName[];

/**
 * The tuple gives both the BuiltInPlace type and the order of the default positions and food
 * lists.
 */
const places = ['fridge', 'freezer', 'pantry'] as const;
type BuiltInPlace = (typeof places)[number];
const nameOfPlace = (place: BuiltInPlace) => `REF.FOOD_LIST.${place.toUpperCase()}`;

/** The service has positions and food lists for the same places, each with ids of their own. */
export const defaultPositions = places.map((place): SmartInventoryPosition => ({
  id: `position-${place}`,
  type: 'default',
  customName: nameOfPlace(place),
  preservationType: place,
}));
export const defaultFoodLists = places.map((place): FoodList => ({
  id: `food-list-${place}`,
  name: nameOfPlace(place),
  type: place,
}));

/**
 * Only foods with a fixed usual place are listed. The others get no inventoryId in the catalogue.
 */
const usualPlaces: Partial<Record<FoodName, BuiltInPlace>> = {
  'Basmati rice': 'pantry',
  'Dark chocolate': 'pantry',
  Peas: 'freezer',
  'Sourdough bread': 'pantry',
  Spaghetti: 'pantry',
  'Vanilla ice cream': 'freezer',
};

/**
 * The id is the place in the table plus one: Apple juice is 1, Apples is 2. A food inserted in the
 * middle therefore shifts the ids of all that follow.
 */
export const foodCatalogue = foodNames.map((name, index): FoodCatalogueItem => {
  const [category, fridgeExpiryTime, freezerExpiryTime] = foods[name];
  // For Peas this finds food-list-freezer. For Milk the usual place is undefined, which equals no
  // list's type, so the id stays undefined.
  const inventoryId = defaultFoodLists.find(({ type }) => type === usualPlaces[name])?.id;
  const kept = { fridgeExpiryTime, freezerExpiryTime, inventoryId };
  return { id: index + 1, name, defaultCategoryId: foodCategoryId(category), ...kept };
});

/**
 * Each food has at most one barcode here, as storedItem searches the table backwards and takes the
 * first code for a name.
 */
const barcodes: Partial<Record<string, FoodName>> = {
  '2000000000015': 'Milk',
  '2000000000022': 'Butter',
  '2000000000039': 'Greek yoghurt',
  '2000000000046': 'Mozzarella',
  '2000000000053': 'Eggs',
  '2000000000060': 'Salmon',
  '2000000000077': 'Peas',
  '2000000000084': 'Basmati rice',
  '2000000000091': 'Spaghetti',
  '2000000000107': 'Apple juice',
  '2000000000114': 'Dark chocolate',
  '2000000000121': 'Vanilla ice cream',
};

/**
 * Counts calendar days in local time, so a change of the clocks doesn't shift the date. A negative
 * count gives a day in the past.
 */
const inDays = (days: number) => format(addDays(new Date(), days), 'yyyy/MM/dd');

/** The product with this barcode, as bought today and stored at the given position. Null for an unknown barcode. */
export function productOf(eanCode: string, positionId?: string | number): ScannedProduct | null {
  // The own-property check matters because the code is arbitrary text: "constructor" would
  // otherwise find an inherited function, and destructuring its missing food entry would throw.
  const name = Object.hasOwn(barcodes, eanCode) && barcodes[eanCode];
  if (!name) return null;
  const [category, inFridge, inFreezer, quantity, unit] = foods[name];
  const position = defaultPositions.find(({ id }) => id === positionId);
  // Only the freezer has shelf lives of its own. The pantry, an unknown position and a missing one
  // all use the fridge's days: Salmon gets 90 days in the freezer and 1 anywhere else.
  const days = position?.preservationType === 'freezer' ? inFreezer : inFridge;
  // 0 days means that the food doesn't belong there, so the date is left out instead of being
  // today's.
  const expirationDate = days ? inDays(days) : undefined;
  return { eanCode, name, idMacrocategoryCategory: foodCategoryId(category), expirationDate, quantity, unit };
}

/**
 * The days left are set per row and may be negative for food that has expired, like the Cooked ham
 * with -1. Everything after them is a tag.
 */
export type Stock = [name: FoodName, place: string, daysLeft: number, ...tags: string[]];

/**
 * The expiry date comes from the row and not from the food's shelf life, so samples can be at any
 * stage. Foods without a barcode, such as Spinach, get an undefined eanCode.
 */
export function storedItem(id: string, [name, preservationType, daysLeft, ...tags]: Stock): SmartInventoryItem {
  const [category, , , quantity, unit] = foods[name];
  return {
    id,
    name,
    eanCode: Object.keys(barcodes).find((code) => barcodes[code] === name),
    idMacrocategoryCategory: foodCategoryId(category),
    expirationDate: inDays(daysLeft),
    quantity,
    unit,
    preservationType,
    tags,
  };
}

/** The newest first. */
const stock: Stock[] = [
  ['Milk', 'fridge', 5, 'Open'],
  ['Salmon', 'fridge', 1],
  ['Spinach', 'fridge', 2, 'Organic'],
  ['Peas', 'freezer', 210],
  ['Eggs', 'fridge', 19, 'Organic'],
  ['Cooked ham', 'fridge', -1, 'Open'],
  ['Greek yoghurt', 'fridge', 8],
  ['Sourdough bread', 'pantry', 3],
  ['Pinot Grigio', 'fridge', 600],
  ['Cheddar', 'fridge', 24, 'Open'],
  ['Carrots', 'fridge', 12, 'Organic'],
  ['Chicken breast', 'freezer', 160],
  ['Basmati rice', 'pantry', 400],
  ['Butter', 'fridge', 31],
  ['Vanilla ice cream', 'freezer', 75, 'Open'],
  ['Spaghetti', 'pantry', 520],
  ['Lasagne', 'freezer', 2, 'Homemade'],
  ['Pumpkin soup', 'freezer', 48, 'Homemade'],
];

/** The sample items of one inventory. */
export const sampleItems = (macAddress: string) =>
  stock.map((row, place) => storedItem(`${macAddress}-food-${place + 1}`, row));

/**
 * These are the distinct tags of the stock rows, kept by hand: a new tag there doesn't appear here
 * by itself.
 */
export const sampleTags = ['Homemade', 'Open', 'Organic'];

/**
 * The completed flag is set by hand and isn't derived from the entries; the one completed list has
 * nothing left to buy.
 */
const shopping: { name: string; completed: boolean; toBuy: FoodName[]; inCart: FoodName[] }[] = [
  { name: 'Weekly shop', completed: false, toBuy: ['Tomatoes', 'Mozzarella', 'Apples', 'Milk'], inCart: ['Lemons'] },
  { name: 'Sunday brunch', completed: false, toBuy: ['Eggs', 'Bacon', 'Blueberries'], inCart: [] },
  { name: 'Pasta night', completed: true, toBuy: [], inCart: ['Spaghetti', 'Parmesan', 'Minced beef'] },
];

/**
 * The address is part of each id, so lists of different appliances don't share ids.
 */
export const sampleShoppingLists = (macAddress: string): { list: ShoppingListRecord; entries: ShoppingListItem[] }[] =>
  shopping.map(({ name, completed, toBuy, inCart }, place) => {
    const listId = `${macAddress}-list-${place + 1}`;
    // Numbering runs on from the foods to buy to those in the cart, which keeps the ids unique
    // within a list: in the first list Lemons comes after four others and ends in -5.
    const entries = [...toBuy, ...inCart].map((food, line): ShoppingListItem => {
      const [category, , , amount, unit] = foods[food];
      // Membership goes by name, so a food must be in only one of the two arrays; in both, it
      // would appear twice as being in the cart.
      const isInCart = inCart.includes(food);
      // For foods counted in pz the usual amount is the quantity, such as 6 for Tomatoes. For
      // other units it is the size of a pack, so Mozzarella with 125 g becomes a quantity of 1.
      return {
        id: `${listId}-${line + 1}`,
        listId,
        name: food,
        categoryId: foodCategoryId(category),
        quantity: unit === 'pz' ? amount : 1,
        inCart: isInCart,
        notes: '',
        tags: isInCart ? [] : ['setAsNotBought'],
      };
    });
    return { list: { id: listId, name, icon: null, completed }, entries };
  });
