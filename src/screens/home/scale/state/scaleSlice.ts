/*
 * Keeps the garments on the scale and whether they are being loaded. The list is replaced as a
 * whole when a request is answered, and is then edited one garment at a time.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { Garment } from '../model/Garment';

interface ScaleState {
  garmentList: Garment[];
  /** Not set before the first request. */
  isGarmentListLoading?: boolean;
}

const initialState: ScaleState = { garmentList: [] };

const to = settersOf<ScaleState>();

/** The garments on the virtual laundry scale. The machine's capacity is in `hubsSlice`. */
export const scaleSlice = defineSlice({
  name: 'virtualScale',
  initialState,
  reducers: {
    retrieveGarmentsVirtualScale: request(),
    setGarmentVirtualScaleLoading: to('isGarmentListLoading'),
    setGarmentsVirtualScale: to('garmentList'),
    // Replaces the garment that has the same id. An unknown id changes no entry and adds none.
    updateGarmentVirtualScale(state, { payload }: PayloadAction<Garment>) {
      state.garmentList = state.garmentList.map((garment) => (garment.id === payload.id ? { ...payload } : garment));
    },
    // Sets the quantities to 0 but keeps the garments, so the list needn't be requested again.
    resetGarmentVirtualScale(state) {
      for (const garment of state.garmentList) garment.quantity = 0;
    },
  },
  selectors: {
    getGarmentsVirtualScaleWidget: (state) => state.garmentList,
    isGarmentVirtualScaleLoading: (state) => state.isGarmentListLoading,
  },
});
