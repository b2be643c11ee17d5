import { DAY_MS, durationIn } from '@/app/core/durations';
import type { FoodCatalogueItem, SmartInventoryItem } from '@/services/model/records/foodRecords';
import { FREEZER } from '../../model/places';
import { getExpireDateFormatted } from '../../model/smartInventoryForm';

type Edited = Partial<SmartInventoryItem> & { isDatePrefilled?: boolean };

/** Proposes an expiry date from the food's shelf life; none if that isn't known. */
export function proposedDate(food: FoodCatalogueItem, place: string | undefined, today: Date) {
  const days = durationIn(DAY_MS, place === FREEZER.id ? food.freezerExpiryTime : food.fridgeExpiryTime);
  if (days === undefined) return { expirationDate: undefined, isDatePrefilled: false };
  const date = new Date(today.getFullYear(), today.getMonth(), today.getDate() + days);
  return { expirationDate: getExpireDateFormatted(date), isDatePrefilled: true };
}

/** Fills in the values of a known food. A date that the person has set is kept. */
export function prefill(food: FoodCatalogueItem, item: Edited, today: Date): Edited {
  const known = { name: food.name, idMacrocategoryCategory: food.defaultCategoryId ?? item.idMacrocategoryCategory };
  if (item.expirationDate && !item.isDatePrefilled) return known;
  return { ...known, ...proposedDate(food, item.preservationType, today) };
}

/** Moves an item. A proposed date is recalculated for the new place. */
export function moved(item: Edited, place: string, catalogue: readonly FoodCatalogueItem[], today: Date): Edited {
  const food = item.isDatePrefilled && catalogue.find(({ name }) => name === item.name);
  return { preservationType: place, ...(food && proposedDate(food, place, today)) };
}
