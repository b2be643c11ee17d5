import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

/** What the app knows about the phone's surroundings and the person's whereabouts. */
export const utilsSlice = defineSlice({
  name: 'utils',
  initialState: { jwtCountry: '' },
  reducers: {
    storeJwtCountry(state, { payload }: PayloadAction<string>) {
      state.jwtCountry = payload;
    },
  },
  selectors: {
    /** The signed-in person's country, two letters; empty when unknown. */
    getJWTCountry: (state) => state.jwtCountry,
  },
});
