/*
 * Bundles the purchase date's slice and epic for registration with the store.
 */
import type { Logic } from '@/app/core/Subsystem';
import { purchaseDateEpic } from './info/purchaseDateEpic';
import { purchaseDateSlice } from './info/state/purchaseDateSlice';

export const logic: Logic = { slices: [purchaseDateSlice], epics: [purchaseDateEpic] };
