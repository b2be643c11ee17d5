import { labelInventoryDemoAnswers as demo } from '@/services/clients/LabelInventoryDemoAnswers';
import { labelInventoryEndpoints } from '@/services/model/labelInventoryEndpoints';
import type {
  FoodList,
  ShoppingListRecord,
  SmartInventoryItem,
  SmartInventoryPosition,
} from '@/services/model/records/foodRecords';
import type { Records } from '../accounts/Records';
import { above, kept, listed, merged, payloadOf } from '../api/answers';
import { serve } from '../api/Client';
import type { Handlers } from '../api/Handlers';
import type { Feature } from '../Feature';

/** Shopping lists stand among the food lists; only this mark tells them apart. */
type List = FoodList & ShoppingListRecord & { isShoppingList?: boolean };

const itemForm = ({ category, ...item }: Record<string, any>) => ({ ...item, idMacrocategoryCategory: category });
const defaults = ['fridge', 'freezer', 'pantry'].map((name): SmartInventoryPosition => ({
  id: name,
  type: 'default',
  customName: `SMART_INVENTORY.POSITION.${name.toUpperCase()}`,
  preservationType: name,
}));

const listsOf = (records: Records, address: string) => records.list(address) as List[];

/** What people have in the refrigerator and the pantry. Anybody starts with three empty lists. */
const handlers: Handlers<typeof labelInventoryEndpoints> = {
  retrieveFoodListRefrigerator({ person, address }) {
    const lists = listsOf(person.records, address).filter(({ isShoppingList }) => !isShoppingList);
    return { payload: { foodLists: lists } };
  },
  createFoodListRefrigerator: ({ person, address, body }) => ({
    payload: person.records.add(address, { type: 'custom', ...body }) as FoodList,
  }),
  editFoodListRefrigerator: merged(),
  retrieveFoodListInventory({ person, address }) {
    const refrigerator = above(address);
    const lists = listsOf(person.records, `${refrigerator}/food-list`).filter(({ isShoppingList }) => !isShoppingList);
    return { payload: lists.flatMap(({ id }) => person.records.list(`${refrigerator}/${id}`)) as never };
  },
  addManyItemsToFoodList({ person, address, path, body }) {
    const list = `${above(address, 3)}/${path.inventoryId}`;
    return { payload: body.items.map((item: object) => person.records.add(list, item)) };
  },
  retrieveTarNixCategory({ person, address }) {
    const [category1, category2] = (person.records.read(address) as { categories?: string[] })?.categories ?? [];
    return { payload: { category1, category2 } };
  },
  updateTarNixCategory: kept(),

  retrieveShoppingListRef({ person, address }) {
    const lists = listsOf(person.records, `${above(address)}/food-list`);
    return { payload: { foodLists: lists.filter(({ isShoppingList }) => isShoppingList) } };
  },
  createShoppingListRef: ({ person, address, body }) => ({
    payload: person.records.add(`${above(address)}/food-list`, { ...body, isShoppingList: true }),
  }),
  editShoppingListRef: merged(),
  retrieveDetailShoppingList: listed('payload.items'),

  retrieveSmartInventoryItemList: ({ person, address }) => ({
    payload: (person.records.list(address) as SmartInventoryItem[]).toReversed(),
  }),
  createSmartInventoryItem: ({ person, address, body }) => ({ payload: person.records.add(address, itemForm(body)) }),
  multipleInsertSmartInventoryItems: ({ person, address, body }) => ({
    payload: body.items.map((item: object) => person.records.add(above(address), itemForm(item))),
  }),
  editSmartInventoryItems: ({ person, address, body }) => ({
    payload: body.items.map((item: { id: string }) => person.records.merge(`${address}/${item.id}`, item)),
  }),
  removeSmartInventoryItems({ person, address, body }) {
    for (const id of body.itemIds) person.records.remove(`${above(address)}/${id}`);
    return { payload: {} };
  },
  sendBarcode: ({ body }) => ({ payload: { eanCode: body.eanRecognized, name: 'Basmati rice', category: 3 } }),

  fetchSmartInventoryPositions: ({ person, address }) => ({
    payload: [...defaults, ...(person.records.list(address) as SmartInventoryPosition[])],
  }),
  createSmartInventoryPosition: ({ person, address, body }) => ({
    payload: person.records.add(address, { ...body, type: 'custom', preservationType: 'custom' }) as never,
  }),
  updateSmartInventoryPosition: ({ person, address, body }) => ({
    payload: { records: [person.records.merge(address, body) as SmartInventoryPosition] },
  }),
  deleteSmartInventoryPosition({ person, address }) {
    const position = person.records.read(address) as SmartInventoryPosition;
    person.records.remove(address);
    return { payload: [position] };
  },

  retrieveSmartStorageShoppingList: listed('payload.foodLists'),
  editSmartStorageShoppingList: ({ person, address, body: { foodList, ...list } }) => ({
    payload: person.records.merge(`${address}/${foodList}`, list),
  }),
  retrieveSmartStorageDetailShoppingList: ({ person, address, path }) => ({
    payload: { items: person.records.list(`${above(address, 2)}/item/${path.shoppingList}`) as never },
  }),
  manageSmartStorageShoppingListCart: ({ person, path, body }) => ({
    payload: person.records.mergeWhere(({ id }) => String(id) === path.shoppingListItem, body),
  }),

  retrieveFoodLocatorCategories: () => ({
    payload: ['DAIRY', 'MEAT', 'FISH', 'FRUIT'].map((name) => ({ name: `REF.FOOD_CATEGORY.${name}` })),
  }),
  retrieveDishPlacerCategories: () => ({ payload: { categories: ['PLATES', 'GLASSES', 'POTS', 'CUTLERY'] } }),
  retrieveDishPlacerTypologies: ({ query }) => ({
    payload: { elements: ['SMALL', 'LARGE'].map((size) => `${query.category}_${size}`) },
  }),
  retrieveDishPlacerPositions: () => ({
    payload: { images: ['Total Care'], positions: [{ basket: 'LOWER', row: 2 }], tips: ['DW.DISH_PLACER.TIP_FACING'] },
  }),
};

export const feature: Feature = () => ({
  clients: [serve('labelInventory', labelInventoryEndpoints, handlers, demo)],
  furnishAppliance({ macAddress, record }, { person: { records }, isLivedIn }) {
    if (record.applianceTypeName !== 'REF' && record.applianceTypeName !== 'FRE') return;
    const refrigerator = `api/label-inventory/refrigerator/${macAddress}`;
    records.addAll(`${refrigerator}/food-list`, payloadOf(demo.retrieveFoodListRefrigerator?.(macAddress)).foodLists);
    if (!isLivedIn) return;
    records.addAll(`${refrigerator}/fridge`, payloadOf(demo.retrieveFoodListInventory?.(macAddress)));
    const items = payloadOf(demo.retrieveSmartInventoryItemList?.({ macAddress }));
    records.addAll(`api/label-inventory/smart-inventory/${macAddress}/items`, items);
  },
});
