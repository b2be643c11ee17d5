import { numberText } from '@/app/core/units';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';

/** The unit for countable food. */
export const PIECE = 'pz';

/** "450 g", or "× 6" for pieces. */
export function quantityText({ quantity, unit }: Pick<SmartInventoryItem, 'quantity' | 'unit'>) {
  const amount = numberText(quantity, 2);
  return unit && unit !== PIECE ? `${amount} ${unit}` : `× ${amount}`;
}
