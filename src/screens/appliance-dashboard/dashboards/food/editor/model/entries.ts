import type {
  FoodCatalogueItem,
  FoodList,
  ShoppingListItem,
  SmartInventoryItem,
} from '@/services/model/records/foodRecords';
import { isDefaultTag } from '../../model/DefaultTag';
import { PIECE, quantityText } from '../../model/quantityText';
import { ownTags } from '../../shopping/model/groceries';
import { findFood } from '../../shopping/model/searchFoods';

/** Converts an entry of a shopping list to the item type that the form uses. */
export const entryAsItem = (entry: ShoppingListItem): SmartInventoryItem => ({
  id: entry.id ?? '',
  name: entry.name,
  idMacrocategoryCategory: entry.categoryId ?? entry.category,
  quantity: entry.quantity ?? entry.qty ?? 1,
  unit: entry.unit,
  preservationType: entry.preservationType,
  expirationDate: entry.expirationDate,
  note: entry.notes,
  tags: entry.tags,
});

/** A shopping list counts its entries, so an amount like "250 g" goes into the note. */
export function itemToBuy(item: SmartInventoryItem) {
  if (!item.unit || item.unit === PIECE) return item;
  const note = [item.quantity && quantityText(item), item.note].filter(Boolean).join(', ');
  return { ...item, quantity: 1, unit: undefined, note, notes: note };
}

/** By the response's names; `asSentEntry` adds the request's. */
export type EntryChanges = Partial<Omit<ShoppingListItem, 'category' | 'foodCategoryId' | 'qty' | 'note'>>;

/**
 * Converts changed fields of the form to those of the entry. The entry's present values don't matter, as an earlier
 * change may still be under way. The app's internal tags are kept.
 */
export function asEntryChanges(
  changes: Partial<SmartInventoryItem>,
  entry: ShoppingListItem,
  catalogue: readonly FoodCatalogueItem[],
): EntryChanges {
  const { name = entry.name, quantity, unit, preservationType, expirationDate } = changes;
  const foodItemId = name === entry.name ? entry.foodItemId : findFood(catalogue, { name })?.id;
  const byField: Partial<Record<string, EntryChanges>> = {
    name: { name, foodItemId: foodItemId ?? null },
    idMacrocategoryCategory: { categoryId: changes.idMacrocategoryCategory },
    quantity: { quantity: quantity || 1 },
    unit: { unit },
    preservationType: { preservationType },
    expirationDate: { expirationDate },
    note: { notes: changes.note },
    tags: { tags: [...new Set([...(entry.tags ?? []).filter(isDefaultTag), ...ownTags(changes)])] },
  };
  return Object.assign({}, ...Object.keys(changes).map((field) => byField[field])) as EntryChanges;
}

/**
 * Requests have other names than responses for the category, the quantity and the note, so both are set. They also name
 * the food list of the entry's place.
 */
export function asSentEntry(entry: ShoppingListItem, foodLists: readonly FoodList[]): ShoppingListItem {
  const categoryId = entry.categoryId ?? entry.category;
  const quantity = entry.quantity ?? entry.qty;
  const notes = entry.notes ?? entry.note;
  const listType = foodLists.find(({ type }) => type === entry.preservationType)?.name ?? entry.listType;
  const asRequested = { listType, category: categoryId, foodCategoryId: categoryId, qty: quantity, note: notes };
  return { ...entry, categoryId, quantity, notes, ...asRequested };
}
