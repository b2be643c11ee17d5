/*
 * Narrows an appliance's inventory to the ids passed to a screen, and gives that selection a page
 * status. As the result follows the store, an item disappears from it when it leaves the
 * inventory.
 */
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';
import { useInventory } from '../../inventory/useInventory';
import type { OfInventory } from '../../model/inventoryKey';
import { useInventoryError } from '../../useInventoryError';

/** Those of the chosen items that are still in the inventory. */
export function useChosenItems({ macAddress, itemIds }: OfInventory<{ itemIds: readonly SmartInventoryItem['id'][] }>) {
  const { items, status, reload } = useInventory(macAddress);
  useInventoryError();
  // Keeps the order of the inventory, not that of the ids. Ids without an item are dropped
  // silently.
  const chosen = items.filter(({ item }) => itemIds.includes(item.id));
  // One remaining item is enough to show the page, even while the inventory reloads. With none, a
  // status of the inventory goes first, and 'empty' is used only if it has none.
  return { chosen, status: chosen.length > 0 ? undefined : (status ?? ('empty' as const)), reload };
}
