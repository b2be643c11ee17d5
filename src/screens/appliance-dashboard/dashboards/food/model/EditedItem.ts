import type { SmartInventoryItem } from '@/services/model/records/foodRecords';

/** The item in an editor. */
export type EditedItem = Partial<SmartInventoryItem> & {
  /** Its date is a proposal that the person should check. */
  isDatePrefilled?: boolean;
  /** The person's own date that a proposal replaced when the food left the freezer. It holds again if it goes back. */
  frozenUntil?: string;
  /** The person hasn't chosen its place. */
  isPlacePrefilled?: boolean;
};
