import { members } from '@/appliances/model/phases/members';

/** Which of the items marked for removal are meant: all, or the one marked last. */
export const REMOVE_TYPE = members('ALL', 'LAST');
export type REMOVE_TYPE = keyof typeof REMOVE_TYPE;

/** What a person is doing to the smart inventory. */
export const ActionSmartInventory = members('ADD', 'EDIT', 'REMOVE');
export type ActionSmartInventory = keyof typeof ActionSmartInventory;

/** What a scanned product is scanned for. */
export const ActionType = members('ADD_ACTION', 'REMOVE_ACTION');
export type ActionType = keyof typeof ActionType;

/** What the demo does to a shopping list, or to an entry of one. */
export const ShoppingListOperation = members('ADD', 'EDIT', 'DELETE');
export type ShoppingListOperation = keyof typeof ShoppingListOperation;
