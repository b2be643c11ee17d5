import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

export const HPWH_STATE_KEY = 'hpwh';

/** The eco settings that are shown until their command is through, by MAC address. */
type EcoParams = Readonly<Record<string, object | undefined>>;

interface HpwhState {
  selectedHpwhEcoParams: EcoParams;
}

const initialState: HpwhState = { selectedHpwhEcoParams: {} };

/** What the person has chosen for heat-pump water heaters. */
export const hpwhSlice = defineSlice({
  name: HPWH_STATE_KEY,
  initialState,
  actionTypes: 'asWritten',
  reducers: {
    storeHpwhEcoParams(state, { payload }: PayloadAction<EcoParams>) {
      state.selectedHpwhEcoParams = payload;
    },
  },
  selectors: {
    getHpwhEcoParams: (state) => state.selectedHpwhEcoParams,
  },
});
