/*
 * Bundles the dish placer's slice and epics, so that both load together.
 */
import type { Logic } from '@/app/core/Subsystem';
import { dishPlacerEpics } from './dishPlacerEpics';
import { dishPlacerSlice } from './state/dishPlacerSlice';

export const logic: Logic = { slices: [dishPlacerSlice], epics: dishPlacerEpics };
