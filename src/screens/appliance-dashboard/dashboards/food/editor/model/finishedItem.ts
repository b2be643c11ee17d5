import type { SmartInventoryItem } from '@/services/model/records/foodRecords';

type Edited = Partial<SmartInventoryItem> & { isDatePrefilled?: boolean };

/** The form's values as an item. A name or a quantity that was emptied stays as it was `before`. */
export const finishedItem = ({ isDatePrefilled: _, ...edited }: Edited, before: SmartInventoryItem) => ({
  ...before,
  ...edited,
  id: before.id,
  name: edited.name?.trim() || before.name,
  quantity: edited.quantity || before.quantity,
});

export const emptyItem = (id: SmartInventoryItem['id']): SmartInventoryItem => ({ id, name: '', quantity: 1 });
