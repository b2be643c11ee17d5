/** The service's ids are compared and put into paths, nothing else. */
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
  /** Only on what comes from a shopping list. */
  categoryId?: Id;
  unit?: string;
  listName?: string;
  listId?: Id;
}

/** A known food, from which a new item is filled in. */
export interface FoodCatalogueItem {
  id: Id;
  name: string;
  defaultCategoryId: Id;
  /** Days for which it keeps. */
  fridgeExpiryTime: number;
  freezerExpiryTime: number;
  /** The food list that it belongs in, where that isn't the fridge. */
  inventoryId?: Id;
}

export interface FoodCategory {
  id: Id;
  name: string;
}

/** What a TarNix room is set to for one category of food, or two together. */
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
  /** As sent, and as the service returns it. */
  category?: Id;
  categoryId?: Id;
  qty?: number;
  quantity?: number;
  notes?: string;
  tags?: readonly string[];
  expirationDate?: string;
  inCart?: boolean;
  /** Where it came from the inventory, or is ready to go there. */
  unit?: string;
  preservationType?: string;
  /** Only sent. */
  note?: string;
  foodCategoryId?: Id;
  foodItemId?: Id | null;
  listType?: string;
}

/** What an item of the smart inventory is made from. */
export interface SmartInventoryForm {
  eanCode?: string;
  name: string;
  category?: Id;
  /** "YYYY/MM/DD". */
  expirationDate?: string;
  quantity: number;
  /** Its symbol: "g", "pz". */
  unit?: string;
  /** The id of its position, as text. */
  preservationType?: string;
  note?: string;
  tags?: readonly string[];
}

export interface SmartInventoryItem extends Omit<SmartInventoryForm, 'category'> {
  id: Id;
  idMacrocategoryCategory?: Id;
}

/** Where items of the smart inventory are kept. */
export interface SmartInventoryPosition {
  id: Id;
  type: 'default' | 'custom';
  /** A person's own name, or a text key. */
  customName: string;
  preservationType: string;
}

export interface SmartInventoryCategory {
  id: Id;
  name: string;
  macrocategory: string;
}

export interface SmartInventoryMacroCategory {
  /** What its categories have as `macrocategory`. */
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
  foodCategory: string;
  zone?: string;
  description?: string;
}

export interface FoodLocatorQuery {
  foodCategory: string;
  /** The refrigerator's series version. */
  series?: string;
  [detail: string]: unknown;
}
