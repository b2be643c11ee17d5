import { dateOf } from '@/app/core/dates';
import { OTHER_RECEIPTS, type Receipt } from '@/services/model/records/Receipt';

/** Normalizes a receipt for the screens: those saved by other apps may have no category or an invalid date. */
export const wholeReceipt = (receipt: Receipt): Receipt => ({
  ...receipt,
  category: receipt.category || OTHER_RECEIPTS,
  purchaseDate: Number.isNaN(dateOf(receipt.purchaseDate).getTime()) ? undefined : receipt.purchaseDate,
  imgs: receipt.imgs ?? [],
});
