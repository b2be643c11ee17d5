/*
 * Answers requests about food lists, shopping lists, stored items and storage positions, mostly by
 * opening a Larder on a person's records for that one call. No larder is held between calls, so
 * the records are the only state that requests share. Before serving, the handlers are wrapped so
 * that each call acts for the person that `keeperOf` names for the appliance, not for the caller.
 * Furnishing a home or a cooling appliance fills the same larders with default lists and, where
 * someone lives in, with samples.
 */
import { foodPlacesOf, withTarNixRoom } from '@/services/clients/foodPlaces';
import { randomUUID } from 'node:crypto';
import {
  defaultFoodLists,
  foodNames,
  sampleItems,
  sampleShoppingLists,
  sampleTags,
  productOf,
  storedItem,
} from '@/services/clients/foodSamples';
import { labelInventoryDemoAnswers as demo } from '@/services/clients/LabelInventoryDemoAnswers';
import { labelInventoryEndpoints } from '@/services/model/labelInventoryEndpoints';
import { foodCategoryKey, foodCategoryNames } from '@/services/model/records/foodCategories';
import type { SmartInventoryItem, SmartInventoryPosition } from '@/services/model/records/foodRecords';
import type { Records } from '../accounts/Records';
import { kept } from '../api/answers';
import { serve } from '../api/Client';
import type { Call, Handlers } from '../api/Handlers';
import { dishPlacerHandlers } from '../dishes/dishPlacer';
import type { Cloud } from '../Cloud';
import type { Feature } from '../Feature';
import { Larder, POSITIONS, positionsOf } from '../food/Larder';
import { Refusal } from '../http/Refusal';
import { settingsAddress } from '../notices/sendNotice';

/**
 * Key of the inventory that belongs to no appliance; it applies whenever a call has no
 * `macAddress`.
 */
const WIDGET = 'widget';
const KEYS = 'food/inventories';

/** Stores the key of each inventory at its first use, since places and tags are shared by all of them. */
function larderAt(records: Records, key = WIDGET) {
  // The key is part of the address, so opening an inventory again overwrites its entry instead of
  // adding a second one. `lardersOf` relies on this list to find the inventories.
  records.replace(`${KEYS}/${key}`, key);
  return new Larder(records, key);
}
const larderOf = ({ person, path }: Call) => larderAt(person.records, path.macAddress);
/**
 * Opens the larders directly, because the keys it reads were registered by `larderAt` before.
 */
const lardersOf = ({ person: { records } }: Call) => records.list(KEYS).map((key) => new Larder(records, String(key)));

/** Several operations share a path, but name its parameters differently. */
const listOf = ({ path }: Call) => path.foodList ?? path.shoppingList ?? path.inventoryId ?? path.shoppingListId ?? '';
const lineOf = ({ path }: Call) => path.foodListItem ?? path.shoppingListItem ?? '';

const done = { payload: {} };

/**
 * Food lists and own shopping lists are both edited and removed through this group of functions.
 * They find list and line by whichever parameter name the path uses, so one function serves
 * several operations.
 */
const editOwnList = (call: Call) => ({ payload: larderOf(call).editOwnList(listOf(call), call.body) });
const addLine = (call: Call) => ({ payload: larderOf(call).addLine(listOf(call), call.body) });
const editLine = (call: Call) => ({ payload: larderOf(call).editLine(listOf(call), lineOf(call), call.body) });

function removeOwnList(call: Call) {
  larderOf(call).removeOwnList(listOf(call));
  return done;
}

function removeLine(call: Call) {
  larderOf(call).removeLine(listOf(call), lineOf(call));
  return done;
}

const handlers: Handlers<typeof labelInventoryEndpoints> = {
  retrieveFoodListRefrigerator: (call) => ({ payload: { foodLists: larderOf(call).foodLists } }),
  // `type` comes after the body, so a request can't choose another type for its list.
  createFoodListRefrigerator: (call) => ({ payload: larderOf(call).addFoodList({ ...call.body, type: 'custom' }) }),
  editFoodListRefrigerator: editOwnList,
  deleteFoodListRefrigerator: removeOwnList,
  // `qty` repeats the line's quantity and is 1 only if there is none: a quantity of 0 stays 0.
  retrieveFoodListInventory: (call) => ({
    payload: larderOf(call).food.map((line) => ({ ...line, qty: line.quantity ?? 1 })),
  }),
  // Every item becomes the body of a copy of the call. The path stays the same, so `addLine` finds
  // the same larder and list each time.
  addManyItemsToFoodList: (call) => ({
    payload: call.body.items.map((body: object) => addLine({ ...call, body }).payload),
  }),
  addFoodItemToList: addLine,
  editFoodItemInventoryList: editLine,
  deleteFoodItemInventoryList: removeLine,
  retrieveTarNixCategory({ person, address }) {
    // With nothing stored at this address, or no categories in it, both names are undefined. A
    // third category would be ignored.
    const [category1, category2] = (person.records.read(address) as { categories?: string[] })?.categories ?? [];
    return { payload: { category1, category2 } };
  },
  updateTarNixCategory: kept(),

  retrieveShoppingListRef: (call) => ({ payload: { foodLists: larderOf(call).ownShoppingLists } }),
  createShoppingListRef: (call) => ({ payload: larderOf(call).addOwnShoppingList(call.body) }),
  editShoppingListRef: editOwnList,
  deleteShoppingListRef: removeOwnList,
  retrieveDetailShoppingList: (call) => ({ payload: { items: larderOf(call).linesOf(listOf(call)) } }),
  addFoodItemToShoppingList: addLine,
  editFoodItemShoppingList: editLine,
  deleteFoodItemShoppingList: removeLine,

  retrieveSmartInventoryItemList: (call) => ({ payload: larderOf(call).items }),
  createSmartInventoryItem: (call) => ({ payload: larderOf(call).addItem(call.body) }),
  multipleInsertSmartInventoryItems: (call) => ({
    payload: call.body.items.map((item: object) => larderOf(call).addItem(item)),
  }),
  editSmartInventoryItems(call) {
    const larder = larderOf(call);
    // The category counts under the name that it has in a new item.
    for (const { idMacrocategoryCategory: _, ...item } of call.body.items as SmartInventoryItem[]) {
      // Only a quick edit down to exactly 0 removes the item. An ordinary edit keeps it with
      // quantity 0, and a quick edit without a quantity changes the other fields.
      if (call.body.quickEdit && item.quantity === 0) larder.removeItem(item.id);
      else larder.editItem(item.id, item);
    }
    return done;
  },
  removeSmartInventoryItems(call) {
    for (const id of call.body.itemIds) larderOf(call).removeItem(id);
    return done;
  },
  sendBarcode: ({ body }) => ({ payload: productOf(String(body.eanRecognized), body.inventoryId) }),
  retrieveSmartInventoryTags(call) {
    // Tags are collected from all inventories of the person, not just the one in the path. Items
    // without tags add nothing.
    const used = lardersOf(call).flatMap(({ items }) => items.flatMap(({ tags = [] }) => tags));
    // The set keeps the first occurrence of a name, so sample tags lead: samples a, b and used
    // tags b, c give a, b, c. The name doubles as the id.
    return { payload: { records: [...new Set([...sampleTags, ...used])].map((name) => ({ id: name, name })) } };
  },

  fetchSmartInventoryPositions: ({ person }) => ({ payload: positionsOf(person.records) }),
  // Both types are set after the body and override whatever the request says about them.
  createSmartInventoryPosition: ({ person, body }) => ({
    payload: person.records.add(POSITIONS, { ...body, type: 'custom', preservationType: 'custom' }),
  }),
  updateSmartInventoryPosition: ({ person, address, body }) => ({
    payload: { records: [person.records.merge(address, body) as SmartInventoryPosition] },
  }),
  deleteSmartInventoryPosition(call) {
    // Read before it is removed, since its id is needed to clear the larders and the answer
    // contains it.
    const position = call.person.records.read(call.address) as SmartInventoryPosition | undefined;
    if (!position) throw new Refusal(404, { error: 'No such position' });
    call.person.records.remove(call.address);
    // Positions are shared by all inventories, so each larder has to let go of the removed one, or
    // its items would still refer to it.
    for (const larder of lardersOf(call)) larder.clearPlace(position.id);
    return { payload: [position] };
  },

  retrieveSmartStorageShoppingList: (call) => ({ payload: { foodLists: larderOf(call).shoppingLists } }),
  createSmartStorageShoppingList: (call) => ({ payload: larderOf(call).addShoppingList(call.body) }),
  editSmartStorageShoppingList: (call) => ({ payload: larderOf(call).editShoppingList(call.body.foodList, call.body) }),
  deleteSmartStorageShoppingList(call) {
    larderOf(call).removeShoppingList(listOf(call));
    return done;
  },
  retrieveSmartStorageDetailShoppingList: (call) => ({ payload: { items: larderOf(call).entries(listOf(call)) } }),
  addFoodItemToSmartStorageShoppingList: (call) => ({ payload: larderOf(call).addEntry(listOf(call), call.body) }),
  // Looks the entry up by its id among records that have a `listId`, without asking which list it
  // is on. Ids are compared as text because the path holds text.
  manageSmartStorageShoppingListCart: ({ person, path, body }) => ({
    payload: person.records.mergeWhere(
      (entry) => 'listId' in entry && String(entry.id) === path.shoppingListItem,
      body,
    ),
  }),

  retrieveFoodLocatorRefrigerator: ({ body }) => ({ payload: withTarNixRoom(foodPlacesOf(body.foodCategory)) }),
  retrieveFoodLocatorCategories: () => ({
    payload: foodCategoryNames.map((name) => ({ name: foodCategoryKey(name) })),
  }),
};

/** The same food for everybody who shares the refrigerator. */
const shared = ({ homes }: Cloud) =>
  Object.fromEntries(
    Object.entries(handlers).map(([name, answer]) => [
      name,
      (call: Call) => answer({ ...call, person: homes.keeperOf(call.path.macAddress, call.person) }),
    ]),
  ) as typeof handlers;

/**
 * Fills a larder with samples. `isKept` applies to the items alone: the shopping lists are added
 * in full even if items are filtered out. A list goes in before its entries, which are added by
 * its id.
 */
function stockUp(larder: Larder, key: string, isKept: (item: SmartInventoryItem) => boolean = () => true) {
  // Items are added from the last sample to the first. `toReversed` works on a copy.
  for (const item of sampleItems(key).filter(isKept).toReversed()) larder.addItem(item);
  for (const { list, entries } of sampleShoppingLists(key)) {
    larder.addShoppingList(list);
    for (const entry of entries) larder.addEntry(list.id, entry);
  }
}

/** Written at the refrigerator's own display. */
const NOTED = { id: 'noted-at-the-door', name: 'Noted at the fridge' };

const ASK_FIRST = { completeShoppingListAlert: true, repeatShoppingListAlert: true, deleteShoppingListAlert: true };
/**
 * Used in rotation, so with `fridge` named twice, half of the items land there.
 */
const PLACES = ['fridge', 'freezer', 'pantry', 'fridge'];

/**
 * The handlers of the dish placer are spread last and would win if both tables had the same name.
 * They are not wrapped by `shared` here.
 */
export const feature: Feature = (cloud) => ({
  clients: [serve('labelInventory', labelInventoryEndpoints, { ...shared(cloud), ...dishPlacerHandlers(cloud) }, demo)],
  furnishHome({ person, isLivedIn }) {
    const larder = larderAt(person.records);
    for (const list of defaultFoodLists) larder.addFoodList(list);
    if (isLivedIn) stockUp(larder, WIDGET);
  },
  furnishAppliance({ macAddress, record: { applianceTypeName: type } }, { person, isLivedIn }) {
    // Other appliances get neither an inventory nor these settings.
    if (type !== 'REF' && type !== 'FRE') return;
    person.records.merge(settingsAddress(macAddress), ASK_FIRST);
    const larder = larderAt(person.records, macAddress);
    for (const list of defaultFoodLists) larder.addFoodList(list);
    // The settings and default lists above are given to appliances in homes that nobody lives in
    // too; only the samples stop here.
    if (!isLivedIn) return;
    // A `REF` takes all samples, a `FRE` only those whose preservation type is `freezer`.
    stockUp(larder, macAddress, (item) => type === 'REF' || item.preservationType === 'freezer');
    larder.addOwnShoppingList(NOTED);
    // The list has to exist by now, as the lines are added by its id.
    for (const name of ['Butter', 'Peas']) larder.addLine(NOTED.id, { name, tags: ['setAsNotBought'] });
  },
  controls: {
    /** Adds `count` items to an appliance's inventory, or to the one without an appliance. */
    'POST food'({ body: { email, macAddress, count = 500 } }) {
      const person = cloud.people.find(email);
      if (!person) throw new Refusal(404, { error: 'Name an email' });
      const larder = larderAt(person.records, macAddress);
      for (let made = 0; made < count; made++) {
        // Both lists are walked in a circle: item 5 gets the second place, `freezer`, because 5 %
        // 4 is 1. The defaults only matter if an index finds nothing.
        const [name = 'Milk', place = 'fridge'] = [foodNames[made % foodNames.length], PLACES[made % PLACES.length]];
        // The last value runs from -3 to 86 and takes each number once in 90 items: item 0 gets
        // -3, item 1 gets 4, and item 13 gets 91 % 90 - 3 = -2.
        larder.addItem(storedItem(randomUUID(), [name, place, ((made * 7) % 90) - 3]));
      }
      // The size of the whole inventory, including what it held before.
      return { count: larder.items.length };
    },
  },
});
