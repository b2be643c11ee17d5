/**
 * Extends an array to a length. Missing items, also inside it, become the fill value. A longer array is returned
 * unchanged.
 */
export const padEnd = <Value>(list: readonly (Value | null | undefined)[], length: number, fill: Value) =>
  list.length >= length ? (list as readonly Value[]) : Array.from({ length }, (_, index) => list[index] ?? fill);
