/** The inner entries, and the first and the last. */
export function splittingItems<Item>(items: readonly Item[]): [inner: Item[], outer: Item[]] {
  return [items.slice(1, -1), items.filter((_, index) => index === 0 || index === items.length - 1)];
}
