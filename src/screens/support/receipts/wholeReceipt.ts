import { OTHER_RECEIPTS, type Receipt } from '@/services/model/records/Receipt';
import { dayOf } from './model/dayOf';

/** Normalizes a receipt for the screens: those saved by other apps may have no category, or a date in another form. */
export const wholeReceipt = (receipt: Receipt): Receipt => ({
  ...receipt,
  category: receipt.category || OTHER_RECEIPTS,
  purchaseDate: dayOf(receipt.purchaseDate),
  imgs: receipt.imgs ?? [],
});
