/*
 * Joins the slice and both groups of epics into the unit that `register.ts` loads on demand.
 */
import type { Logic } from '@/app/core/Subsystem';
import { airPurifierEpics } from './airPurifierEpics';
import { purifierCommandEpics } from './purifierCommandEpics';
import { airPurifierSlice } from './state/airPurifierSlice';

export const logic: Logic = { slices: [airPurifierSlice], epics: [...airPurifierEpics, ...purifierCommandEpics] };
