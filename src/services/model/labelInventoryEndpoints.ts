/*
 * Maps operations of the inventory service to rows that say where a request goes, what its
 * response must hold and what it makes outdated. The paths decide how caching works: an
 * appliance's food and lists lie below one of two roots, the refrigerator's or the smart
 * inventory's, and a change names the root or branch whose cached responses no longer count. A new
 * row that writes has to name that branch too, unless the only read it affects has the same path
 * and isn't cached. Shapes even out the field names of food and shopping entries, so that callers
 * see one form.
 */
import { foodLocatorSeries } from './records/foodLocatorSeries';
import type { DishPositions } from './records/dishPositions';
import type * as Food from './records/foodRecords';
import type { GarmentLabel, SymbolCluster } from './records/garmentRecords';
import type { CareRules, PhotoAdvice } from './records/programAdvice';
import { endpoints, type Body } from './endpoint';
import type { FileUpload } from './FileUpload';
import {
  aList,
  get,
  inDemo,
  keptFor,
  listIn,
  notInDemo,
  patch,
  post,
  put,
  remove,
  storedFirst,
  whole,
  withData,
  withoutSession,
  type Done,
} from './rows';
import { listOrNone, maybe, maybeAsSent, text } from './shape';

/**
 * Both kinds give the same path, as `fillPath` turns the value into text: 7 and '7' end in `/7`.
 * In a JSON body they stay different, so pass an id on as the service sent it.
 */
type Id = string | number;
/** `macAddress` is the refrigerator's, or "widget" for the inventory of the home screen's widget. */
type Of<More = {}> = { macAddress: string } & More;
/**
 * The field names are those of the placeholders in `:foodList/:foodListItem`. `fillPath` finds the
 * values by name and puts an empty text for a missing one, so a renamed field would lead to a
 * wrong path without an error.
 */
type OfItem<More = {}> = Of<{ foodList: Id; foodListItem: Id } & More>;
/**
 * Its path has the same form as that of a food item: item 9 of list 4 ends in `/4/9` in both
 * cases. The operations differ in what they make outdated, as shopping lists are also cached below
 * the smart inventory.
 */
type OfShoppingItem<More = {}> = Of<{ shoppingList: Id; shoppingListItem: Id } & More>;
/**
 * What a person chooses for a list. Its id is added separately, as `inventoryId` for a food list
 * and as `shoppingListId` for a shopping list, to match the placeholder of the path.
 */
type Named = Pick<Food.FoodList, 'name' | 'icon'>;
/**
 * The lists without their entries. The field is `foodLists` for the refrigerator and for the smart
 * inventory alike, so both reads check the same name.
 */
type ShoppingLists = Body<{ foodLists: Food.ShoppingListRecord[] }>;
/**
 * The entries of one list. Both reads that return it use `entries`, so a caller needn't know which
 * of the two roots the list came from.
 */
type ShoppingItems = Body<{ items: Food.ShoppingListItem[] }>;

/**
 * The photo uploads depend on it: a content type written by hand would lack the boundary between
 * the parts of a multipart form, and the service couldn't take the form apart.
 */
const bare = { bare: true } as const;
/**
 * Only for reads. As a stored response may be given out first, each operation that changes the
 * same data has to drop it, or the former state would appear again.
 */
const shownFirst = { ...bare, ...storedFirst };

/** Every change deletes all cached responses of the refrigerator. */
const REF = 'refrigerator/:macAddress';
/**
 * The whole root is dropped because one item can appear in several responses: in `ref-items`, in
 * its own list and among the lists. The catalogue, such as `refrigerator/food-item`, isn't below
 * an appliance's path and stays cached.
 */
const change = { drops: REF };

/**
 * The part of the smart inventory that belongs to one appliance. Categories, tags and positions
 * are beside it, without an address, so dropping this root leaves them cached.
 */
const STORAGE = 'smart-inventory/:macAddress';
/**
 * For the smart inventory's shopping lists. Adding to `list/item/4` outdates both `list` and
 * `list/items/4`. Without this the change would only concern its own path, `list/item`, which no
 * read uses.
 */
const storageChange = { drops: STORAGE };
/** Shopping lists are cached under both paths. */
const listChange = { drops: [REF, STORAGE] };
/**
 * For writes to a path below the items, `items/bulk` and `items/remove`: by default they would
 * only concern reads of their own path, not the list at `items`. Creating or editing posts to
 * `items` itself, where the default is enough, as that list names no `store`.
 */
const itemsChange = { drops: `${STORAGE}/items` };
/**
 * The list of positions is cached, and by default a change leaves cached responses alone, so a
 * renamed or deleted position would still be shown as before. The details of each position lie
 * below the same path and are dropped too.
 */
const positionChange = { drops: 'smart-inventory/positions' };
/** As a function, so that an inventory with nothing but a nameless item is empty, not broken. */
const food = maybeAsSent({ category: 'idMacrocategoryCategory' }, { name: text, tags: maybe([text]) });
/** Stored food that is to be bought again is sent as it is, so it has other names than a new entry. */
const entry = maybeAsSent(
  {
    category: 'categoryId',
    foodCategoryId: 'categoryId',
    idMacrocategoryCategory: 'categoryId',
    qty: 'quantity',
    note: 'notes',
  },
  { tags: listOrNone(text) },
);
/**
 * Checks the entries of a shopping list and evens out their names: one with `qty` 2 and `note`
 * 'ripe' is read with `quantity` 2 and `notes` 'ripe'. Three different names for the category all
 * lead to `categoryId`.
 */
const entries = { holds: { payload: { items: [entry] } } } as const;

/** The inventory service: food and shopping, garments and their labels, and what fits into a dishwasher. */
export const labelInventoryEndpoints = endpoints({
  retrieveEnergyProvider: get<
    (of: { country?: string; category?: string }) => Body<{ name: string; selected?: boolean }[]>
  >('energy-providers', keptFor(0), inDemo, { holds: { payload: [{}] } }),
  setEnergyProvider: post<(provider: object) => Done>('energy-provider', { drops: 'energy-providers', sets: true }),

  // The refrigerator. Its shopping lists are food lists too.
  retrieveFoodItemRefrigerator: get<() => Body<{ foodItems: Food.FoodCatalogueItem[] }>>(
    'refrigerator/food-item',
    bare,
    keptFor(5),
    listIn('foodItems'),
    inDemo,
  ),
  retrieveFoodCategoryRefrigerator: get<() => Body<{ items: Food.FoodCategory[] }>>(
    'refrigerator/food-category',
    bare,
    keptFor(15),
    listIn('items'),
    inDemo,
  ),
  retrieveFoodCategoryTemperature: get<
    (of: { brand?: string; seriesVersion?: string }) => Body<Food.SuggestionEntry[]>
  >('refrigerator/food-category-temperature?brand=:brand&series=:seriesVersion', shownFirst, aList, inDemo),
  /** Not cached: the query is in the body, so a cached response could be for other food. */
  retrieveFoodLocatorRefrigerator: post<(wanted: Food.FoodLocatorQuery) => Body<Food.FoodLocatorEntry[]>>(
    'refrigerator/food-locator',
    aList,
    inDemo,
    { request: (wanted) => ({ body: { ...wanted, series: foodLocatorSeries(wanted.series) } }) },
  ),
  retrieveFoodLocatorCategories: get<(brand?: string, series?: string) => Body<Food.FoodLocatorCategory[]>>(
    'food-locator-categories',
    keptFor(60),
    aList,
    { request: (brand, series) => ({ params: { series, brand } }) },
  ),
  retrieveTarNixCategory: get<(macAddress: string) => Body<{ category1?: Id; category2?: Id }>>(
    `${REF}/tar-nix-category`,
    shownFirst,
    notInDemo,
  ),
  updateTarNixCategory: post<(macAddress: string, chosen: { categories: readonly Id[] }) => Done>(
    `${REF}/tar-nix-category`,
    change,
    inDemo,
    { sets: true },
  ),

  retrieveFoodListRefrigerator: get<(macAddress: string) => Body<{ foodLists: Food.FoodList[] }>>(
    `${REF}/food-list`,
    shownFirst,
    listIn('foodLists'),
    inDemo,
  ),
  createFoodListRefrigerator: post<(list: Of<Named>) => Body<Food.FoodList>>(
    `${REF}/food-list`,
    change,
    notInDemo,
    whole,
  ),
  editFoodListRefrigerator: put<(list: Of<Named & { inventoryId: Id }>) => Done>(
    `${REF}/food-list/:inventoryId`,
    change,
    notInDemo,
    whole,
  ),
  deleteFoodListRefrigerator: remove<(list: Of<{ inventoryId: Id }>) => Done>(`${REF}/food-list/:inventoryId`, change),
  retrieveFoodListInventory: get<(macAddress: string) => Body<Food.FoodListItem[]>>(
    `${REF}/ref-items`,
    shownFirst,
    aList,
    inDemo,
  ),
  addManyItemsToFoodList: post<(list: Of<{ inventoryId: Id; items: readonly Food.FoodListItem[] }>) => Done>(
    `${REF}/food-item/:inventoryId/bulk`,
    change,
  ),
  addFoodItemToList: post<(item: Of<{ foodList: Id; data: Food.FoodListItem }>) => Done>(
    `${REF}/:foodList`,
    change,
    inDemo,
    withData,
  ),
  editFoodItemInventoryList: put<(item: OfItem<{ data: Food.FoodListItem }>) => Done>(
    `${REF}/:foodList/:foodListItem`,
    change,
    inDemo,
    withData,
  ),
  deleteFoodItemInventoryList: remove<(item: OfItem) => Done>(`${REF}/:foodList/:foodListItem`, bare, change, inDemo),

  retrieveShoppingListRef: get<(of: Of<{ ignoreCache?: boolean }>) => ShoppingLists>(
    `${REF}/shopping-list`,
    keptFor(5),
    listIn('foodLists'),
    inDemo,
    { request: ({ macAddress, ignoreCache }) => ({ path: { macAddress }, ignoreCache }) },
  ),
  createShoppingListRef: post<(list: Of<Named>) => Done>(`${REF}/shopping-list`, listChange, notInDemo, {
    // The fields are picked one by one, so that nothing else in the caller's object reaches the
    // service. A new list starts as not completed: 'Weekend' is sent as its name and icon with
    // `completed: false`.
    request: ({ macAddress, name, icon }) => ({ path: { macAddress }, body: { name, icon, completed: false } }),
  }),
  editShoppingListRef: put<(list: Of<Named & { shoppingListId: Id; completed: boolean }>) => Done>(
    `${REF}/food-list/:shoppingListId`,
    listChange,
    notInDemo,
  ),
  deleteShoppingListRef: remove<(list: Of<{ shoppingListId: Id }>) => Done>(
    `${REF}/food-list/:shoppingListId`,
    bare,
    listChange,
    inDemo,
  ),
  retrieveDetailShoppingList: get<(list: Of<{ shoppingList: Id; ignoreCache?: boolean }>) => ShoppingItems>(
    `${REF}/:shoppingList`,
    bare,
    keptFor(5),
    entries,
    inDemo,
    { request: ({ macAddress, shoppingList, ignoreCache }) => ({ path: { macAddress, shoppingList }, ignoreCache }) },
  ),
  addFoodItemToShoppingList: post<(item: Of<{ shoppingList: Id; data: Food.ShoppingListItem }>) => Done>(
    `${REF}/:shoppingList`,
    listChange,
    inDemo,
    withData,
  ),
  editFoodItemShoppingList: put<(item: OfShoppingItem<{ data: Food.ShoppingListItem }>) => Done>(
    `${REF}/:shoppingList/:shoppingListItem`,
    listChange,
    inDemo,
    withData,
  ),
  deleteFoodItemShoppingList: remove<(item: OfShoppingItem) => Done>(
    `${REF}/:shoppingList/:shoppingListItem`,
    bare,
    listChange,
    inDemo,
  ),

  // The smart inventory.
  retrieveSmartInventoryCategories: get<() => Body<{ items: Food.SmartInventoryCategory[] }>>(
    'smart-inventory/user-categories',
    keptFor(0),
    listIn('items'),
    inDemo,
  ),
  retrieveSmartInventoryMacroCategories: get<() => Body<{ records: Food.SmartInventoryMacroCategory[] }>>(
    'smart-inventory/macro-category',
    keptFor(0),
    { holds: { payload: { records: [] } } },
    inDemo,
  ),
  retrieveSmartInventoryTags: get<() => Body<{ records: Food.SmartInventoryTag[] }>>(
    'smart-inventory/tags',
    listIn('records'),
    inDemo,
  ),
  retrieveSmartInventoryItemList: get<(of: Of<{ query?: string }>) => Body<Food.SmartInventoryItem[]>>(
    `${STORAGE}/items`,
    { holds: { payload: [food] } },
    inDemo,
    { request: ({ macAddress, query }) => ({ path: { macAddress }, search: query || 'orderBy=recentlyAdded' }) },
  ),
  editSmartInventoryItems: put<(change: Of<{ quickEdit?: boolean; items: readonly object[] }>) => Done>(
    `${STORAGE}/items`,
    notInDemo,
  ),
  createSmartInventoryItem: post<(item: Of<{ item: Food.SmartInventoryForm }>) => Done>(`${STORAGE}/items`, inDemo, {
    // The form itself is the body, not a record with an `item` field around it, and the address
    // goes only into the path.
    request: ({ macAddress, item }) => ({ path: { macAddress }, body: item }),
  }),
  multipleInsertSmartInventoryItems: post<(list: Of<{ items: readonly Food.SmartInventoryForm[] }>) => Done>(
    `${STORAGE}/items/bulk`,
    itemsChange,
    inDemo,
  ),
  removeSmartInventoryItems: post<(list: Of<{ itemIds: readonly Id[] }>) => Done>(
    `${STORAGE}/items/remove`,
    itemsChange,
    inDemo,
  ),
  /** Null for the barcode of an unknown product. */
  sendBarcode: post<(code: { eanRecognized: string; inventoryId?: Id }) => Body<Food.ScannedProduct | null>>(
    'smart-inventory/ean',
    { holds: { payload: maybe(food) } },
    bare,
    inDemo,
  ),

  fetchSmartInventoryPositions: get<() => Body<Food.SmartInventoryPosition[]>>(
    'smart-inventory/positions',
    keptFor(0),
    aList,
    inDemo,
  ),
  getSmartInventoryPositionDetails: get<(position: { id: Id }) => Done>('smart-inventory/positions/:id', inDemo),
  createSmartInventoryPosition: post<
    (position: { customName: string }) => Body<Food.SmartInventoryPosition | undefined>
  >('smart-inventory/positions', positionChange, inDemo),
  updateSmartInventoryPosition: put<
    (position: { id: Id; customName: string }) => Body<{ records?: Food.SmartInventoryPosition[] } | undefined>
  >('smart-inventory/positions/:id', positionChange, inDemo),
  deleteSmartInventoryPosition: remove<(position: { id: Id }) => Body<Food.SmartInventoryPosition[]>>(
    'smart-inventory/positions/:id',
    positionChange,
    inDemo,
  ),

  retrieveSmartStorageShoppingList: get<(of: Of) => ShoppingLists>(`${STORAGE}/list`, keptFor(0), listIn('foodLists')),
  createSmartStorageShoppingList: post<(list: Of<{ name: string }>) => Done>(`${STORAGE}/list`, storageChange),
  editSmartStorageShoppingList: put<(list: Of<{ shoppingListId: Id; name?: string; completed?: boolean }>) => Done>(
    `${STORAGE}/list`,
    storageChange,
    {
      // This path has no id, unlike the one for deleting, so the body has to say which list is
      // meant, under the name `foodList`: { shoppingListId: 4, completed: true } becomes {
      // foodList: 4, completed: true }. A name that's undefined is left out of the JSON, so a list
      // can be completed without sending its name.
      request: ({ macAddress, shoppingListId: foodList, ...list }) => ({
        path: { macAddress },
        body: { foodList, ...list },
      }),
    },
  ),
  deleteSmartStorageShoppingList: remove<(list: Of<{ shoppingListId: Id }>) => Done>(
    `${STORAGE}/list/:shoppingListId`,
    bare,
    storageChange,
  ),
  retrieveSmartStorageDetailShoppingList: get<(list: Of<{ shoppingList: Id }>) => ShoppingItems>(
    `${STORAGE}/list/items/:shoppingList`,
    shownFirst,
    entries,
  ),
  addFoodItemToSmartStorageShoppingList: post<(item: Of<{ shoppingList: Id; data: object }>) => Done>(
    `${STORAGE}/list/item/:shoppingList`,
    storageChange,
    withData,
  ),
  manageSmartStorageShoppingListCart: patch<(item: { shoppingListItem: Id; inCart: boolean }) => Done>(
    'smart-inventory/item/:shoppingListItem/cart',
    { drops: 'smart-inventory' },
  ),

  // Laundry and dishes.
  /** The wardrobe. */
  itemList: get<() => Body<{ labels: GarmentLabel[] }>>('label', storedFirst, listIn('labels'), inDemo),
  itemDetails: get<(id: string) => Body<GarmentLabel>>('label/:id', shownFirst, notInDemo),
  updateItem: put<(garment: GarmentLabel) => Body<GarmentLabel>>('label/:id', { drops: 'label' }, inDemo, {
    // The id is sent twice, in the path and within the garment: one with id '12' goes to
    // `label/12` and still has its id in the body. Dropping `label` then covers the wardrobe as
    // well as the garment's own details, both of which are cached.
    request: ({ id, ...body }) => ({ path: { id }, body: { id, ...body } }),
  }),
  deleteItem: remove<(id: string) => Done>('label/:id', bare, { drops: 'label' }, inDemo),
  /** A photo of a care label. */
  predictSymbols: post<(photo: FileUpload) => Body<{ clusters: SymbolCluster[] }>>('predict', bare, {
    ...withoutSession,
    apiKey: 'labels',
  }),
  /** A photo of the laundry or the dishes. Both operations use the same path. */
  retrieveSnapWashCycle: post<(photo: FileUpload) => Body<PhotoAdvice>>('snap-wash-cycle', bare, inDemo),
  retrieveSnapWashDW: post<(photo: FileUpload) => Body<PhotoAdvice>>('snap-wash-cycle', bare, inDemo),
  tagList: get<() => Body<{ tags: string[] }>>('tags', bare, keptFor(15), { holds: { payload: { tags: [] } } }, inDemo),
  retrieveInventoryRules: get<(applianceType: string, brand: string) => Body<CareRules>>(
    'inventory-rules/:applianceType/:brand',
    inDemo,
  ),
  retrieveWashLoadCapacities: get<() => Record<string, { Garment: string; Weight: number }>>(
    'wash-load-capacity',
    keptFor(5),
    notInDemo,
  ),
  retrieveDishPlacerCategories: get<(macAddress: string) => Body<{ categories: string[] }>>(
    'dishplacer/:macAddress/categories',
    shownFirst,
    { holds: { payload: { categories: [text] } } },
    notInDemo,
  ),
  retrieveDishPlacerTypologies: get<(of: Of<{ category: string }>) => Body<{ elements: string[] }>>(
    'dishplacer/:macAddress/elements',
    shownFirst,
    { holds: { payload: { elements: [text] } } },
    notInDemo,
  ),
  retrieveDishPlacerPositions: get<(of: Of<{ category: string; element: string }>) => Body<DishPositions>>(
    'dishplacer/:macAddress/positions',
    shownFirst,
    { holds: { payload: { images: [], positions: [Boolean], tips: [text] } } },
    notInDemo,
  ),
});
