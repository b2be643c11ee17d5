/*
 * Works out the coil map's side margin: 6 up to a screen width of 376, 11 from 429, and linear in
 * between.
 */
import { logger } from '@/app/core/logger';

const NARROW = { width: 376, padding: 6 };
const WIDE = { width: 429, padding: 11 };

/** The margin on each side of the coil map. */
export function calculatePaddingHorizontal(deviceWidth: unknown) {
  if (typeof deviceWidth !== 'number' || Number.isNaN(deviceWidth)) {
    logger.error('Invalid input: deviceWidth must be a number.');
    return NARROW.padding;
  }
  // Only logged; the limit below then gives the narrow margin.
  if (deviceWidth < 0) logger.error('Invalid input: deviceWidth cannot be negative.');
  // At 402.5 the share is 26.5 / 53 = 0.5, which makes the margin 8.5.
  const share = Math.min(1, Math.max(0, (deviceWidth - NARROW.width) / (WIDE.width - NARROW.width)));
  return NARROW.padding + share * (WIDE.padding - NARROW.padding);
}
