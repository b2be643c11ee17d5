import type { SmartInventoryItem } from '@/services/model/records/foodRecords';

/** The unit of what is only counted. */
export const PIECE = 'pz';

/** "450 g", or "× 6" for pieces. */
export function quantityText({ quantity, unit }: Pick<SmartInventoryItem, 'quantity' | 'unit'>) {
  const amount = quantity ?? '--';
  return unit && unit !== PIECE ? `${amount} ${unit}` : `× ${amount}`;
}
