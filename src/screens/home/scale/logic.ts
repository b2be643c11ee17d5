/*
 * Joins the scale's state and epics into one unit to register.
 */
import type { Logic } from '@/app/core/Subsystem';
import { scaleEpics } from './scaleEpics';
import { scaleSlice } from './state/scaleSlice';

export const logic: Logic = { slices: [scaleSlice], epics: scaleEpics };
