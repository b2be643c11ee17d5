/*
 * Bundles the energy slice with the epics that work on it.
 */
import type { Logic } from '@/app/core/Subsystem';
import { energyEpics } from './energyEpics';
import { energySlice } from './state/energySlice';

export const logic: Logic = { slices: [energySlice], epics: energyEpics };
