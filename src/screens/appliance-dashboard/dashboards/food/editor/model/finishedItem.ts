import type { SmartInventoryItem } from '@/services/model/records/foodRecords';

type Edited = Partial<SmartInventoryItem> & { isDatePrefilled?: boolean };

/** Converts the form's values to an item. An empty name or quantity is replaced by the value from `before`. */
export const finishedItem = ({ isDatePrefilled: _, ...edited }: Edited, before: SmartInventoryItem) => ({
  ...before,
  ...edited,
  id: before.id,
  name: edited.name?.trim() || before.name,
  quantity: edited.quantity || before.quantity,
});

export const emptyItem = (id: SmartInventoryItem['id']): SmartInventoryItem => ({ id, name: '', quantity: 1 });
