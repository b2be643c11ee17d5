/*
 * Registers the `receipts` slice, with its logic behind a dynamic import. `on` names actions of
 * other slices, such as `downloadGenericFiles`, which a receipt epic answers.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const { deleteVirtualWalletFile, retrieveApplianceReceipts } = widgetsSlice.actions;
const { downloadGenericFiles, uploadFile } = appliancesSlice.actions;

export const receiptData: Subsystem = {
  name: 'receiptData',
  logic: {
    slices: ['receipts'],
    on: [downloadGenericFiles, uploadFile, retrieveApplianceReceipts, deleteVirtualWalletFile],
    load: async () => (await import('./logic')).logic,
  },
};
