import { format, isValid } from 'date-fns';
import type { SmartInventoryForm, SmartInventoryItem } from '@/services/model/records/foodRecords';

/** A day as the inventory writes it, from that form or from an ISO text. What is no date is left out. */
export function getExpireDateFormatted(date = ''): string | undefined {
  if (/^\d{4}\/\d\d\/\d\d$/.test(date)) return date;
  const day = new Date(date);
  return isValid(day) ? format(day, 'yyyy/MM/dd') : undefined;
}

/** What the service takes to make an item. The id is its own business. */
export const sanitizeItem = (item: SmartInventoryItem): SmartInventoryForm => ({
  eanCode: item.eanCode,
  name: item.name,
  category: item.idMacrocategoryCategory,
  expirationDate: getExpireDateFormatted(item.expirationDate),
  quantity: item.quantity,
  unit: item.unit,
  preservationType: item.preservationType,
  note: item.note,
  tags: item.tags,
});
