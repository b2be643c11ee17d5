import { DAY_MS, durationIn } from '@/app/core/durations';
import type { FoodCatalogueItem } from '@/services/model/records/foodRecords';
import type { EditedItem } from '../../model/EditedItem';
import { daysUntil } from '../../model/expiry';
import { FREEZER } from '../../model/places';
import { getExpireDateFormatted } from '../../model/smartInventoryForm';
import { findFood } from '../../shopping/model/searchFoods';

/** How long thawed food keeps if nothing is known about it. */
const THAWED_DAYS = 1;

const dateIn = (days: number, today: Date) => ({
  expirationDate: getExpireDateFormatted(new Date(today.getFullYear(), today.getMonth(), today.getDate() + days)),
  isDatePrefilled: true,
});

const shelfLife = (food: FoodCatalogueItem | undefined, place: string | undefined) =>
  durationIn(DAY_MS, place === FREEZER.id ? food?.freezerExpiryTime : food?.fridgeExpiryTime);

/** Proposes an expiry date from the food's shelf life; none if that isn't known. */
export function proposedDate(food: FoodCatalogueItem, place: string | undefined, today: Date) {
  const days = shelfLife(food, place);
  return days === undefined ? { expirationDate: undefined, isDatePrefilled: false } : dateIn(days, today);
}

/** Fills in the values of a known food. A date that the person has set is kept. */
export function prefill(food: FoodCatalogueItem, item: EditedItem, today: Date): EditedItem {
  const known = { name: food.name, idMacrocategoryCategory: food.defaultCategoryId ?? item.idMacrocategoryCategory };
  if (item.expirationDate && !item.isDatePrefilled) return known;
  return { ...known, ...proposedDate(food, item.preservationType, today) };
}

/**
 * Moves an item. A proposed date is recalculated for the new place. So is a date that only holds in the freezer once the
 * food leaves it, as thawed food soon spoils.
 */
export function moved(
  item: EditedItem,
  place: string,
  catalogue: readonly FoodCatalogueItem[],
  today: Date,
): EditedItem {
  const food = findFood(catalogue, { name: item.name ?? '' });
  const { preservationType, expirationDate, isDatePrefilled, frozenUntil } = item;
  if (place === FREEZER.id && isDatePrefilled && frozenUntil)
    return { preservationType: place, expirationDate: frozenUntil, isDatePrefilled: false };
  const thaws = preservationType === FREEZER.id && place !== FREEZER.id;
  const keeps = shelfLife(food, place) ?? (expirationDate && THAWED_DAYS);
  const left = daysUntil(expirationDate, today);
  if (thaws && keeps && !(left > 0 && left <= keeps)) {
    const before = isDatePrefilled ? undefined : expirationDate;
    return { preservationType: place, frozenUntil: before, ...dateIn(keeps, today) };
  }
  return { preservationType: place, ...(isDatePrefilled && food && proposedDate(food, place, today)) };
}
