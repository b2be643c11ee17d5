/*
 * Turns a colon-separated time into text with units, skipping parts that are zero, missing or not
 * numeric.
 */
import { NO_VALUE, withUnit } from '@/app/core/units';

const units = ['h', 'min', 's'];

/** Formats "00:01:30" as "1 min 30 s". */
export const customTimeText = (time: string) =>
  units
    .flatMap((unit, place) => {
      const count = Number(time.split(':')[place]);
      return count > 0 ? [withUnit(count, unit)] : [];
    })
    .join(' ') || NO_VALUE;
