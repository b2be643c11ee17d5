import { useAppSelector } from '@/app/core/hooks';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { ItemGone } from '../../editor/components/ItemGone';
import { shoppingListsSlice } from '../../state/shoppingListsSlice';
import { FoodListItemEditor } from './FoodListItemEditor';
import { ShoppingEntryEditor } from './ShoppingEntryEditor';

const { getCurrentShoppingListRef } = shoppingListsSlice.selectors;

/** Edits food of a refrigerator, in one of its food lists or on a shopping list. */
export function FoodItemEditorScreen() {
  const { editItem, slItem } = useKuvRoute<'FoodItemEditor'>().params ?? {};
  const entry = useAppSelector(
    (state) => slItem && getCurrentShoppingListRef(state, slItem.listId).find(({ id }) => id === slItem.id),
  );
  if (slItem === undefined) return <FoodListItemEditor key={editItem?.id} editItem={editItem} />;
  return slItem && entry ? <ShoppingEntryEditor entry={entry} shoppingList={slItem.listId} /> : <ItemGone />;
}
