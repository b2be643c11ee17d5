/*
 * Hands the app the slice of the ovens' features with its epics.
 */
import type { Logic } from '@/app/core/Subsystem';
import { jollyEpics } from './jollyEpics';
import { ovenFeaturesSlice } from './state/ovenFeaturesSlice';

export const logic: Logic = { slices: [ovenFeaturesSlice], epics: jollyEpics };
