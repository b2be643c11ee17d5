import { settersOf } from '@/app/core/defineSlice';

export interface ScaleState {
  /** The most that the washing machine takes, in grams. */
  maxCapacity: number;
}

export const emptyScale: ScaleState = { maxCapacity: 8000 };

export const scaleCases = {
  setMaxCapacityVirtualScaleWidget: settersOf<ScaleState>()('maxCapacity'),
};

export const scaleSelectors = { getMaxCapacityVSWidget: (state: ScaleState) => state.maxCapacity };
