import { numberOf } from '@/app/core/units';

/** Whether two values mean the same: an appliance that was told "24" may report "24.00". */
export function isSameValue(one: string | number | undefined, other: string | number | undefined) {
  const number = numberOf(one);
  return String(one) === String(other) || (number !== undefined && number === numberOf(other));
}
