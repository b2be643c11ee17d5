import { defineSlice, request } from '@/app/core/defineSlice';

export interface PurchaseDate {
  macAddress: string;
  /** An ISO day. */
  purchaseDate: string;
  /** The years that the date adds to the warranty, if it answers such an offer. */
  extendedWarranty?: number;
}

export const purchaseDateSlice = defineSlice({
  name: 'purchaseDate',
  initialState: {},
  reducers: {
    savePurchaseDate: request<PurchaseDate>(),
  },
});
