import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { prefill } from '../../inventory/model/prefill';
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
