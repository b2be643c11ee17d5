import type { SmartInventoryItem } from '@/services/model/records/foodRecords';

/** The item in an editor. */
export type EditedItem = Partial<SmartInventoryItem> & {
  /** Its date is a proposal that the person should check. */
  isDatePrefilled?: boolean;
  /** The person hasn't chosen its place. */
  isPlacePrefilled?: boolean;
};
