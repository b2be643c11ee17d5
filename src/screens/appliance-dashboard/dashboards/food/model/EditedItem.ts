import type { SmartInventoryItem } from '@/services/model/records/foodRecords';

/** The item in an editor. */
export type EditedItem = Partial<SmartInventoryItem> & {
  /** Its date is a proposal that the person should check: for its name, or for its barcode, whatever it's called. */
  isDatePrefilled?: boolean | 'byCode';
  /** The date that the person had set before the food was moved, and where it holds. */
  ownDate?: Pick<SmartInventoryItem, 'preservationType' | 'expirationDate'>;
  /** The person hasn't chosen its place. */
  isPlacePrefilled?: boolean;
};

/** An item that is still to be put away: until then its place may be corrected, and its date with it. */
export type UnstoredItem = SmartInventoryItem & Pick<EditedItem, 'ownDate' | 'isDatePrefilled'>;
