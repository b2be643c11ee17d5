import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import type { EditedItem, UnstoredItem } from '../../model/EditedItem';

/** Converts the form's values to an item. An empty name or quantity is replaced by the value from `before`. */
export const finishedItem = (
  { isDatePrefilled: _date, isPlacePrefilled: _place, ...edited }: EditedItem,
  before: UnstoredItem,
): UnstoredItem => ({
  ...before,
  ...edited,
  id: before.id,
  name: edited.name?.trim() || before.name,
  quantity: edited.quantity || before.quantity,
});

export const emptyItem = (id: SmartInventoryItem['id']): SmartInventoryItem => ({ id, name: '', quantity: 1 });
