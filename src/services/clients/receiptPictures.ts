import type { PictureTable } from '@/media/pictures/model/PictureRow';
import { receiptDrawing } from './receiptDrawing.ts';
import { receiptSamples } from './receiptSamples.ts';

/** The photos of the demo's receipts, which come with the app. */
export const pictures: PictureTable = Object.fromEntries(
  receiptSamples().map((receipt) => [`receipt-${receipt.uuid}`, { draw: () => receiptDrawing(receipt) }]),
);
