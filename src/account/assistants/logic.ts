/*
 * Joins the slice and its epics into the part that register.ts imports on demand.
 */
import type { Logic } from '@/app/core/Subsystem';
import { assistantsEpics } from './assistantsEpics';
import { assistantsSlice } from './state/assistantsSlice';

export const logic: Logic = { slices: [assistantsSlice], epics: assistantsEpics };
