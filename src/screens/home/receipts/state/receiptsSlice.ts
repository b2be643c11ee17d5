import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import type { Receipt, ReceiptFile } from '@/services/model/records/Receipt';

interface DownloadedFile {
  key: string;
  /** Its bytes, as Base64. Empty when they couldn't be had. */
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
    /** In the place of all that it had. */
    files?: readonly ReceiptContent[];
  };

/** How a change went for which a person waits. */
type ChangeState = 'pending' | 'done' | 'failed';

interface ReceiptsState {
  /** Absent until they have come. */
  allReceipts?: readonly Receipt[];
  allCategories: readonly string[];
  selectedReceipt?: Receipt;
  /** Where the document lies that is picked for the receipt being edited. */
  selectedDocumentUri?: string;
  /** The receipt being made or edited. */
  tmpReceipt?: Partial<Receipt>;
  downloadedFileUrls: readonly DownloadedFile[];
  isListLoading: boolean;
  isSingleLoading: boolean;
  /** How the last change of the wallet went. It's pending until the last of several is answered. */
  change?: ChangeState;
  changesUnderWay: number;
  /** How the last receipt of each appliance was sent, by MAC address. */
  uploads: Record<string, ChangeState | undefined>;
  /** How much of the files has gone out, from 0 to 1. Absent while none is under way. */
  sentShare?: number;
}

const initialState: ReceiptsState = {
  allCategories: [],
  downloadedFileUrls: [],
  changesUnderWay: 0,
  uploads: {},
  isListLoading: false,
  isSingleLoading: false,
};

const sets =
  <Field extends keyof ReceiptsState>(field: Field) =>
  (state: ReceiptsState, { payload }: PayloadAction<ReceiptsState[Field]>) => {
    state[field] = payload;
  };

const pending =
  <Given>() =>
  (state: ReceiptsState, _: PayloadAction<Given>) => {
    state.change = 'pending';
    state.changesUnderWay += 1;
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

    endChange(state, { payload }: PayloadAction<'done' | 'failed'>) {
      state.changesUnderWay -= 1;
      if (state.changesUnderWay === 0) state.change = payload;
    },
    setUpload(state, { payload }: PayloadAction<{ macAddress: string; upload: ChangeState }>) {
      state.uploads[payload.macAddress] = payload.upload;
    },
    setSentShare: sets('sentShare'),

    getReceiptsInWallet: request(),
    getReceiptCategories: request(),
    /** Takes the receipt's uuid. */
    getSingleReceiptInWallet: request<string>(),
    addReceiptInWallet: pending<NewReceipt>(),
    updateSingleReceiptWallet: pending<ReceiptChange>(),
    deleteSingleReceiptWallet: pending<Pick<Receipt, 'uuid'>>(),
    /** Its receipts stay, as others. */
    deleteCategoryWallet: pending<string>(),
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
    getChange: (state) => state.change,
    getUploadOf: (state, macAddress: string) => state.uploads[macAddress],
    getSentShare: (state) => state.sentShare,
  },
});
