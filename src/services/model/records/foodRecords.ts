/** Only compare ids and put them into URLs: the service uses both types. */
type Id = string | number;

/** A list of the refrigerator's inventory: one of its zones, or one that a person made. */
export interface FoodList {
  id: Id;
  /** A text key for a built-in list, else the person's own text. */
  name: string;
  type: 'fridge' | 'freezer' | 'pantry' | 'tar_nix' | 'custom' | 'wines';
  icon?: string | null;
}

export interface FoodListItem {
  id?: Id;
  name: string;
  qty: number;
  /** ISO 8601. */
  expiryDate?: string;
  tags?: readonly string[];
  notes?: string;
  foodCategoryId?: Id;
  foodItemId?: Id | null;
  listType?: string;
  /** Only set for an item from a shopping list. */
  categoryId?: Id;
  unit?: string;
  listName?: string;
  listId?: Id;
}

/** A food of the catalogue, with the defaults for a new item. */
export interface FoodCatalogueItem {
  id: Id;
  name: string;
  defaultCategoryId: Id;
  /** The shelf life: days, or an ISO 8601 duration. */
  fridgeExpiryTime?: number | string;
  freezerExpiryTime?: number | string;
  /** The id of the food list in which it's kept, if that isn't the fridge's. */
  inventoryId?: Id;
}

export interface FoodCategory {
  id: Id;
  name: string;
}

/** The suggested setting of a TarNix compartment for one category of food, or for two together. */
export interface SuggestionEntry {
  category1: Id | null;
  category2: Id | null;
  /** The text key of a mode; for the pro variant a text with a temperature in it. */
  suggestion: string;
  series?: string | readonly string[];
}

export interface ShoppingListRecord {
  id: Id;
  name: string;
  icon?: string | null;
  completed?: boolean;
}

export interface ShoppingListItem {
  id?: Id;
  listId?: Id;
  name: string;
  /** Requests use `category`, responses `categoryId`. */
  category?: Id;
  categoryId?: Id;
  qty?: number;
  quantity?: number;
  notes?: string;
  tags?: readonly string[];
  expirationDate?: string;
  inCart?: boolean;
  /** Only set for items that come from the inventory or can be moved there. */
  unit?: string;
  preservationType?: string;
  /** Only in requests. */
  note?: string;
  foodCategoryId?: Id;
  foodItemId?: Id | null;
  listType?: string;
}

/** The form for adding an item to the smart inventory. */
export interface SmartInventoryForm {
  eanCode?: string;
  name: string;
  category?: Id;
  /** "YYYY/MM/DD". */
  expirationDate?: string;
  quantity: number;
  /** Its symbol: "g", "pz". */
  unit?: string;
  /** A built-in place, or the id of the person's own position as text. */
  preservationType?: string;
  note?: string;
  tags?: readonly string[];
}

export interface SmartInventoryItem extends Omit<SmartInventoryForm, 'category'> {
  id: Id;
  idMacrocategoryCategory?: Id;
}

/** A product, by its barcode: as an item, or as the form for one. */
export type ScannedProduct = SmartInventoryForm & Pick<SmartInventoryItem, 'idMacrocategoryCategory'>;

/** Where items of the smart inventory are kept. */
export interface SmartInventoryPosition {
  id: Id;
  type: 'default' | 'custom';
  /** A person's own name, or a text key. */
  customName: string;
  /** The built-in place, or "custom". */
  preservationType: string;
}

export interface SmartInventoryCategory {
  id: Id;
  name: string;
  macrocategory: string;
}

export interface SmartInventoryMacroCategory {
  /** Categories refer to it by `macrocategory`. */
  id: string;
  name: string;
}

export interface SmartInventoryTag {
  id: Id;
  name: string;
}

export interface FoodLocatorCategory {
  name: string;
}

export type FridgePlace = 'TOP_SHELF' | 'MIDDLE_SHELF' | 'LOWEST_SHELF' | 'DRAWER' | 'TAR_NIX' | 'DOOR';

/** The best place in the refrigerator for a category of food. */
export interface FoodLocatorEntry {
  /** The category that was asked for. The service needn't repeat it. */
  foodCategory?: string;
  zone?: string;
  description?: string;
}

export interface FoodLocatorQuery {
  foodCategory: string;
  /** The refrigerator's series version. */
  series?: string;
  [detail: string]: unknown;
}
