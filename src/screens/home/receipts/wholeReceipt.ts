import { dateOf } from '@/app/core/dates';
import { OTHER_RECEIPTS, type Receipt } from '@/services/model/records/Receipt';

/** A receipt as the screens rely on it. What other apps have saved may lack a category, or have a date that is none. */
export const wholeReceipt = (receipt: Receipt): Receipt => ({
  ...receipt,
  category: receipt.category || OTHER_RECEIPTS,
  purchaseDate: Number.isNaN(dateOf(receipt.purchaseDate).getTime()) ? undefined : receipt.purchaseDate,
  imgs: receipt.imgs ?? [],
});
