import type { FoodCatalogueItem, SmartInventoryItem } from '@/services/model/records/foodRecords';
import { FREEZER } from '../../model/places';
import { getExpireDateFormatted } from '../../model/smartInventoryForm';

type Edited = Pick<SmartInventoryItem, 'expirationDate' | 'preservationType'> & { isDatePrefilled?: boolean };

/** What a known food fills in. It proposes a date by how long it keeps there, but never replaces a person's own. */
export function prefill(food: FoodCatalogueItem, item: Edited, today: Date) {
  const known = { name: food.name, idMacrocategoryCategory: food.defaultCategoryId };
  if (item.expirationDate && !item.isDatePrefilled) return known;
  const days = item.preservationType === FREEZER.id ? food.freezerExpiryTime : food.fridgeExpiryTime;
  const date = new Date(today.getFullYear(), today.getMonth(), today.getDate() + days);
  return { ...known, expirationDate: getExpireDateFormatted(date), isDatePrefilled: true };
}
