import type { Logic } from '@/app/core/Subsystem';
import { ovenFeaturesSlice } from './state/ovenFeaturesSlice';

export const logic: Logic = { slices: [ovenFeaturesSlice] };
