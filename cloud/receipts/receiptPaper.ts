/*
 * Produces the file behind a sample receipt's key: a PDF invoice built from its items, or a JPEG
 * rendered from its drawing. The key must belong to a sample before its ending decides which of
 * the two is made.
 */
import { euros, receiptDrawing, totalOf } from '@/services/clients/receiptDrawing';
import { receiptSamples, type ReceiptSample } from '@/services/clients/receiptSamples';
import { pdfOf } from '../api/pdfOf';

/**
 * "2026-03-10" becomes "10/03/2026".
 */
const dayText = (day: string) => day.split('-').toReversed().join('/');

async function photoOf(receipt: ReceiptSample): Promise<Buffer> {
  // Imported on demand, so that `sharp` is loaded only when a photo is asked for.
  const { default: sharp } = await import('sharp');
  return sharp(Buffer.from(receiptDrawing(receipt)))
    .jpeg({ quality: 80 })
    .toBuffer();
}

const invoiceOf = (receipt: ReceiptSample) =>
  pdfOf([
    ['title', receipt.shop],
    ['lead', `Invoice of ${dayText(receipt.purchaseDate)}`],
    ['heading', 'You have bought'],
    ...receipt.items.map(([name, cents]) => ['text', `${name}: € ${euros(cents)}`] as const),
    ['lead', `Total: € ${euros(totalOf(receipt))}`],
    ['text', 'Keep this invoice: it is your proof for the warranty.'],
  ]);

/** The file of a sample with this key, such as "headphones.jpg"; nothing for a key that none has. */
export async function receiptPaper(key: string) {
  const sample = receiptSamples().find(({ imgs }) => imgs?.some((file) => file.key === key));
  if (!sample) return undefined;
  return key.endsWith('.pdf')
    ? { body: await invoiceOf(sample), contentType: 'application/pdf' }
    : { body: await photoOf(sample), contentType: 'image/jpeg' };
}
