import type { ShoppingListItem, SmartInventoryItem } from '@/services/model/records/foodRecords';
import { prefill } from '../../inventory/model/prefill';
import { isDefaultTag } from '../../model/DefaultTag';
import { placeFor, type Kitchen } from './groceries';
import { findFood } from './searchFoods';

/** The food form's state. */
export type FoodForm = Partial<SmartInventoryItem> & { isDatePrefilled?: boolean };

/** Sets the name. For a new item the other fields are filled in from the catalogue. */
export function chooseName(kitchen: Kitchen, form: FoodForm, text: string, isAdding: boolean, today: Date): FoodForm {
  const food = isAdding ? findFood(kitchen.catalogue, { name: text }) : undefined;
  if (!food) return { name: text || form.name };
  const preservationType = placeFor(food, kitchen);
  return { ...prefill(food, { ...form, preservationType, isDatePrefilled: true }, today), preservationType };
}

/** Converts the form to an entry. The app's internal tags are kept. */
export const asEntry = (kitchen: Kitchen, form: FoodForm, edited: ShoppingListItem): ShoppingListItem => ({
  ...edited,
  name: form.name ?? '',
  qty: form.quantity || 1,
  quantity: form.quantity || 1,
  note: form.note,
  notes: form.note,
  categoryId: form.idMacrocategoryCategory,
  foodCategoryId: form.idMacrocategoryCategory,
  foodItemId: findFood(kitchen.catalogue, { name: form.name ?? '' })?.id ?? null,
  listType: kitchen.foodLists.find(({ type }) => type === form.preservationType)?.name,
  tags: [
    ...new Set([...(edited.tags ?? []).filter(isDefaultTag), ...(form.tags ?? []).filter((tag) => !isDefaultTag(tag))]),
  ],
});
