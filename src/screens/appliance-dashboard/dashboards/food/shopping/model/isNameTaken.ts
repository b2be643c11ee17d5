/*
 * Compares names without regard to letter case and outer spaces, so " party " is taken by "Party".
 */
import type { ShoppingListRecord } from '@/services/model/records/foodRecords';

export const isSameName = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase();

export const isNameTaken = (name: string, lists: readonly ShoppingListRecord[]) =>
  lists.some((list) => isSameName(list.name, name));
