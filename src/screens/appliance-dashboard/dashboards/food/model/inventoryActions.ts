import { members } from '@/appliances/model/phases/members';

/** Which of the items marked for removal are affected: all, or the one marked last. */
export const REMOVE_TYPE = members('ALL', 'LAST');
export type REMOVE_TYPE = keyof typeof REMOVE_TYPE;

/** Whether scanned products are added or removed. */
export const ActionType = members('ADD_ACTION', 'REMOVE_ACTION');
export type ActionType = keyof typeof ActionType;

/** How the demo changes a shopping list or an entry. */
export const ShoppingListOperation = members('ADD', 'EDIT', 'DELETE');
export type ShoppingListOperation = keyof typeof ShoppingListOperation;
