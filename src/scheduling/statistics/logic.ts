/*
 * Bundles the slice and the epics for the lazy import in `register.ts`.
 */
import type { Logic } from '@/app/core/Subsystem';
import { statisticsSlice } from './state/statisticsSlice';
import { statisticsEpics } from './statisticsEpics';

export const logic: Logic = { slices: [statisticsSlice], epics: statisticsEpics };
