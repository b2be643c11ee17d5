import type { ListedItem } from '../../model/arrangeItems';

export type InventoryRow =
  | { key: string; heading: string; count: number }
  /** `groupSize` is 0 in a list without headings. */
  | { key: string; listed: ListedItem; groupSize: number };

const itemRow = (listed: ListedItem, groupSize: number) => ({ key: `item-${listed.item.id}`, listed, groupSize });

/** The list's rows: the items, optionally grouped by category with headings. */
export function inventoryRows(items: readonly ListedItem[], isGrouped: boolean): InventoryRow[] {
  if (!isGrouped) return items.map((listed) => itemRow(listed, 0));
  return [...new Set(items.map(({ category }) => category))].flatMap((heading) => {
    const group = items.filter(({ category }) => category === heading);
    return [{ key: heading, heading, count: group.length }, ...group.map((listed) => itemRow(listed, group.length))];
  });
}
