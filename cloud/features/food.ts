import { foodPlacesOf, withTarNixRoom } from '@/services/clients/foodPlaces';
import { randomUUID } from 'node:crypto';
import {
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
import { asFoodListItem, asInventoryItem } from '@/services/model/records/foodViews';
import type { Records } from '../accounts/Records';
import { kept, payloadOf } from '../api/answers';
import { serve } from '../api/Client';
import type { Call, Handlers } from '../api/Handlers';
import { dishPlacerHandlers } from '../dishes/dishPlacer';
import type { Feature } from '../Feature';
import { Larder, POSITIONS, positionsOf } from '../food/Larder';
import { Refusal } from '../http/Refusal';
import { settingsAddress } from '../notices/sendNotice';

const WIDGET = 'widget';
const KEYS = 'food/inventories';

/** Stores the key of each inventory at its first use, since places and tags are shared by all of them. */
function larderAt(records: Records, key = WIDGET) {
  records.replace(`${KEYS}/${key}`, key);
  return new Larder(records, key);
}
const larderOf = ({ person, path }: Call) => larderAt(person.records, path.macAddress);
const lardersOf = ({ person: { records } }: Call) => records.list(KEYS).map((key) => new Larder(records, String(key)));

/** Several operations share a path, but name its parameters differently. */
const listOf = ({ path }: Call) => path.foodList ?? path.shoppingList ?? path.inventoryId ?? path.shoppingListId ?? '';
const lineOf = ({ path }: Call) => path.foodListItem ?? path.shoppingListItem ?? '';

const done = { payload: {} };

const editList = (call: Call) => ({ payload: larderOf(call).editList(listOf(call), call.body) });

function removeList(call: Call) {
  larderOf(call).removeList(listOf(call));
  return done;
}

function addLine(call: Call) {
  const [larder, list] = [larderOf(call), listOf(call)];
  const isFood = larder.isPlace(list);
  return { payload: isFood ? larder.addItem(asInventoryItem(call.body, list)) : larder.addEntry(list, call.body) };
}

function editLine(call: Call) {
  const [larder, list, id] = [larderOf(call), listOf(call), lineOf(call)];
  if (larder.isPlace(list)) return { payload: larder.editItem(id, asInventoryItem(call.body, list)) };
  return { payload: larder.editEntry(list, id, call.body) };
}

function removeLine(call: Call) {
  const [larder, list, id] = [larderOf(call), listOf(call), lineOf(call)];
  if (larder.isPlace(list)) larder.removeItem(id);
  else larder.removeEntry(list, id);
  return done;
}

function lines(call: Call) {
  const [larder, list] = [larderOf(call), listOf(call)];
  const food = () => larder.items.filter(({ preservationType }) => preservationType === list).map(asFoodListItem);
  return { payload: { items: larder.isPlace(list) ? food() : larder.entries(list) } };
}

const shoppingLists = (call: Call) => ({ payload: { foodLists: larderOf(call).shoppingLists } });
const addShoppingList = (call: Call) => ({ payload: larderOf(call).addShoppingList(call.body) });

const handlers: Handlers<typeof labelInventoryEndpoints> = {
  retrieveFoodListRefrigerator: (call) => ({ payload: { foodLists: larderOf(call).foodLists } }),
  createFoodListRefrigerator: (call) => ({ payload: larderOf(call).addFoodList({ ...call.body, type: 'custom' }) }),
  editFoodListRefrigerator: editList,
  deleteFoodListRefrigerator: removeList,
  retrieveFoodListInventory: (call) => ({ payload: larderOf(call).items.map(asFoodListItem) }),
  addManyItemsToFoodList: (call) => ({
    payload: call.body.items.map((body: object) => addLine({ ...call, body }).payload),
  }),
  addFoodItemToList: addLine,
  editFoodItemInventoryList: editLine,
  deleteFoodItemInventoryList: removeLine,
  retrieveTarNixCategory({ person, address }) {
    const [category1, category2] = (person.records.read(address) as { categories?: string[] })?.categories ?? [];
    return { payload: { category1, category2 } };
  },
  updateTarNixCategory: kept(),

  retrieveShoppingListRef: shoppingLists,
  createShoppingListRef: addShoppingList,
  editShoppingListRef: editList,
  deleteShoppingListRef: removeList,
  retrieveDetailShoppingList: lines,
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
    for (const item of call.body.items as SmartInventoryItem[]) {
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
    const used = lardersOf(call).flatMap(({ items }) => items.flatMap(({ tags = [] }) => tags));
    return { payload: { records: [...new Set([...sampleTags, ...used])].map((name) => ({ id: name, name })) } };
  },

  fetchSmartInventoryPositions: ({ person }) => ({ payload: positionsOf(person.records) }),
  createSmartInventoryPosition: ({ person, body }) => ({
    payload: person.records.add(POSITIONS, { ...body, type: 'custom', preservationType: 'custom' }),
  }),
  updateSmartInventoryPosition: ({ person, address, body }) => ({
    payload: { records: [person.records.merge(address, body) as SmartInventoryPosition] },
  }),
  deleteSmartInventoryPosition(call) {
    const position = call.person.records.read(call.address) as SmartInventoryPosition | undefined;
    if (!position) throw new Refusal(404, { error: 'No such position' });
    call.person.records.remove(call.address);
    for (const larder of lardersOf(call)) larder.clearPlace(position.id);
    return { payload: [position] };
  },

  retrieveSmartStorageShoppingList: shoppingLists,
  createSmartStorageShoppingList: addShoppingList,
  editSmartStorageShoppingList: (call) => ({ payload: larderOf(call).editList(call.body.foodList, call.body) }),
  deleteSmartStorageShoppingList: removeList,
  retrieveSmartStorageDetailShoppingList: lines,
  addFoodItemToSmartStorageShoppingList: addLine,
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

function stockUp(larder: Larder, key: string, isKept: (item: SmartInventoryItem) => boolean = () => true) {
  for (const item of sampleItems(key).filter(isKept).toReversed()) larder.addItem(item);
  for (const { list, entries } of sampleShoppingLists(key)) {
    larder.addShoppingList(list);
    for (const entry of entries) larder.addEntry(list.id, entry);
  }
}

const ASK_FIRST = { completeShoppingListAlert: true, repeatShoppingListAlert: true, deleteShoppingListAlert: true };
const PLACES = ['fridge', 'freezer', 'pantry', 'fridge'];

export const feature: Feature = (cloud) => ({
  clients: [serve('labelInventory', labelInventoryEndpoints, { ...handlers, ...dishPlacerHandlers(cloud) }, demo)],
  furnishHome({ person, isLivedIn }) {
    if (isLivedIn) stockUp(larderAt(person.records), WIDGET);
  },
  furnishAppliance({ macAddress, record: { applianceTypeName: type } }, { person, isLivedIn }) {
    if (type !== 'REF' && type !== 'FRE') return;
    person.records.merge(settingsAddress(macAddress), ASK_FIRST);
    const larder = larderAt(person.records, macAddress);
    for (const list of payloadOf(demo.retrieveFoodListRefrigerator?.(macAddress)).foodLists) larder.addFoodList(list);
    if (isLivedIn) stockUp(larder, macAddress, (item) => type === 'REF' || item.preservationType === 'freezer');
  },
  controls: {
    /** Adds `count` items to an appliance's inventory, or to the one without an appliance. */
    'POST food'({ body: { email, macAddress, count = 500 } }) {
      const person = cloud.people.find(email);
      if (!person) throw new Refusal(404, { error: 'Name an email' });
      const larder = larderAt(person.records, macAddress);
      for (let made = 0; made < count; made++) {
        const [name = 'Milk', place = 'fridge'] = [foodNames[made % foodNames.length], PLACES[made % PLACES.length]];
        larder.addItem(storedItem(randomUUID(), [name, place, ((made * 7) % 90) - 3]));
      }
      return { count: larder.items.length };
    },
  },
});
