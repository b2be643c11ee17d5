import { members } from '@/appliances/model/phases/members';

/** The last change of a shopping list. Each has a text under "REF.SHOPPING_LIST.TOAST". */
export const toastType = members(
  'FIRST_SL',
  'ADD_SL',
  'EDIT_SL',
  'REMOVE_SL',
  'COMPLETE_SL',
  'REPEAT_SL',
  'ITEM_ADDED',
  'ITEM_CHECKED',
  'ITEM_DELETED',
  'ITEM_RESTORED',
  'SL_COMPLETED',
  'ALREADY_COMPLETED',
  'SL_RESTORED',
  'SL_COMPLETED_ITEM_DETAIL',
  'SL_RESTORED_ITEM_DETAIL',
  'TRY_CHECK_ITEM_COMPLETED',
);
export type toastType = keyof typeof toastType;
