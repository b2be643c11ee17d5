// These functions also run on the UI thread while a row is dragged, hence the "worklet" directives.

/** The height of every row by its key. */
export type RowHeights = Readonly<Record<string, number>>;

/** The top position of a row in the given order; without a key, the end of the last row. */
export function topOfRow(order: readonly string[], heights: RowHeights, gap: number, key?: string): number {
  'worklet';
  let top = 0;
  for (const other of order) {
    if (other === key) return top;
    top += (heights[other] ?? 0) + gap;
  }
  return Math.max(0, top - gap);
}

/**
 * The order after a row has been dragged to a position: it's placed before the first row that it covers by more than
 * half.
 */
export function orderAfterDrag(order: readonly string[], heights: RowHeights, gap: number, key: string, top: number) {
  'worklet';
  const others = order.filter((other) => other !== key);
  const place = others.findIndex((other) => top < topOfRow(others, heights, gap, other) + (heights[other] ?? 0) / 2);
  others.splice(place === -1 ? others.length : place, 0, key);
  return others;
}
