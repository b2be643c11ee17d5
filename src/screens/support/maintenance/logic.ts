/*
 * Joins the maintenance slice with the epics for the check-up flag and the counters in one Logic
 * object.
 */
import type { Logic } from '@/app/core/Subsystem';
import { maintenanceSlice } from '@/appliances/maintenance/state/maintenanceSlice';
import { checkupFlagEpics } from './checkupFlagEpics';
import { counterEpics } from './counterEpics';

export const logic: Logic = {
  slices: [maintenanceSlice],
  epics: [...checkupFlagEpics, ...counterEpics],
};
