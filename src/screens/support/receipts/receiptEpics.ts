/*
 * Links the wallet's actions to the cloud and puts the answers in the receipts' state. Plain
 * reading goes through `requestEpic`; changes go through `walletChange`, which also gets a way for
 * the demo: a function from the present receipts to the new list. Files are uploaded before the
 * receipt that refers to them is sent, because it needs their keys. A single receipt in the demo
 * comes from the list, so that has to be loaded first.
 */
import { catchError, concatMap, delay, from, map, mergeMap, of, toArray, type Observable } from 'rxjs';
import type { AppState } from '@/app/core/AppState';
import { requestEpic } from '@/app/frame/requestEpic';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { uuid } from '@/notifications/model/uuid';
import { httpClients } from '@/services/httpClients';
import { given } from '@/services/model/given';
import { OTHER_RECEIPTS, type ReceiptFile } from '@/services/model/records/Receipt';
import { keyOf, ServiceName } from '@/services/model/storedFile';
import { notSent } from '@/services/notSent';
import { tellingShare } from '@/services/tellingShare';
import { tellSentShare } from './sentShare';
import { receiptsSlice, type ReceiptContent } from './state/receiptsSlice';
import { walletChange } from './walletChangeEpic';
import { wholeReceipt } from './wholeReceipt';

const { actions, selectors } = receiptsSlice;
const { getIsDemoMode } = demoSlice.selectors;
const { configMicroservice: client, utilityMicroService: storage } = httpClients;

/**
 * Holds the first list back for a second after its answer. A reload, with receipts already in the
 * store, gets a delay of 0.
 */
const LIST_HELD_MS = 1000;

/** Uploads the files one after another to keep their order. If one fails, the receipt isn't saved. */
const uploaded = (files: readonly ReceiptContent[]): Observable<ReceiptFile[]> =>
  tellingShare(tellSentShare, (tellShare) =>
    from(files).pipe(
      concatMap((file, index) =>
        'key' in file
          ? of(file)
          : storage
              .updloadGenericFile({
                ...file,
                serviceName: ServiceName.RECEIPTS,
                onProgress: tellShare(index, files.length),
              })
              .pipe(map((answer) => ({ key: given(answer ? keyOf(answer) : undefined) }))),
      ),
      toArray(),
      catchError(notSent),
    ),
  );

/** References to the local files, as the demo uploads nothing. */
const onDevice = (files: readonly ReceiptContent[]) =>
  files.map((file) => ('key' in file ? file : { key: file.file, url: file.file }));

/**
 * Undefined if no receipt has this id, and also while the list isn't loaded.
 */
const inWallet = (state: AppState, id: string) =>
  selectors.getAllReceiptWallet(state)?.find((receipt) => receipt.uuid === id);

/** For changes whose page has no place for it. */
const tellFailure = () => [appliancesSlice.actions.setHttpError(true)];

export const receiptEpics = [
  requestEpic('storeReceiptsInWalletEpic', {
    on: actions.getReceiptsInWallet,
    // No request in the demo, as its changes exist only in the store.
    call: (_, state) =>
      getIsDemoMode(state) && selectors.getAllReceiptWallet(state)
        ? undefined
        : client.saveAllReceipts().pipe(delay(selectors.getAllReceiptWallet(state) ? 0 : LIST_HELD_MS)),
    store: (receipts) => actions.storeReceiptsInWallet(receipts.map(wholeReceipt)),
    loader: actions.setAllReceiptWalletLoading,
  }),

  requestEpic('addReceiptCategoriesEpic', {
    on: actions.getReceiptCategories,
    call: (_, state) =>
      getIsDemoMode(state) && selectors.getAllReceiptWallet(state) ? undefined : client.saveAllCategories(),
    store: ({ categories }) => actions.addReceiptCategories(given(categories)),
  }),

  requestEpic('retrieveSingleReceiptWalletEpic', {
    on: actions.getSingleReceiptInWallet,
    // The demo's answer is built in the form of a response, so that `store` can treat both alike.
    call: (id, state) =>
      getIsDemoMode(state) ? of({ status: 200, data: given(inWallet(state, id)) }) : client.getSingleReceiptWallet(id),
    store: (receipt) => actions.storeSingleReceiptInWallet(wholeReceipt(receipt)),
    loader: actions.setReceiptWalletLoading,
  }),

  walletChange('addReceiptInWalletEpic', {
    on: actions.addReceiptInWallet,
    // `toArray` emits once, after the last upload, so a single save follows. With no files it
    // emits an empty list, and the receipt is still saved.
    call: ({ receipt, files }) =>
      uploaded(files).pipe(mergeMap((imgs) => client.saveReceiptWidget({ ...receipt, imgs }))),
    // The demo makes the uuid itself, as no cloud gives one.
    inDemo: ({ receipt, files }, receipts) => [...receipts, { ...receipt, uuid: uuid(), imgs: onDevice(files) }],
  }),

  walletChange('updateSingleReceiptWalletEpic', {
    on: actions.updateSingleReceiptWallet,
    // Without `files` the request carries no `imgs`. An empty list is truthy, so it takes the
    // upper way and replaces the files with none.
    call: ({ files, ...receipt }) =>
      files
        ? uploaded(files).pipe(mergeMap((imgs) => client.updateSingleReceiptWallet({ ...receipt, imgs })))
        : client.updateSingleReceiptWallet(receipt),
    // Fields that the change lacks keep their value: a new name for a receipt in "Garden" leaves
    // it in "Garden". Spreading an undefined `files` adds no `imgs`.
    inDemo: ({ files, ...changes }, receipts) =>
      receipts.map((receipt) =>
        receipt.uuid === changes.uuid ? { ...receipt, ...changes, ...(files && { imgs: onDevice(files) }) } : receipt,
      ),
    // The former receipt goes first: the next change would start from it.
    reloads: ({ uuid: id }) => [actions.storeSingleReceiptInWallet(undefined), actions.getSingleReceiptInWallet(id)],
  }),

  walletChange('deleteSingleReceiptWalletEpic', {
    on: actions.deleteSingleReceiptWallet,
    call: (receipt) => client.deleteSingleReceiptWallet(receipt),
    inDemo: (deleted, receipts) => receipts.filter((receipt) => receipt.uuid !== deleted.uuid),
    onFailure: tellFailure,
  }),

  walletChange('deleteCategoryWalletEpic', {
    on: actions.deleteCategoryWallet,
    call: (category) => client.deleteCategoryWallet(category),
    // The receipts outlive their category: they move to the one for others.
    inDemo: (category, receipts) =>
      receipts.map((receipt) => (receipt.category === category ? { ...receipt, category: OTHER_RECEIPTS } : receipt)),
    onFailure: tellFailure,
  }),

  requestEpic('downloadGenericFilesEpic', {
    on: appliancesSlice.actions.downloadGenericFiles,
    order: 'sideBySide',
    // Nothing to fetch in the demo, where `onDevice` has put the local URI in `url`.
    call: (file, state) => (getIsDemoMode(state) ? undefined : storage.retrieveGenericFileDownload(file)),
    store: (publicUrl, file) => actions.storeDownloadedFile({ ...file, publicUrl }),
    // A failed file gets an entry too, which tells it from one that is still loading. A later
    // success replaces it, as the slice keeps one entry per key.
    onFailure: (_, file) => [actions.storeDownloadedFile({ ...file, publicUrl: '' })],
  }),
];
