import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import type { EditedItem, UnstoredItem } from '../../model/EditedItem';

/**
 * Converts the form's values to an item. An empty name or quantity is replaced by the value from `before`. A proposed date
 * has been checked by now, unless it has come with another place: that may still be corrected.
 */
export const finishedItem = (
  { isDatePrefilled, isPlacePrefilled: _place, ...edited }: EditedItem,
  before: UnstoredItem,
): UnstoredItem => ({
  ...before,
  ...edited,
  id: before.id,
  name: edited.name?.trim() || before.name,
  quantity: edited.quantity || before.quantity,
  isDatePrefilled: (edited.preservationType !== before.preservationType && isDatePrefilled) || undefined,
});

export const emptyItem = (id: SmartInventoryItem['id']): SmartInventoryItem => ({ id, name: '', quantity: 1 });
