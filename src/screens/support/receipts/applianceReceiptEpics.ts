import { from, map, of } from 'rxjs';
import { isoDay } from '@/app/core/dates';
import { requestEpic } from '@/app/frame/requestEpic';
import { FileSystemService } from '@/app/frame/files/FileSystemService';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { getApplianceName } from '@/appliances/model/applianceNames';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { toBase64 } from '@/platform/files/base64';
import { refusal, saysNo } from '@/services/HttpFailure';
import { httpClients } from '@/services/httpClients';
import { given } from '@/services/model/given';
import { ServiceName } from '@/services/model/storedFile';
import { tellingShare } from '@/services/tellingShare';
import { tellSentShare } from './sentShare';

const { actions } = widgetsSlice;
const { actions: appliances, selectors } = appliancesSlice;
const { getIsDemoMode } = demoSlice.selectors;
const client = httpClients.utilityMicroService;

const unnamed = (macAddress: string) => ({ macAddress, receiptPhotoFilename: '', receiptPhotoUrl: '' });

/** The page then offers to add a receipt. */
const noReceipt = (macAddress: string) => [
  appliances.updateAppliance(unnamed(macAddress)),
  actions.clearVirtualWallet(macAddress),
];

/** "05-03-2026_WashingMachine.JPEG". */
function receiptFileName(type: string | undefined, ending: string) {
  const [year, month, day] = isoDay(new Date()).split('-');
  return `${day}-${month}-${year}_${getApplianceName(type).replaceAll(/[\s\u00AD]/g, '')}.${ending}`;
}

const contentOf = (file: string) => from(FileSystemService.getInstance().readFile(file, { encoding: 'base64' }));

/** The receipt that the cloud keeps with each appliance. */
export const applianceReceiptEpics = [
  requestEpic('uploadFileEpic', {
    on: appliances.uploadFile,
    order: 'inTurn',
    // The service may reject a file with a successful status but an empty body. Only the demo needs the content.
    call: (file, state) =>
      getIsDemoMode(state)
        ? contentOf(file.file).pipe(map((data) => ({ status: 200, data })))
        : tellingShare(tellSentShare, (tellShare) =>
            client.updloadGenericFile({ ...file, onProgress: tellShare() }),
          ).pipe(
            map((answer) => {
              if (!answer) throw refusal('The receipt was refused');
              return { status: 200, data: '' };
            }),
          ),
    store(stored, { macAddress, file, isPdf }, state) {
      const type = selectors.getAppliance(state, macAddress)?.applianceTypeName;
      return [
        actions.storeApplianceReceipts({ applianceId: macAddress, pictures: [] }),
        appliances.updateApplianceParameters({
          macAddress,
          receiptPhotoFilename: receiptFileName(type, isPdf ? 'PDF' : 'JPEG'),
          receiptPhotoUrl: file,
        }),
        getIsDemoMode(state)
          ? actions.storeApplianceVirtualWallet({ macAddress, file: stored, key: file })
          : actions.retrieveApplianceReceipts(macAddress),
      ];
    },
    onFailure: () => [appliances.setHttpError(true)],
  }),

  requestEpic('deleteVirtualWalletFileEpic', {
    on: actions.deleteVirtualWalletFile,
    order: 'inTurn',
    call: ({ key }, state) =>
      getIsDemoMode(state) ? of({ status: 200, data: undefined }) : client.deleteGenericDownload(key),
    store: (_, { macAddress }) => [
      // Clears the file name in the store at once, as a receipt with a file name would be downloaded again.
      ...noReceipt(macAddress),
      appliances.updateApplianceParameters(unnamed(macAddress)),
    ],
    rereads: ({ macAddress }) => actions.retrieveApplianceReceipts(macAddress),
    onFailure: () => [appliances.setHttpError(true)],
  }),

  requestEpic('downloadReceiptsEpic', {
    on: actions.retrieveApplianceReceipts,
    // Not 'latest', as the requests are for different appliances.
    order: 'inTurn',
    call: (macAddress, state) =>
      getIsDemoMode(state)
        ? of({ status: 200, data: { payload: undefined } })
        : client.retrieveGenericDownload(macAddress, ServiceName.RECEIPTS),
    store({ payload }, macAddress) {
      // What is there but can't be read is a failure: a new receipt would replace it.
      if (!payload || !Object.values(payload).some(Boolean)) return noReceipt(macAddress);
      const { Body, Key } = payload;
      return actions.storeApplianceVirtualWallet({
        macAddress,
        file: toBase64(Uint8Array.from(given(Body).data)),
        key: Key,
      });
    },
    loader: 'updateParametersLoading',
    // The service refuses to send a file that there isn't.
    onFailure: (error, macAddress) => (saysNo(error) ? noReceipt(macAddress) : [actions.setWalletFailed(macAddress)]),
  }),
];
