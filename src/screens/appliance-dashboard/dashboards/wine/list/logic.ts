/*
 * Bundles the filters' slice as the logic that `register.ts` loads on demand.
 */
import type { Logic } from '@/app/core/Subsystem';
import { wineFiltersSlice } from './state/wineFiltersSlice';

export const logic: Logic = { slices: [wineFiltersSlice] };
