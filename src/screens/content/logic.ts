/*
 * Joins the slices of gamification and of the banners; the epics come from gamification alone.
 */
import type { Logic } from '@/app/core/Subsystem';
import { newFeaturesBannersSlice } from './banners/state/newFeaturesBannersSlice';
import { gamificationEpics } from './gamification/gamificationEpics';
import { gamificationSlice } from './gamification/state/gamificationSlice';

export const logic: Logic = {
  slices: [gamificationSlice, newFeaturesBannersSlice],
  epics: gamificationEpics,
};
