import type { FoodCatalogueItem, SmartInventoryItem } from '@/services/model/records/foodRecords';
import { FREEZER } from '../../model/places';
import { getExpireDateFormatted } from '../../model/smartInventoryForm';

type Edited = Pick<SmartInventoryItem, 'expirationDate' | 'preservationType'> & { isDatePrefilled?: boolean };

/**
 * Fills in the values of a known food. The expiry date is proposed from its shelf life, unless the person has set one.
 */
export function prefill(food: FoodCatalogueItem, item: Edited, today: Date) {
  const known = { name: food.name, idMacrocategoryCategory: food.defaultCategoryId };
  if (item.expirationDate && !item.isDatePrefilled) return known;
  const days = item.preservationType === FREEZER.id ? food.freezerExpiryTime : food.fridgeExpiryTime;
  const date = new Date(today.getFullYear(), today.getMonth(), today.getDate() + days);
  return { ...known, expirationDate: getExpireDateFormatted(date), isDatePrefilled: true };
}
