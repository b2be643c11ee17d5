import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { receiptsSlice } from '@/screens/home/receipts/state/receiptsSlice';

/** What was photographed, picked and typed for a receipt that is saved, or given up. */
export const forgetDraft = () => [
  receiptsSlice.actions.removeTmpReceipt(),
  receiptsSlice.actions.deleteSelectedDocumentUri(undefined),
  widgetsSlice.actions.deleteReceiptsCamera(),
  widgetsSlice.actions.setNewReceipts(false),
];
