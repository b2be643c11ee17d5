import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { Receipt, ReceiptFile } from '@/services/model/records/Receipt';

interface DownloadedFile {
  key: string;
  /** The file's content as Base64; '' if it couldn't be loaded. */
  publicUrl: string;
}

/** A photo or document on the device, or one that the cloud has already. */
export type ReceiptContent = { file: string; isPdf?: boolean } | ReceiptFile;

export interface NewReceipt {
  receipt: Partial<Receipt> & Pick<Receipt, 'receiptName' | 'category'>;
  files: readonly ReceiptContent[];
}

export type ReceiptChange = Partial<Receipt> &
  Pick<Receipt, 'uuid'> & {
    /** Replaces all existing files. */
    files?: readonly ReceiptContent[];
  };

export interface PurchaseDate {
  macAddress: string;
  /** An ISO day. */
  purchaseDate: string;
  /** The years that the date adds to the warranty, if it answers such an offer. */
  extendedWarranty?: number;
}

interface ReceiptsState {
  /** Undefined until loaded. */
  allReceipts?: readonly Receipt[];
  allCategories: readonly string[];
  selectedReceipt?: Receipt;
  /** The URI of the document that was picked for the receipt being edited. */
  selectedDocumentUri?: string;
  /** The receipt being made or edited. */
  tmpReceipt?: Partial<Receipt>;
  downloadedFileUrls: readonly DownloadedFile[];
  isListLoading: boolean;
  isSingleLoading: boolean;
  /** The upload progress from 0 to 1; undefined while nothing is being uploaded. */
  sentShare?: number;
}

const initialState: ReceiptsState = {
  allCategories: [],
  downloadedFileUrls: [],
  isListLoading: false,
  isSingleLoading: false,
};

const to = settersOf<ReceiptsState>();

/** The wallet in which a person keeps the receipts of what they have bought. */
export const receiptsSlice = defineSlice({
  name: 'receipts',
  initialState,
  reducers: {
    storeReceiptsInWallet: to('allReceipts'),
    addReceiptCategories: to('allCategories'),
    storeSingleReceiptInWallet: to('selectedReceipt'),
    saveSelectedDocumentUri: to('selectedDocumentUri'),
    deleteSelectedDocumentUri: to('selectedDocumentUri'),
    updateTmpReceipt(state, { payload }: PayloadAction<Partial<Receipt>>) {
      state.tmpReceipt = { ...state.tmpReceipt, ...payload };
    },
    removeTmpReceipt(state) {
      delete state.tmpReceipt;
    },
    storeDownloadedFile(state, { payload }: PayloadAction<DownloadedFile>) {
      state.downloadedFileUrls = [...state.downloadedFileUrls.filter(({ key }) => key !== payload.key), payload];
    },
    setAllReceiptWalletLoading: to('isListLoading'),
    setReceiptWalletLoading: to('isSingleLoading'),

    setSentShare: to('sentShare'),

    getReceiptsInWallet: request(),
    getReceiptCategories: request(),
    /** Takes the receipt's uuid. */
    getSingleReceiptInWallet: request<string>(),
    addReceiptInWallet: request<NewReceipt>(),
    updateSingleReceiptWallet: request<ReceiptChange>(),
    deleteSingleReceiptWallet: request<Pick<Receipt, 'uuid'>>(),
    /** The category's receipts are kept, in the category for others. */
    deleteCategoryWallet: request<string>(),
    savePurchaseDate: request<PurchaseDate>(),
  },
  selectors: {
    getAllReceiptWallet: (state) => state.allReceipts,
    getAllCategories: (state) => state.allCategories,
    getSelectedReceiptWallet: (state) => state.selectedReceipt,
    getSelectedDocumentUri: (state) => state.selectedDocumentUri,
    geTmpReceipt: (state) => state.tmpReceipt,
    getDownloadedReceiptWallet: (state) => state.downloadedFileUrls,
    /** The whole wallet is loading. */
    isReceiptWalletLoading: (state) => state.isListLoading,
    /** A single receipt with its files is loading. */
    isAllReceiptWalletLoading: (state) => state.isSingleLoading,
    getSentShare: (state) => state.sentShare,
  },
});
