/*
 * Hands the two climate slices to the app as one Logic.
 */
import type { Logic } from '@/app/core/Subsystem';
import { airPurifierSlice } from './state/airPurifierSlice';
import { airScannerSlice } from './state/airScannerSlice';

export const logic: Logic = { slices: [airPurifierSlice, airScannerSlice] };
