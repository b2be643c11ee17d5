import type { PayloadAction } from '@reduxjs/toolkit';
import { request, settersOf } from '@/app/core/defineSlice';
import type { ReceiptPhoto } from '../model/ReceiptPhoto';

export interface WalletFile {
  /** The bytes, as Base64. */
  file: string;
  key: string;
}

/** A photo or document that hasn't been uploaded yet. */
export interface ReceiptPicture {
  id: string | number;
  uri: string;
  isPdf?: boolean;
}

export interface ApplianceReceiptsState {
  /** The receipt of each appliance, by MAC address; null if it has none. */
  virtualWallet: Record<string, WalletFile | null | undefined>;
  /** The appliances whose receipt couldn't be downloaded at the last attempt, by MAC address. */
  failedWallets: Record<string, true | undefined>;
  /** The photos since the camera was opened. */
  receiptsTakenByCamera: ReceiptPhoto[];
  receipts: Record<string, { receiptsPicture: readonly ReceiptPicture[] } | undefined>;
  isNewReceipts: boolean;
  /** The dates that were read on each appliance's last receipt, by MAC address. */
  recognizedDates: Record<string, readonly string[] | undefined>;
}

export const noApplianceReceipts: ApplianceReceiptsState = {
  virtualWallet: {},
  failedWallets: {},
  receiptsTakenByCamera: [],
  receipts: {},
  isNewReceipts: false,
  recognizedDates: {},
};

type State = ApplianceReceiptsState;
type PictureOf = { applianceId: string; receiptId: ReceiptPicture['id'] };

export const applianceReceiptCases = {
  retrieveApplianceReceipts(state: State, { payload: macAddress }: PayloadAction<string>) {
    delete state.failedWallets[macAddress];
  },
  setWalletFailed(state: State, { payload: macAddress }: PayloadAction<string>) {
    state.failedWallets[macAddress] = true;
    // It was asked for since this one has been replaced or deleted.
    delete state.virtualWallet[macAddress];
  },
  deleteVirtualWalletFile: request<{ macAddress: string; key: string }>(),
  storeApplianceVirtualWallet(state: State, { payload }: PayloadAction<WalletFile & { macAddress: string }>) {
    state.virtualWallet[payload.macAddress] = { file: payload.file, key: payload.key };
  },
  clearVirtualWallet(state: State, { payload: macAddress }: PayloadAction<string>) {
    state.virtualWallet[macAddress] = null;
  },

  storeReceiptsCamera(state: State, action: PayloadAction<Omit<ReceiptPhoto, 'filterUri'> & { filterUri?: string }>) {
    const { id, mainUri, filterUri = mainUri } = action.payload;
    state.receiptsTakenByCamera.push({ id, mainUri, filterUri });
  },
  updateReceiptsCamera(state: State, { payload }: PayloadAction<Omit<ReceiptPhoto, 'mainUri'>>) {
    for (const photo of state.receiptsTakenByCamera) if (photo.id === payload.id) photo.filterUri = payload.filterUri;
  },
  removeReceiptsCamera(state: State, { payload }: PayloadAction<Pick<ReceiptPhoto, 'id'>>) {
    state.receiptsTakenByCamera = state.receiptsTakenByCamera.filter(({ id }) => id !== payload.id);
  },
  removeLastReceiptsCamera(state: State) {
    state.receiptsTakenByCamera.pop();
  },
  deleteReceiptsCamera(state: State) {
    state.receiptsTakenByCamera = [];
  },
  storeRecognizedDates(state: State, { payload }: PayloadAction<{ macAddress: string; dates: readonly string[] }>) {
    state.recognizedDates[payload.macAddress] = payload.dates;
  },

  setNewReceipts: settersOf<State>()('isNewReceipts'),
  storeApplianceReceipts(
    state: State,
    action: PayloadAction<{ applianceId: string; pictures: readonly ReceiptPicture[] }>,
  ) {
    const { applianceId, pictures } = action.payload;
    state.receipts[applianceId] = { ...state.receipts[applianceId], receiptsPicture: pictures };
  },
  removeApplianceReceipt(state: State, { payload }: PayloadAction<PictureOf>) {
    const entry = state.receipts[payload.applianceId];
    if (entry) entry.receiptsPicture = entry.receiptsPicture.filter(({ id }) => id !== payload.receiptId);
  },
};
