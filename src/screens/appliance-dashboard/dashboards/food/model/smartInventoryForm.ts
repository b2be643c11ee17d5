import { dateOf, isoDay, type Moment } from '@/app/core/dates';
import type { SmartInventoryForm, SmartInventoryItem } from '@/services/model/records/foodRecords';

/** A day as the inventory writes it, "YYYY/MM/DD", from that form or from any moment. What is no date is left out. */
export function getExpireDateFormatted(date?: Moment): string | undefined {
  if (typeof date === 'string' && /^\d{4}\/\d\d\/\d\d$/.test(date)) return date;
  const day = dateOf(date);
  return Number.isNaN(day.getTime()) ? undefined : isoDay(day).replaceAll('-', '/');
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
