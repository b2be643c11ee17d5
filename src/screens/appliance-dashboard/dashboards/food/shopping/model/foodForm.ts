import type { FoodCatalogueItem } from '@/services/model/records/foodRecords';
import { prefill, renamed } from '../../inventory/model/prefill';
import type { EditedItem } from '../../model/EditedItem';
import { placeFor, usualPlace, type Kitchen } from './groceries';
import { findFood } from './searchFoods';

/** Sets the name. For a new item the other fields are filled in from the catalogue. */
export function chooseName(
  kitchen: Kitchen,
  form: EditedItem,
  text: string,
  isAdding: boolean,
  today: Date,
): EditedItem {
  const food = isAdding ? findFood(kitchen.catalogue, { name: text }) : undefined;
  if (!food) return renamed(form, text || form.name, kitchen.catalogue, today);
  const preservationType = placeFor(food, kitchen);
  const undated = { ...form, preservationType, expirationDate: undefined, ownDate: undefined };
  return { ...prefill(food, undated, today), preservationType };
}

/** Fills in a known food, with its usual place unless the person has chosen one. `otherwise` is for food without one. */
export function chooseFood(
  kitchen: Kitchen,
  item: EditedItem,
  food: FoodCatalogueItem,
  otherwise: string,
  today: Date,
) {
  const preservationType = item.isPlacePrefilled ? (usualPlace(food, kitchen) ?? otherwise) : item.preservationType;
  return { ...prefill(food, { ...item, preservationType }, today), preservationType };
}
