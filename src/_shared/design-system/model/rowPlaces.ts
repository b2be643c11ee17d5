// These rules also run on the drawing thread, while a row is dragged; hence the "worklet" in them.

/** The height of every row by its key. */
export type RowHeights = Readonly<Record<string, number>>;

/** Where a row begins when the rows stand below each other in an order. Without a key: where the last one ends. */
export function topOfRow(order: readonly string[], heights: RowHeights, gap: number, key?: string): number {
  'worklet';
  let top = 0;
  for (const other of order) {
    if (other === key) return top;
    top += (heights[other] ?? 0) + gap;
  }
  return Math.max(0, top - gap);
}

/** The order after a row has been dragged to a height: it goes before the first row of which it covers more than half. */
export function orderAfterDrag(order: readonly string[], heights: RowHeights, gap: number, key: string, top: number) {
  'worklet';
  const others = order.filter((other) => other !== key);
  const place = others.findIndex((other) => top < topOfRow(others, heights, gap, other) + (heights[other] ?? 0) / 2);
  others.splice(place === -1 ? others.length : place, 0, key);
  return others;
}
