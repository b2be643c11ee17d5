import type { ShoppingListItem } from '@/services/model/records/foodRecords';
import { DefaultTag } from '../../model/DefaultTag';

const { setAsNotBought } = DefaultTag;

export const isInCart = ({ inCart }: ShoppingListItem) => inCart === true;

/** A refrigerator's lists tell it by a tag. */
export const isBought = ({ tags = [] }: ShoppingListItem) => !tags.includes(setAsNotBought);

/** The entry with its tag and its flag in agreement: only the flag travels when it's ticked. */
export function withCartState(entry: ShoppingListItem, inCart = entry.inCart): ShoppingListItem {
  if (inCart === undefined) return entry;
  const others = entry.tags?.filter((tag) => tag !== setAsNotBought) ?? [];
  return { ...entry, inCart, tags: inCart ? others : [...others, setAsNotBought] };
}
