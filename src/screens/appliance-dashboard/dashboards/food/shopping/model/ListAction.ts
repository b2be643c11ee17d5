import type { ShoppingListRecord } from '@/services/model/records/foodRecords';

/** An action on a whole list. It may need a confirmation. */
export type ListAction = 'COMPLETE' | 'REPEAT' | 'DELETE';

/** The flags in an appliance's notification settings that switch the confirmations on. */
export const listQuestions = {
  COMPLETE: 'completeShoppingListAlert',
  REPEAT: 'repeatShoppingListAlert',
  DELETE: 'deleteShoppingListAlert',
} as const satisfies Record<ListAction, string>;

export const turnOf = ({ completed }: Pick<ShoppingListRecord, 'completed'>) => (completed ? 'REPEAT' : 'COMPLETE');
