/*
 * Joins the epics for last programs and zones into one Logic.
 */
import type { Logic } from '@/app/core/Subsystem';
import { lastProgramEpics } from './lastProgramEpics';
import { zoneEpics } from './zoneEpics';

export const logic: Logic = { epics: [...lastProgramEpics, ...zoneEpics] };
