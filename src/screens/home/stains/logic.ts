/*
 * Bundles the stain slice with its epics for the lazy import in `register.ts`.
 */
import type { Logic } from '@/app/core/Subsystem';
import { stainEpics } from './stainEpics';
import { stainsSlice } from './state/stainsSlice';

export const logic: Logic = { slices: [stainsSlice], epics: stainEpics };
