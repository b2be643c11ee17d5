/** A list brought to a length: what is missing in it or after it becomes the fill value. A longer list stays as it is. */
export const padEnd = <Value>(list: readonly (Value | null | undefined)[], length: number, fill: Value) =>
  list.length >= length ? (list as readonly Value[]) : Array.from({ length }, (_, index) => list[index] ?? fill);
