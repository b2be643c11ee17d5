import { members } from '@/appliances/model/phases/members';

/** Internal tags, which are never shown. */
export const DefaultTag = members('setAsNotBought', 'fromShoppingList');
export type DefaultTag = keyof typeof DefaultTag;

export const isDefaultTag = (tag: string) => Object.hasOwn(DefaultTag, tag);
