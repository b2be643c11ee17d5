/*
 * Links the receipt wallet to two services: files go to the storage service, while receipts and
 * categories go to the configuration service. A new receipt is saved only after its files are
 * uploaded, with the keys they were given. Each successful change is followed by a new read of
 * receipts and categories, so the lists in the store come from the service and not from local
 * edits.
 */
import { concatMap, delay, from, map, mergeMap, toArray } from 'rxjs';
import { requestEpic } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { httpClients } from '@/services/httpClients';
import { given } from '@/services/model/given';
import { ServiceName } from '@/services/model/storedFile';
import { receiptsSlice, type NewReceipt } from './state/receiptsSlice';

const { actions } = receiptsSlice;
const { configMicroservice: client, utilityMicroService: storage } = httpClients;

/**
 * Holds back the list's answer, and so keeps its loader on for at least a second. `delay` doesn't
 * hold back errors, so a failure shows at once.
 */
const LIST_HELD_MS = 1000;

/**
 * Categories are read too, since a saved receipt can bring a new one.
 */
const reload = () => [actions.getReceiptsInWallet(), actions.getReceiptCategories()];

/** One by one, so that the pages stay in their order. A receipt that lacks one of them isn't saved. */
const uploaded = (files: NewReceipt['files']) =>
  from(files).pipe(
    concatMap((file) => storage.updloadGenericFile({ ...file, serviceName: ServiceName.RECEIPTS })),
    map((answer) => ({ key: given(answer ? answer.payload.key : undefined) })),
    toArray(),
  );

export const receiptEpics = [
  requestEpic('storeReceiptsInWalletEpic', {
    on: actions.getReceiptsInWallet,
    // Despite its name this call brings the list, which is stored as the wallet's receipts.
    call: () => client.saveAllReceipts().pipe(delay(LIST_HELD_MS)),
    store: (receipts) => actions.storeReceiptsInWallet(receipts),
    loader: actions.setAllReceiptWalletLoading,
  }),

  requestEpic('addReceiptCategoriesEpic', {
    on: actions.getReceiptCategories,
    call: () => client.saveAllCategories(),
    store: ({ categories }) => actions.addReceiptCategories(given(categories)),
  }),

  requestEpic('retrieveSingleReceiptWalletEpic', {
    on: actions.getSingleReceiptInWallet,
    call: (uuid) => client.getSingleReceiptWallet(uuid),
    store: (receipt) => actions.storeSingleReceiptInWallet(receipt),
    loader: actions.setReceiptWalletLoading,
  }),

  // After a failure the draft stays, so that nothing has to be typed again.
  requestEpic('addReceiptInWalletEpic', {
    on: actions.addReceiptInWallet,
    order: 'inTurn',
    // `toArray` emits once, after the last upload, so the receipt is saved once with all keys in
    // order. Without files it emits an empty list, and the receipt is saved with no `imgs`.
    call: ({ receipt, files }) =>
      uploaded(files).pipe(mergeMap((imgs) => client.saveReceiptWidget({ ...receipt, imgs }))),
    store: () => [actions.resetSelectedReceipt(), ...reload()],
    loader: actions.setReceiptWalletLoading,
  }),

  requestEpic('updateSingleReceiptWalletEpic', {
    on: actions.updateSingleReceiptWallet,
    call: (receipt) => client.updateSingleReceiptWallet(receipt),
    // The list doesn't touch `selectedReceipt`, so the changed receipt is read on its own as well.
    store: (_, { uuid }) => [...reload(), actions.getSingleReceiptInWallet(uuid)],
  }),

  requestEpic('deleteSingleReceiptWalletEpic', {
    on: actions.deleteSingleReceiptWallet,
    call: (receipt) => client.deleteSingleReceiptWallet(receipt),
    store: reload,
  }),

  requestEpic('deleteCategoryWalletEpic', {
    on: actions.deleteCategoryWallet,
    call: (category) => client.deleteCategoryWallet(category),
    store: reload,
  }),

  requestEpic('downloadGenericFilesEpic', {
    on: appliancesSlice.actions.downloadGenericFiles,
    order: 'sideBySide',
    call: (file) => storage.retrieveGenericFileDownload(file),
    // The answer holds only the content, so the key is added from the request; the slice replaces
    // an earlier entry with the same key.
    store: (publicUrl, file) => actions.storeDownloadedFile({ ...file, publicUrl }),
  }),
];
