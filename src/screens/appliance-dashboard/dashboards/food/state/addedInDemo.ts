/*
 * Builds the action that puts new food in front of the inventory's known items, or none outside
 * the demo. Nothing changes until the caller dispatches it, which must happen before the items are
 * read again.
 */
import type { AppState } from '@/app/core/AppState';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { UnstoredItem } from '../model/EditedItem';
import type { OfInventory } from '../model/inventoryKey';
import { nextFreeId } from '../model/nextFreeId';
import { asStored } from '../model/smartInventoryForm';
import { smartInventorySlice } from './smartInventorySlice';

const { actions, selectors } = smartInventorySlice;

/** Adds new items directly to the store, as the demo has no service that would return them. */
export function addedInDemo({ macAddress, items }: OfInventory<{ items: readonly UnstoredItem[] }>, state: AppState) {
  if (!demoSlice.selectors.getIsDemoMode(state)) return [];
  const known = selectors.getSmartInventoryItems(state, macAddress);
  const firstId = nextFreeId(known);
  // If the first free id is 8, three items get 8, 9 and 10.
  const added = items.map((item, place) => ({ ...asStored(item), id: firstId + place }));
  return [actions.storeSmartInventoryItems({ macAddress, items: [...added, ...known] })];
}
