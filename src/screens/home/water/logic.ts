/*
 * Bundles the slice and the epics, so they load together.
 */
import type { Logic } from '@/app/core/Subsystem';
import { waterSlice } from './state/waterSlice';
import { waterEpics } from './waterEpics';

export const logic: Logic = { slices: [waterSlice], epics: waterEpics };
