/*
 * Keeps a person's edits apart from the stored items: `changeItems` adds to the pending changes,
 * and `withChanges` lays these over the items. Arguments aren't altered, so each result has to be
 * passed on as the next `before`.
 */
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';

export type EditedQuantity = SmartInventoryItem & { checked: boolean; deleted: boolean };

interface PendingChange {
  id: SmartInventoryItem['id'];
  newQty: number;
  checked: boolean;
  deleted: boolean;
}

export interface QuantityChanges {
  /** One change for each edited item. */
  pending: readonly PendingChange[];
  isAllSelected: boolean;
}

export const NO_CHANGES: QuantityChanges = { pending: [], isAllSelected: false };

export function withChanges(items: readonly SmartInventoryItem[], { pending }: QuantityChanges): EditedQuantity[] {
  return items.map((item) => {
    const { newQty = item.quantity, checked = false, deleted = false } = pending.find(({ id }) => id === item.id) ?? {};
    return { ...item, quantity: newQty, checked, deleted };
  });
}

export const shownItems = (items: readonly SmartInventoryItem[], changes: QuantityChanges) =>
  withChanges(items, changes).filter(({ deleted }) => !deleted);

export type ItemChange = 'delete' | { newQty: number } | { checked: boolean };

/** Adds a change for one or several items to the pending ones. */
export function changeItems(
  items: readonly SmartInventoryItem[],
  before: QuantityChanges,
  ids: readonly SmartInventoryItem['id'][],
  change: ItemChange,
): QuantityChanges {
  const wanted = change === 'delete' ? { newQty: 0, deleted: true } : change;
  // Starts from the item as already edited, so ticking one whose quantity was set to 0 keeps the
  // 0.
  const made = withChanges(items, before)
    .filter(({ id }) => ids.includes(id))
    .map(({ id, quantity: newQty, checked, deleted }) => ({ id, newQty, checked, deleted, ...wanted }));
  const pending = [...before.pending.filter(({ id }) => !ids.includes(id)), ...made];
  const areAllChecked = shownItems(items, { ...before, pending }).every(({ checked }) => checked);
  // Deleted items don't count for this. A change made while all were selected clears the flag,
  // even if every tick remains.
  return { pending, isAllSelected: areAllChecked && !before.isAllSelected };
}

/** The step of the plus and minus buttons, as single grams would be too small. */
const steps: Partial<Record<string, number>> = { g: 50, ml: 50, cl: 5 };

/**
 * Stops at zero: 30 g less a step of 50 gives 0. Units without a step of their own change by 1.
 */
export const stepped = ({ quantity, unit = '' }: SmartInventoryItem, direction: 1 | -1) =>
  Math.max(0, quantity + direction * (steps[unit] ?? 1));
