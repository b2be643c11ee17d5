import type { SmartInventoryItem } from '@/services/model/records/foodRecords';

/** The text key of why an item can't be stored yet; undefined if it can. */
export function problemOf({ name, quantity, expirationDate }: Partial<SmartInventoryItem>, needsDate = true) {
  if (!name?.trim()) return 'REF.SMART_INVENTORY.NEEDS_NAME';
  if (!quantity) return 'REF.SMART_INVENTORY.NEEDS_QUANTITY';
  return needsDate && !expirationDate ? 'REF.SMART_INVENTORY.NEEDS_DATE' : undefined;
}
