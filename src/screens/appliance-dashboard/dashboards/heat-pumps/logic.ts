/*
 * Bundles the state slice of the heat pumps with their epics.
 */
import type { Logic } from '@/app/core/Subsystem';
import { airToWaterEpics } from './airToWaterEpics';
import { airToWaterSlice } from './state/airToWaterSlice';

export const logic: Logic = { slices: [airToWaterSlice], epics: airToWaterEpics };
