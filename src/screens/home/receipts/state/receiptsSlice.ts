import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import type { Receipt } from '@/services/model/records/Receipt';

interface DownloadedFile {
  key: string;
  publicUrl: string;
}

export interface NewReceipt {
  receipt: Partial<Receipt> & Pick<Receipt, 'receiptName' | 'category'>;
  /** Its photos, or its document, on the device. */
  files: readonly { file: string; isPdf?: boolean }[];
}

interface ReceiptsState {
  allReceipts: readonly Receipt[];
  allCategories: readonly string[];
  selectedReceipt?: Receipt;
  /** Where the document lies that is picked for the receipt being edited. */
  selectedDocumentUri?: string;
  /** The receipt being made or edited. */
  tmpReceipt?: Partial<Receipt>;
  downloadedFileUrls: readonly DownloadedFile[];
  isListLoading: boolean;
  isSingleLoading: boolean;
}

const initialState: ReceiptsState = {
  allReceipts: [],
  allCategories: [],
  downloadedFileUrls: [],
  isListLoading: false,
  isSingleLoading: false,
};

const sets =
  <Field extends keyof ReceiptsState>(field: Field) =>
  (state: ReceiptsState, { payload }: PayloadAction<ReceiptsState[Field]>) => {
    state[field] = payload;
  };

/** The wallet in which a person keeps the receipts of what they have bought. */
export const receiptsSlice = defineSlice({
  name: 'receipts',
  initialState,
  reducers: {
    storeReceiptsInWallet: sets('allReceipts'),
    addReceiptCategories: sets('allCategories'),
    storeSingleReceiptInWallet: sets('selectedReceipt'),
    saveSelectedDocumentUri: sets('selectedDocumentUri'),
    deleteSelectedDocumentUri: sets('selectedDocumentUri'),
    updateTmpReceipt(state, { payload }: PayloadAction<Partial<Receipt>>) {
      state.tmpReceipt = { ...state.tmpReceipt, ...payload };
    },
    removeTmpReceipt(state) {
      delete state.tmpReceipt;
    },
    resetSelectedReceipt(state) {
      delete state.selectedDocumentUri;
      delete state.tmpReceipt;
      delete state.selectedReceipt;
    },
    storeDownloadedFile(state, { payload }: PayloadAction<DownloadedFile>) {
      state.downloadedFileUrls = [...state.downloadedFileUrls.filter(({ key }) => key !== payload.key), payload];
    },
    setAllReceiptWalletLoading: sets('isListLoading'),
    setReceiptWalletLoading: sets('isSingleLoading'),

    getReceiptsInWallet: request(),
    getReceiptCategories: request(),
    /** Takes the receipt's uuid. */
    getSingleReceiptInWallet: request<string>(),
    addReceiptInWallet: request<NewReceipt>(),
    updateSingleReceiptWallet: request<Partial<Receipt> & Pick<Receipt, 'uuid'>>(),
    deleteSingleReceiptWallet: request<Pick<Receipt, 'uuid'>>(),
    /** Its receipts go with it. */
    deleteCategoryWallet: request<string>(),
  },
  selectors: {
    getAllReceiptWallet: (state) => state.allReceipts,
    getAllCategories: (state) => state.allCategories,
    getSelectedReceiptWallet: (state) => state.selectedReceipt,
    getSelectedDocumentUri: (state) => state.selectedDocumentUri,
    geTmpReceipt: (state) => state.tmpReceipt,
    getDownloadedReceiptWallet: (state) => state.downloadedFileUrls,
    /** The whole wallet is on its way. */
    isReceiptWalletLoading: (state) => state.isListLoading,
    /** All of one receipt is on its way. */
    isAllReceiptWalletLoading: (state) => state.isSingleLoading,
  },
});
