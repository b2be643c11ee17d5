/*
 * Bundles the scanner's slice and epics, which register.ts imports on demand.
 */
import type { Logic } from '@/app/core/Subsystem';
import { airScannerEpics } from './airScannerEpics';
import { airScannerSlice } from './state/airScannerSlice';

export const logic: Logic = { slices: [airScannerSlice], epics: airScannerEpics };
