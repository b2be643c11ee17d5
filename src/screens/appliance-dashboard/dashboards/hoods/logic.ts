/*
 * Hands the hoods' slice and epics to the app.
 */
import type { Logic } from '@/app/core/Subsystem';
import { hoodEpics } from './hoodEpics';
import { hoodSlice } from './state/hoodSlice';

export const logic: Logic = { slices: [hoodSlice], epics: hoodEpics };
