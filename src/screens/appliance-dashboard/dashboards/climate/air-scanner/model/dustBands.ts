/*
 * Sorts a dust total into one of four bands and tells whether it has reached the third.
 */
import { bandsOf } from '../../air-quality/model/bands';

const starts = [0, 10_000, 30_000, 40_000];

/**
 * The ranges must match starts, index by index.
 */
export const dataDustInfoDrawer = bandsOf('AS.DUST_INFO_DRAWER', ['0–9999', '10000–29999', '30000–39999', '40000+']);

/**
 * Counts the starts that are reached: 35,000 passes three, so index 2 gives '30000–39999'.
 */
export const dustBandOf = (total: number | undefined) =>
  total === undefined ? undefined : dataDustInfoDrawer[starts.filter((start) => total >= start).length - 1];

export const isTimeToDust = (total: number | undefined) => total !== undefined && total >= starts[2]!;
