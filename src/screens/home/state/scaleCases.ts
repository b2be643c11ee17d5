import type { PayloadAction } from '@reduxjs/toolkit';

export interface ScaleState {
  /** The most that the washing machine takes, in grams. */
  maxCapacity: number;
}

export const emptyScale: ScaleState = { maxCapacity: 8000 };

export const scaleCases = {
  setMaxCapacityVirtualScaleWidget(state: ScaleState, { payload }: PayloadAction<number>) {
    state.maxCapacity = payload;
  },
};

export const scaleSelectors = { getMaxCapacityVSWidget: (state: ScaleState) => state.maxCapacity };
