import { dateOf, isoDay, type Moment } from '@/app/core/dates';
import type { UnstoredItem } from './EditedItem';
import { parseExpiry } from './expiry';
import type { SmartInventoryForm, SmartInventoryItem } from '@/services/model/records/foodRecords';

/** Formats a date as "YYYY/MM/DD", the inventory's format. Undefined for an invalid date. */
export function getExpireDateFormatted(date?: Moment): string | undefined {
  const day = typeof date === 'string' ? parseExpiry(date) : dateOf(date);
  return Number.isNaN(day.getTime()) ? undefined : isoDay(day).replaceAll('-', '/');
}

/** The item as the inventory keeps it. */
export const asStored = ({ ownDate: _own, isDatePrefilled: _date, ...item }: UnstoredItem): SmartInventoryItem => ({
  ...item,
  expirationDate: getExpireDateFormatted(item.expirationDate),
});

/** The request body for creating an item. It has no id, as the service assigns it. */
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
