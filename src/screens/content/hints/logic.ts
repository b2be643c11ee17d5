/*
 * Joins the hints' state and side effects for the subsystem's loader.
 */
import type { Logic } from '@/app/core/Subsystem';
import { hintsEpics } from './hintsEpics';
import { hintsTipsSlice } from './state/hintsTipsSlice';

export const logic: Logic = { slices: [hintsTipsSlice], epics: hintsEpics };
