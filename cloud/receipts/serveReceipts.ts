import type { Area } from '../http/httpServer';
import { Refusal } from '../http/Refusal';
import { receiptPaper } from './receiptPaper';

/** "receipts/headphones.jpg": the papers of the demo's receipts, which has no session to ask with. */
export const serveReceipts: Area = async ({ address }) => {
  const paper = await receiptPaper(address.replace(/^receipts\//, ''));
  if (!paper) throw new Refusal(404, { error: 'No such receipt' });
  return paper;
};
