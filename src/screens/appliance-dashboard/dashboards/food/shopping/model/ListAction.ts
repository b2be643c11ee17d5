import type { ShoppingListRecord } from '@/services/model/records/foodRecords';

/** What is done to a whole list, perhaps after a question. */
export type ListAction = 'COMPLETE' | 'REPEAT' | 'DELETE';

export const turnOf = ({ completed }: Pick<ShoppingListRecord, 'completed'>) => (completed ? 'REPEAT' : 'COMPLETE');
