/*
 * Uses the route's `slItem` to choose between the form for new food, the editor of a shopping list
 * entry and a notice that the entry is gone.
 */
import { useAppSelector } from '@/app/core/hooks';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { ItemGone } from '../../editor/components/ItemGone';
import { shoppingListsSlice } from '../../state/shoppingListsSlice';
import { KnownFoodEditor } from './KnownFoodEditor';
import { ShoppingEntryEditor } from './ShoppingEntryEditor';

const { getCurrentShoppingListRef } = shoppingListsSlice.selectors;

/** Adds food to a refrigerator, or edits an entry of its shopping lists. */
export function FoodItemEditorScreen() {
  const { slItem } = useKuvRoute<'FoodItemEditor'>().params ?? {};
  const entry = useAppSelector(
    (state) => slItem && getCurrentShoppingListRef(state, slItem.listId).find(({ id }) => id === slItem.id),
  );
  // Only a missing parameter means new food; `null`, or an entry that isn't found in its list,
  // leads to `ItemGone`.
  if (slItem === undefined) return <KnownFoodEditor />;
  return slItem && entry ? <ShoppingEntryEditor entry={entry} shoppingList={slItem.listId} /> : <ItemGone />;
}
