/*
 * Joins the garment and tank pass slices with their epics, so one dynamic import brings the state
 * handling of both.
 */
import type { Logic } from '@/app/core/Subsystem';
import { garmentEpics } from './garmentEpics';
import { garmentsSlice } from './state/garmentsSlice';
import { tankPassSlice } from './tank-pass/state/tankPassSlice';
import { tankPassEpics } from './tank-pass/tankPassEpics';

export const logic: Logic = {
  slices: [garmentsSlice, tankPassSlice],
  epics: [...garmentEpics, ...tankPassEpics],
};
