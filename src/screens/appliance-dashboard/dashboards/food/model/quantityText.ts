/*
 * Turns a food's quantity and unit into one short text.
 */
import { translate } from '@/app/core/translate';
import { numberText } from '@/app/core/units';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';

/** The unit for countable food. */
export const PIECE = 'pz';

/** "450 g", "2 portions", or "× 6" for pieces. */
export function quantityText({ quantity, unit }: Pick<SmartInventoryItem, 'quantity' | 'unit'>) {
  const amount = numberText(quantity, 2);
  if (!unit || unit === PIECE) return `× ${amount}`;
  // The no-break space keeps number and unit on one line; a unit without a translation appears as
  // stored.
  return `${amount}\u00A0${translate(`GLOBAL.UNIT.SHORT.${unit}`, { count: quantity, defaultValue: unit })}`;
}
