/*
 * Bundles the receipts' state with the epics that act on it, for the app to register as one unit.
 */
import type { Logic } from '@/app/core/Subsystem';
import { applianceReceiptEpics } from './applianceReceiptEpics';
import { purchaseDateEpic } from './purchaseDateEpic';
import { receiptEpics } from './receiptEpics';
import { receiptsSlice } from './state/receiptsSlice';

export const logic: Logic = {
  slices: [receiptsSlice],
  epics: [...receiptEpics, ...applianceReceiptEpics, purchaseDateEpic],
};
