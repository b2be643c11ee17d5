import { members } from '@/appliances/model/phases/members';

export const DrawerType = members('UNIT', 'INVENTORY', 'DATE', 'NEW_POSITION');
export type DrawerType = keyof typeof DrawerType;

export interface DrawerRequest {
  type: DrawerType;
  /** A unit's symbol, a position's id, or a day as "YYYY/MM/DD". */
  selectedValue?: string;
}

/** The mode of the tags' drawer. */
export const ContentDrawerType = members('SHOW', 'EDIT', 'ADD');
export type ContentDrawerType = keyof typeof ContentDrawerType;
