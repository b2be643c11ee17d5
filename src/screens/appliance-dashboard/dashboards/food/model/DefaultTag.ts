import { members } from '@/appliances/model/phases/members';

/** The tags that the app itself puts on food. No person sees them. */
export const DefaultTag = members('setAsNotBought', 'fromShoppingList');
export type DefaultTag = keyof typeof DefaultTag;

export const isDefaultTag = (tag: string) => Object.hasOwn(DefaultTag, tag);
