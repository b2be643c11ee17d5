import type { ShoppingListItem } from '@/services/model/records/foodRecords';
import { DefaultTag } from '../../model/DefaultTag';

const { setAsNotBought } = DefaultTag;

export const isInCart = ({ inCart }: ShoppingListItem) => inCart === true;

/** A refrigerator's lists mark entries that aren't bought by a tag. */
export const isBought = ({ tags = [] }: ShoppingListItem) => !tags.includes(setAsNotBought);

/** Updates the tag to match the `inCart` flag, as ticking an entry only sends the flag. */
export function withCartState(entry: ShoppingListItem, inCart = entry.inCart): ShoppingListItem {
  if (inCart === undefined) return entry;
  const others = entry.tags?.filter((tag) => tag !== setAsNotBought) ?? [];
  return { ...entry, inCart, tags: inCart ? others : [...others, setAsNotBought] };
}
