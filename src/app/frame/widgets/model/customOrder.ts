/** Positions by key. */
export type OrderMap = Readonly<Record<string, number>>;

/** An order that the person has made, with one step of undo. */
export interface CustomOrder {
  oldOrder: OrderMap;
  newOrder: OrderMap;
}

export const loadedOrder = (order: OrderMap = {}): CustomOrder => ({ oldOrder: {}, newOrder: { ...order } });

export const changedOrder = ({ newOrder }: CustomOrder, order: OrderMap = {}): CustomOrder => ({
  oldOrder: { ...newOrder },
  newOrder: { ...order },
});

export const undoneOrder = ({ oldOrder }: CustomOrder) => loadedOrder(oldOrder);

export const orderOf = (keys: readonly string[]): OrderMap =>
  Object.fromEntries(keys.map((key, position) => [key, position]));

/** Sorts items by the person's order. Items without a position come last, in their former order. */
export function inOrder<Item>(items: readonly Item[], order: OrderMap, keyOf: (item: Item) => string): Item[] {
  const positionOf = (item: Item) => order[keyOf(item)] ?? Number.MAX_SAFE_INTEGER;
  return [...items].sort((a, b) => positionOf(a) - positionOf(b));
}
