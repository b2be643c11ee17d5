import { defineSlice, request } from '@/app/core/defineSlice';

export const purchaseDateSlice = defineSlice({
  name: 'purchaseDate',
  initialState: {},
  reducers: {
    /** The date is an ISO day. */
    savePurchaseDate: request<{ macAddress: string; purchaseDate: string }>(),
  },
});
