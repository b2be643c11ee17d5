import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { receiptsSlice } from './state/receiptsSlice';

/** Clears the photos, documents and texts of a receipt after saving or cancelling. */
export const forgetDraft = () => [
  receiptsSlice.actions.removeTmpReceipt(),
  receiptsSlice.actions.deleteSelectedDocumentUri(undefined),
  widgetsSlice.actions.deleteReceiptsCamera(),
  widgetsSlice.actions.setNewReceipts(false),
];
