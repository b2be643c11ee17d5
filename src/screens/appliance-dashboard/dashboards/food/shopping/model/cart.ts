import type { ShoppingListItem } from '@/services/model/records/foodRecords';
import { DefaultTag } from '../../model/DefaultTag';

const { setAsNotBought } = DefaultTag;

export const isInCart = ({ inCart }: ShoppingListItem) => inCart === true;

/** A refrigerator's lists mark entries that aren't bought by a tag. */
export const isBought = ({ tags = [] }: ShoppingListItem) => !tags.includes(setAsNotBought);

/** The list may have been repeated since, so an old tick says nothing about the present shopping. */
const TICK_COUNTS_MS = 12 * 60 * 60_000;
export const isOldTick = ({ at = 0 }: { at?: number }) => Date.now() - at > TICK_COUNTS_MS;

/** Updates the tag to match the `inCart` flag, as ticking an entry only sends the flag. */
export function withCartState(entry: ShoppingListItem, inCart = entry.inCart): ShoppingListItem {
  if (inCart === undefined) return entry;
  const others = entry.tags?.filter((tag) => tag !== setAsNotBought) ?? [];
  return { ...entry, inCart, tags: inCart ? others : [...others, setAsNotBought] };
}
