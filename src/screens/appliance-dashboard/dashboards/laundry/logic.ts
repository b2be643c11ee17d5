/*
 * Bundles the washing state and its epics for registration with the app.
 */
import type { Logic } from '@/app/core/Subsystem';
import { washingSlice } from './state/washingSlice';
import { washingEpics } from './washingEpics';

export const logic: Logic = { slices: [washingSlice], epics: washingEpics };
