/*
 * Deletes a stored file by its key and then clears the appliance's wallet in the store, or
 * downloads an appliance's receipts and stores them as base64 together with their key.
 */
import { requestEpic } from '@/app/frame/requestEpic';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { toBase64 } from '@/platform/files/base64';
import { httpClients } from '@/services/httpClients';
import { ServiceName } from '@/services/model/storedFile';

const { actions } = widgetsSlice;
const client = httpClients.utilityMicroService;

export const applianceReceiptEpics = [
  requestEpic('deleteVirtualWalletFileEpic', {
    on: actions.deleteVirtualWalletFile,
    call: ({ key }) => client.deleteGenericDownload(key),
    store: (_, { macAddress }) => actions.clearVirtualWallet(macAddress),
  }),

  requestEpic('downloadReceiptsEpic', {
    on: actions.retrieveApplianceReceipts,
    call: (macAddress) => client.retrieveGenericDownload(macAddress, ServiceName.RECEIPTS),
    store({ payload: stored }, macAddress) {
      // Throwing here keeps an answer without a body from being stored as a file.
      if (!stored?.Body) throw new Error('The answer holds no file');
      // The body's numbers become bytes first: 72 and 105 end up as "SGk=".
      const file = toBase64(Uint8Array.from(stored.Body.data));
      return actions.storeApplianceVirtualWallet({ macAddress, file, key: stored.Key });
    },
    loader: 'updateParametersLoading',
  }),
];
