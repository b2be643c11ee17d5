/*
 * Bundles the two water-heater slices for registration, without any epics.
 */
import type { Logic } from '@/app/core/Subsystem';
import { hpwhSlice } from './state/hpwhSlice';
import { waterHeaterSlice } from './state/waterHeaterSlice';

export const logic: Logic = { slices: [hpwhSlice, waterHeaterSlice], epics: [] };
